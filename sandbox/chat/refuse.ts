import type { Failure } from '@/platform/imModule/protocol';

/** A call that the chat server does not grant. */
export class ChatRefusal extends Error implements Failure {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

export const refuse = (code: number, message: string) => new ChatRefusal(code, message);
