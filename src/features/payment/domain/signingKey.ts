/** The pair with which the customer signs payments on this device. */
export const SIGNING_KEY = 'seamless-pay';

/** So phones say that the customer has closed the prompt. */
export const isBiometricsCancelledByUser = (error: unknown): boolean =>
  error instanceof Error && error.message.includes('-128');
