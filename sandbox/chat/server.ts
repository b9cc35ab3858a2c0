/*
 * Answers the chat's calls over web sockets. Each frame is a JSON object with a number, a call and
 * its arguments, and the reply carries the same number. A line has to log in before other calls
 * are answered, and from then on it also receives that person's events. When a login session ends,
 * its person's signatures are revoked and their lines closed.
 */
import { readObject } from '@/core/json';
import { TIMError } from '@/platform/imModule/kinds';
import { type Calls, isLike } from '@/platform/imModule/protocol';
import { addSockets } from '../http/sockets';
import { answers, needs, type Visitor } from './calls';
import { chats } from './chats';
import './controls';
import { logins } from '../world/people';
import { lines } from './lines';
import { ChatRefusal, refuse } from './refuse';
import { signatureInvalid, signatures, signedInElsewhere } from './signatures';

/** In characters. Nothing that the app says comes near it. */
const longestFrame = 500_000;

/**
 * Looking at own keys only keeps names such as "toString" from passing as calls. Arguments beyond
 * those in the examples are let through.
 */
function isComplete(call: string, asks: Record<string, unknown>): call is keyof Calls {
  if (!Object.hasOwn(needs, call)) return false;
  const examples = Object.entries(needs[call as keyof Calls]);
  return examples.every(([name, example]) => isLike(asks[name], example));
}

logins.onEnd(({ id }, isReplaced) => {
  // Revoking comes first, so a phone that reconnects as soon as its line ends cannot get in with
  // the old signature.
  signatures.revokeAll(id, isReplaced);
  lines.end(id, isReplaced ? signedInElsewhere() : signatureInvalid());
});

addSockets('/im', (socket) => {
  let visitor: Visitor | undefined;

  function logIn({ user, signature }: Calls['login']['asks']): Calls['login']['gives'] {
    // A line stays its first person's: it is among theirs that it gets ended.
    if (visitor && visitor.personId !== user) throw signatureInvalid();
    const { deviceId, key } = signatures.check(user, signature);
    // Logging in again on the same line renews the signature but must not add the line twice, or
    // each event would arrive double.
    if (!visitor) lines.add(user, { socket, deviceId });
    visitor = { personId: user, signature };
    return { seq: chats.of(user).seq, time: Date.now(), key };
  }

  function answer(call: string, asks: Record<string, unknown>): unknown {
    if (!isComplete(call, asks)) throw refuse(TIMError.invalid, '请求格式错误');
    if (call === 'login') return logIn(asks as Calls['login']['asks']);
    if (!visitor) throw refuse(TIMError.notSignedIn, '尚未登录');
    return answers[call as keyof typeof answers](asks as never, visitor);
  }

  socket.on('message', (data) => {
    // A line that was ended may go on talking until it is closed on both sides.
    if (socket.readyState !== socket.OPEN) return;
    const frame = data.toString();
    // A frame over the limit is not parsed; it leaves n undefined and the line is broken below.
    const { n, call, ...asks } = (frame.length <= longestFrame && readObject(frame)) || {};
    const isCut = typeof asks.user === 'string' && lines.isCut(asks.user);
    if (typeof n !== 'number' || isCut) return socket.terminate();
    try {
      socket.send(
        JSON.stringify({ n, result: answer(typeof call === 'string' ? call : '', asks) }),
      );
    } catch (error) {
      // What people write stays out of the log.
      if (!(error instanceof ChatRefusal)) console.error('chat:', call, error);
      // Refusals pass on their code and message; other errors become a plain 500, so their details
      // stay on the server.
      const { code, message } = error instanceof ChatRefusal ? error : refuse(500, '服务器错误');
      socket.send(JSON.stringify({ n, error: { code, message } }));
    }
  });
});
