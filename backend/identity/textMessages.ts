import { randomInt } from 'node:crypto';

type Message = { code: string; phone: string; expires: number; attemptsLeft: number };

const LIFETIME = 10 * 60 * 1000;
const messages = new Map<string, Message>();

/** "Sends" a code: nothing leaves this machine, the page shows the message instead. */
export function sendCode(sub: string, phone: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  messages.set(sub, { code, phone, expires: Date.now() + LIFETIME, attemptsLeft: 5 });
}

export function readMessage(sub: string): Pick<Message, 'code' | 'phone'> | null {
  const message = messages.get(sub);
  return message && message.expires >= Date.now() ? message : null;
}

/** After five wrong attempts the code is void and has to be asked for again. */
export function isCodeRight(sub: string, code: string): boolean {
  const message = messages.get(sub);
  if (!message || message.expires < Date.now()) return false;
  const isRight = message.code === code.replace(/\D/g, '');
  if (isRight || --message.attemptsLeft === 0) messages.delete(sub);
  return isRight;
}
