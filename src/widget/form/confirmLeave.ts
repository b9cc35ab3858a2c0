import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { toast } from '@/core/events';
import { showAlert } from '@/platform/alert';
import { useLatest } from '../useLatest';
import { isClosing } from './submitOnce';

/**
 * Asks the user, and calls `leave` if the screen is to close. A form that was sent while the question
 * stood is no longer open.
 */
type LeaveCheck = (leave: () => void, isOpen: () => boolean) => void;

/**
 * Holds the screen when the user goes back, by header arrow, back key or gesture alike. A
 * submission that closes it and an ended session are not held.
 *
 *     useLeaveCheck(form.isChanged && confirmLeave(() => DraftStore.setData(key, text)));
 */
export function useLeaveCheck(check: LeaveCheck | false) {
  const navigation = useNavigation();
  const latest = useLatest(check);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        const isBack = action.type === 'POP' || action.type === 'GO_BACK';
        if (!latest.current || !isBack || !navigation.isFocused() || isClosing()) return;
        event.preventDefault();
        // The navigator remembers that this action has been asked about.
        latest.current(
          () => navigation.isFocused() && navigation.dispatch(action),
          navigation.isFocused,
        );
      }),
    [navigation, latest],
  );
}

/** Offers to keep what was typed. When it cannot be kept, the screen stays. */
export const confirmLeave =
  (
    save: () => Promise<unknown>,
    { title = '您有未提交的变动', message = '是否要保存？', no = '不了', yes = '保存' } = {},
  ): LeaveCheck =>
  (leave, isOpen) =>
    showAlert(title, message, [
      { text: no, onPress: leave },
      { text: yes, onPress: () => void (isOpen() && save().then(leave, () => toast('保存失败'))) },
    ]);
