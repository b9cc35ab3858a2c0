import { AppEvents } from '@/core/events';
import { machine } from '@/core/machine';
import { PushTrigger } from '@/core/pushMessages';
import { type PushEvent, pushBridge } from './pushBridge';

/** Events that carry a message, and how each counts. */
const messages: Record<string, PushTrigger> = {
  onMessageArrived: PushTrigger.onNotificationArrived,
  onNotificationArrived: PushTrigger.onNotificationArrived,
  onNotificationClicked: PushTrigger.onNotificationClicked,
};

type ResultEvents = Record<
  | 'RegisterResult'
  | 'UnregisterResult'
  | 'NotificationDeleted'
  | 'BindTagResult'
  | 'UnbindTagResult',
  [event: PushEvent]
>;

declare module '@/core/events' {
  interface EventPayloads extends ResultEvents {}
}

/** Events that report on the SDK itself, and the app-wide event that passes each on. */
const results: Record<string, keyof ResultEvents> = {
  onRegisterResult: 'RegisterResult',
  onUnregisterResult: 'UnregisterResult',
  onNotificationDeleted: 'NotificationDeleted',
  onBindTagResult: 'BindTagResult',
  onUnbindTagResult: 'UnbindTagResult',
};

type ProcessMessage = (text: string, trigger: PushTrigger) => void;

export const XGPushService = {
  XGPushListener: 'XGPushListener',

  /** Called once at start with what routes the messages. */
  initService(processMessage: ProcessMessage): void {
    pushBridge.addListener(XGPushService.XGPushListener, (event) =>
      XGPushService.LQPushReceive(event, processMessage),
    );
  },

  /** The token by which the backend reaches this phone; empty while there is none. */
  async getRegisterToken(): Promise<string> {
    try {
      return await pushBridge.getRegisterToken();
    } catch (error) {
      console.log('getRegisterToken', error);
      return '';
    }
  },

  LQPushReceive(event: PushEvent, processMessage: ProcessMessage): void {
    const { LQPushReceiveType: kind, extra = '' } = event;
    console.log('LQPushReceive:', kind);
    const trigger = messages[kind];
    const result = results[kind];
    if (trigger !== undefined) {
      processMessage(machine.os === 'ios' ? JSON.stringify(event) : extra, trigger);
    } else if (result) {
      AppEvents.emit(result, event);
    }
  },
};
