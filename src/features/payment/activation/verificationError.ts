import { getFirstErrorExtensions } from '@/app/server/clientError';

/** What the customer can do something about, by what the server's word for it contains. The first one counts. */
const REASONS = [
  ['OTP-expired', 'ExpiredCode'],
  ['OTP-incorrect', 'InvalidCode'],
  ['too-many-attempts', 'TooManyWrongAttempts'],
] as const;

export type VerificationError = (typeof REASONS)[number][1];

/** Why the server doesn't take a code; nothing when it is no matter of the code. */
export function getValidationError(error: unknown): VerificationError | undefined {
  const { status, type } = getFirstErrorExtensions(error) ?? {};
  if (status !== 400) return undefined;
  return REASONS.find(([word]) => type?.includes(word))?.[1];
}
