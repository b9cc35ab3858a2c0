/** A call that the server does not grant; the app shows the message. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 1,
    /** What the app reads although the call failed. */
    readonly data?: object,
  ) {
    super(message);
  }
}

export const notLoggedIn = () => new Refusal('', 2);
