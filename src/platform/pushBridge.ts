import { NativeEventEmitter, NativeModules } from 'react-native';
import { md5 } from '@/core/cipher';
import { LQUrl } from '@/core/config';
import { machine } from '@/core/machine';

/** On Android `extra` holds the message that was pushed; on iOS the event itself is the message. */
export interface PushEvent {
  LQPushReceiveType: string;
  Token?: string;
  extra?: string;
}

interface PushBridge {
  addListener(eventName: string, handler: (event: PushEvent) => void): void;
  getRegisterToken(): Promise<string>;
}

const native = NativeModules.XGPushNative;

const sdk: PushBridge = {
  addListener: (eventName, handler) =>
    void new NativeEventEmitter(native).addListener(eventName, (event) =>
      handler(event as PushEvent),
    ),
  getRegisterToken: () => native.getRegisterToken(),
};

const shortestWait = 2000;
const longestWait = 60_000;

/** The same for as long as the app stays installed, and useless for guessing the device id. */
const ownToken = async () => md5(`push ${await machine.uniqueId()}`);

function toEvent({ kind, extra }: { kind: string; extra: string }): PushEvent {
  return machine.os === 'ios'
    ? { ...JSON.parse(extra), LQPushReceiveType: kind }
    : { LQPushReceiveType: kind, extra };
}

/** Hears the server over a line of its own, opened again whenever it breaks. */
const standIn: PushBridge = {
  addListener(_, handler) {
    let wait = shortestWait;
    const connect = async () => {
      const token = await ownToken();
      const host = LQUrl.urlHost.replace(/^http/, 'ws');
      const line = new WebSocket(`${host}/push?token=${token}`);
      line.onopen = () => {
        wait = shortestWait;
        handler({ LQPushReceiveType: 'onRegisterResult', Token: token });
      };
      line.onmessage = ({ data }) => handler(toEvent(JSON.parse(data)));
      line.onclose = () => {
        setTimeout(connect, wait);
        wait = Math.min(wait * 2, longestWait);
      };
    };
    void connect();
  },
  getRegisterToken: ownToken,
};

export const pushBridge = native ? sdk : standIn;
