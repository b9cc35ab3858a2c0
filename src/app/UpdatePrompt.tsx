/*
 * Waits for need_Update_App and shows a dialog when isDue allows it. The dialog is mounted from
 * the start, with empty texts, so that its ref can show it later. isDue has noted the day before
 * the dialog appears, so an ordinary offer that is declined does not return that day.
 */
import { useRef, useState } from 'react';
import { EventNames, type Update } from '@/core/events';
import { openAddress } from '@/platform/openAddress';
import { ModalAlertDialog } from '@/widget/dialog/ModalAlertDialog';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { useAppEvent } from '@/widget/useAppEvent';
import { isDue } from './updateRule';

/** Offers a new version of the app. */
export function UpdatePrompt() {
  const dialog = useRef<ModalHandle>(null);
  const [update, setUpdate] = useState<Update>({ updateText: '', url: '' });
  useAppEvent(EventNames.need_Update_App, async (offered) => {
    if (!(await isDue(offered))) return;
    setUpdate(offered);
    dialog.current?.show();
  });

  return (
    <ModalAlertDialog
      ref={dialog}
      showAnimationType="timing"
      messageText={update.updateText}
      onPress={(isWanted) => isWanted && void openAddress(update.url)}
    />
  );
}
