import { randomInt } from 'node:crypto';
import { list, remove, write } from '../database.ts';

/** What customers would find in their mailbox; developers and tests read it at `/control/messages`. */
export type Mail = {
  to: string;
  subject: string;
  code: string;
  sentAt: string;
  failedAttempts: number;
};

const KIND = 'mail';
const LIFETIME = 10 * 60_000;
const MOST_ATTEMPTS = 5;

export const listMails = () =>
  list<Mail>(KIND)
    .map(({ record }) => record)
    .toSorted((one, other) => other.sentAt.localeCompare(one.sentAt));

/** Sends a new code of six digits for a purpose; it takes the place of the one before. */
export function mailCode(sub: string, purpose: string, to: string, subject: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  write<Mail>(KIND, `${sub}-${purpose}`, {
    to,
    subject,
    code,
    sentAt: new Date().toISOString(),
    failedAttempts: 0,
  });
}

export type CodeCheck = 'right' | 'expired' | 'incorrect' | 'too-many-attempts';

/** A code works once, for ten minutes and five attempts. */
export function checkCode(
  sub: string,
  purpose: string,
  isRight: (code: string) => boolean,
): CodeCheck {
  const id = `${sub}-${purpose}`;
  const mail = list<Mail>(KIND).find((entry) => entry.id === id)?.record;
  if (!mail || Date.parse(mail.sentAt) + LIFETIME < Date.now()) return 'expired';
  if (mail.failedAttempts >= MOST_ATTEMPTS) return 'too-many-attempts';
  if (isRight(mail.code)) {
    remove(KIND, id);
    return 'right';
  }
  write(KIND, id, { ...mail, failedAttempts: mail.failedAttempts + 1 });
  return 'incorrect';
}
