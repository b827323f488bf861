import { randomInt } from 'node:crypto';
import { list, read, remove, write } from '../database.ts';

/** What customers would get by e-mail or on their phone; developers and tests read it at `/control/messages`. */
export type Message = {
  to: string;
  subject: string;
  code: string;
  sentAt: string;
  failedAttempts: number;
};

const KIND = 'message';
const LIFETIME = 10 * 60_000;
const MOST_ATTEMPTS = 5;

export const listMessages = () =>
  list<Message>(KIND)
    .map(({ record }) => record)
    .toSorted((one, other) => other.sentAt.localeCompare(one.sentAt));

/** Sends a new code of six digits for a purpose; it takes the place of the one before. */
export function sendCode(sub: string, purpose: string, to: string, subject: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  write<Message>(KIND, `${sub}-${purpose}`, {
    to,
    subject,
    code,
    sentAt: new Date().toISOString(),
    failedAttempts: 0,
  });
}

const isExpired = ({ sentAt }: Message) => Date.parse(sentAt) + LIFETIME < Date.now();
const isUsedUp = ({ failedAttempts }: Message) => failedAttempts >= MOST_ATTEMPTS;

/** The message whose code can still be typed in. */
export function findMessage(sub: string, purpose: string): Message | undefined {
  const message = read<Message>(KIND, `${sub}-${purpose}`);
  return message && !isExpired(message) && !isUsedUp(message) ? message : undefined;
}

export type CodeCheck = 'right' | 'expired' | 'incorrect' | 'too-many-attempts';

/** A code works once, for ten minutes and five attempts. */
export function checkCode(
  sub: string,
  purpose: string,
  isRight: (code: string) => boolean,
): CodeCheck {
  const id = `${sub}-${purpose}`;
  const message = read<Message>(KIND, id);
  if (!message || isExpired(message)) return 'expired';
  if (isUsedUp(message)) return 'too-many-attempts';
  if (isRight(message.code)) {
    remove(KIND, id);
    return 'right';
  }
  write(KIND, id, { ...message, failedAttempts: message.failedAttempts + 1 });
  return 'incorrect';
}
