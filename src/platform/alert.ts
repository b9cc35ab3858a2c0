import { Alert } from 'react-native';
import { AppEvents } from '@/core/events';
import { machine } from '@/core/machine';

interface AlertButton {
  text: string;
  onPress?: () => void;
}

export interface ShownAlert {
  title: string;
  message: string;
  buttons: AlertButton[];
}

/** Browsers lack the system's alert; a layer over the app hears this event and draws one. */
export const showAlertEvent = 'ShowAlert';

declare module '@/core/events' {
  interface EventPayloads {
    [showAlertEvent]: [alert: ShownAlert];
  }
}

export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [{ text: '确定' }],
): void {
  if (machine.isBrowser) {
    AppEvents.emit(showAlertEvent, { title, message, buttons });
  } else {
    Alert.alert(title, message, buttons);
  }
}
