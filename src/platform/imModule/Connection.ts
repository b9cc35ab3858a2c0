import { TIMError } from './kinds';
import type { Calls, Failure, ServerEvent } from './protocol';

type Answer = { n: number; result?: unknown; error?: Failure };

interface Question {
  text: string;
  /** Asked before it is said again. */
  isDue: () => boolean;
  /** It goes with the signature; what else was asked waits for another one. */
  isSignIn: boolean;
  answer: (answer: Omit<Answer, 'n'>) => void;
}

interface Caller {
  /** Asked for at every sign-in, the first and those after a break. */
  greeting: () => Calls['login']['asks'];
  welcomed: (answer: Calls['login']['gives']) => void;
  heard: (event: ServerEvent) => void;
  /** The server no longer takes the signature. */
  refused: (failure: Failure) => void;
}

/** A line that has been quiet for this long is asked whether it still stands. */
const quietTime = 15_000;
const patience = 5_000;
const shortestPause = 100;
const longestPause = 10_000;
/** The number of questions that belong to the line itself. */
const own = 0;

const timeout: Failure = { code: TIMError.timeout, message: '请求超时' };
const takenBack: Failure = { code: TIMError.invalid, message: '已取消' };
export const notSignedIn: Failure = { code: TIMError.notSignedIn, message: '尚未登录' };

/** The user is still there, and the app asks for another signature by itself. */
const isRenewable = ({ code }: Failure) => code === TIMError.signatureInvalid;

/**
 * A live connection that mends itself. Questions asked while it is down wait, also for another
 * signature, and those without an answer are asked again: the server must not mind hearing one twice.
 */
export class Connection {
  /** Why there is no line until the next sign-in. */
  closedBy: Failure | undefined;
  private socket: WebSocket | undefined;
  private isReady = false;
  private pause = shortestPause;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private asked = own;
  private readonly questions = new Map<number, Question>();

  constructor(
    private readonly address: string,
    private readonly caller: Caller,
  ) {}

  /** Opens the line, or another in its place, and goes on with all that was asked. */
  open(): void {
    this.closedBy = undefined;
    this.pause = shortestPause;
    this.connect();
  }

  /** Answers once the line stands; rejects when the greeting is refused. */
  signedIn = (limit: number) => this.ask('ping', {}, limit, undefined, true);

  /**
   * Waits for the answer until the session ends, or as long as `limit` says. What is no longer due
   * when the line stands is not said.
   */
  ask<K extends keyof Calls>(
    call: K,
    params: Calls[K]['asks'],
    limit?: number,
    isDue = () => true,
    isSignIn = false,
  ): Promise<Calls[K]['gives']> {
    if (this.closedBy && !isRenewable(this.closedBy)) return Promise.reject(notSignedIn);
    this.asked += 1;
    const n = this.asked;
    const text = JSON.stringify({ n, call, ...params });
    return new Promise((resolve, reject) => {
      const timer = limit && setTimeout(() => this.answer({ n, error: timeout }), limit);
      this.questions.set(n, {
        text,
        isDue,
        isSignIn,
        answer: ({ result, error }) => {
          if (timer) clearTimeout(timer);
          if (error) reject(error);
          else resolve(result as Calls[K]['gives']);
        },
      });
      if (this.isReady) this.socket?.send(text);
    });
  }

  /** The network came back, or the phone woke up. */
  wake(): void {
    if (this.closedBy) return;
    this.pause = shortestPause;
    if (this.isReady) this.check();
    else this.connect();
  }

  close(reason = notSignedIn): void {
    this.closedBy = reason;
    clearTimeout(this.timer);
    this.hangUp();
    for (const [n, { isSignIn }] of [...this.questions]) {
      if (isSignIn || !isRenewable(reason)) this.answer({ n, error: reason });
    }
  }

  private connect(): void {
    this.hangUp();
    const socket = new WebSocket(this.address);
    this.socket = socket;
    socket.onopen = () => this.say('login', this.caller.greeting());
    socket.onmessage = ({ data }) => this.hear(String(data));
    socket.onclose = () => this.lost();
    socket.onerror = () => {};
    this.after(patience, () => this.lost());
  }

  /** Forgets the socket at once: closing a dead one can take minutes. */
  private hangUp(): void {
    const { socket } = this;
    this.isReady = false;
    this.socket = undefined;
    if (!socket) return;
    socket.onmessage = socket.onclose = null;
    // Phones close no socket that is still opening.
    socket.onopen = () => socket.close();
    socket.close();
  }

  private lost(): void {
    this.hangUp();
    this.after(this.pause * (0.5 + Math.random()), () => this.connect());
    this.pause = Math.min(this.pause * 2, longestPause);
  }

  private check(): void {
    this.say('ping', {});
    this.after(patience, () => this.lost());
  }

  private after(milliseconds: number, action: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(action, milliseconds);
  }

  private say<K extends keyof Calls>(call: K, params: Calls[K]['asks']): void {
    this.socket?.send(JSON.stringify({ n: own, call, ...params }));
  }

  private hear(text: string): void {
    this.after(quietTime, () => this.check());
    const frame = JSON.parse(text) as Answer | ServerEvent;
    if (!('n' in frame)) {
      if ('end' in frame) this.refuse(frame.end);
      else this.caller.heard(frame);
    } else if (frame.n !== own) {
      this.answer(frame);
    } else if (frame.error) {
      this.refuse(frame.error);
    } else if (!this.isReady) {
      this.isReady = true;
      this.pause = shortestPause;
      for (const [n, { text, isDue }] of [...this.questions]) {
        if (isDue()) this.socket?.send(text);
        else this.answer({ n, error: takenBack });
      }
      this.caller.welcomed(frame.result as Calls['login']['gives']);
    }
  }

  private answer({ n, ...answer }: Answer): void {
    const question = this.questions.get(n);
    this.questions.delete(n);
    question?.answer(answer);
  }

  private refuse(failure: Failure): void {
    this.close(failure);
    this.caller.refused(failure);
  }
}
