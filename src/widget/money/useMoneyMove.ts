import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { toast, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';

/** Whether the server has acted; nothing when it cannot be asked either. */
export type Inquiry = () => Promise<boolean | undefined>;

/**
 * For a screen whose button moves money, often in several steps with a dialog or another app between
 * them. After a lost answer it has to `findOut`, and shows `askAgain` in the button's place for as
 * long as that fails.
 */
export function useMoneyMove() {
  const navigation = useNavigation();
  const isMoving = useRef(false);
  const [doubt, setDoubt] = useState<[Inquiry, () => unknown]>();

  /** Taps do nothing until all steps have ended. */
  async function once(move: () => Promise<unknown>) {
    if (isMoving.current) return;
    isMoving.current = true;
    try {
      await move();
    } finally {
      isMoving.current = false;
    }
  }

  async function findOut(inquire: Inquiry, onDone: () => unknown) {
    const isDone = await withLoading(inquire, '正在查询结果...');
    setDoubt(isDone === undefined ? [inquire, onDone] : undefined);
    if (isDone) await onDone();
    // The first time, the failure's own message is still to be read.
    else if (isDone === false && doubt) toast('操作未完成，请重试');
  }

  return {
    once,
    findOut,
    askAgain: doubt && { name: '查询结果', onPress: () => void once(() => findOut(...doubt)) },
    /** Whoever has left the screen meanwhile is asked nothing more, and led nowhere. */
    isHere: navigation.isFocused,
    leave() {
      if (navigation.isFocused()) NavigationService.goBack();
    },
  };
}
