import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import { takeReturn } from '@/platform/signInBrowser';

/** What the provider was asked, and the secret that only the asker knows. */
export type Question = { flow: string; state: string; verifier: string };
export type Answered = Question & { returned: string };

const KEY = 'sign-in-question';

/**
 * In a browser the app may be loaded anew while the provider's page is open: the question then waits for its return.
 * Tells whether there was room for it.
 */
export function keepQuestion(question: Question): boolean {
  const text = JSON.stringify(question);
  EncryptedStorage.setString(KEY, text);
  return EncryptedStorage.getString(KEY) === text;
}

export const forgetQuestion = () => void EncryptedStorage.removeItem(KEY);

let answered: Answered | null = null;

/** Gives the name of the flow that has just come back, for its action to be started again: that goes on from the return. */
export function readReturnedFlow(): string | null {
  const returned = takeReturn();
  // Without a return the question may be another tab's, whose customer is still at the page.
  const stored = returned && EncryptedStorage.getString(KEY);
  if (!stored) return null;
  forgetQuestion();
  answered = { ...(JSON.parse(stored) as Question), returned };
  return answered.flow;
}

/** Once: the next sign-in asks anew. */
export function takeAnswered(): Answered | null {
  const taken = answered;
  answered = null;
  return taken;
}
