import { useRef, useState } from 'react';
import { Linking } from 'react-native';
import { Format } from '../core/dateFormat';
import { EventNames } from '../core/events';
import { machine } from '../core/machine';
import { StorageTokens } from '../core/storage';
import { ModalAlertDialog } from '../widget/ModalAlertDialog';
import type { ModalHandle } from '../widget/ModalBase';
import { useAppEvent } from '../widget/useAppEvent';

interface Update {
  updateText: string;
  /** Where it can be fetched. */
  url: string;
  /** "Login": the login screen asked. */
  form?: string;
}

/** True once a day, and whenever the login screen asks. */
async function isDue({ form }: Update): Promise<boolean> {
  if (form === 'Login') return true;
  const today = Format(new Date(), 'yyyy-MM-dd');
  if ((await StorageTokens.getAppUpdateInfo()) === today) return false;
  await StorageTokens.setAppUpdateInfo(today);
  return true;
}

async function open(url: string): Promise<void> {
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
  } catch (error) {
    console.error('An error occurred', url, error);
  }
}

/** Offers a new version of the app. Phones with a store of their own update by themselves. */
export function UpdatePrompt() {
  const dialog = useRef<ModalHandle>(null);
  const [update, setUpdate] = useState<Update>({ updateText: '', url: '' });
  useAppEvent(EventNames.need_Update_App, async (offered: Update) => {
    if (machine.os !== 'android' || !(await isDue(offered))) return;
    setUpdate(offered);
    dialog.current?.show();
  });

  return (
    <ModalAlertDialog
      ref={dialog}
      showAnimationType="timing"
      messageText={update.updateText}
      onPress={(isWanted) => isWanted && void open(update.url)}
    />
  );
}
