import { getStartLink } from '@/platform/systemLinks';

/** The link that the system started the app with, or nothing. */
export const getInitialURL = (): Promise<string | null> => getStartLink().catch(() => null);

let isUsed = false;

/** The same link, for the first who asks. Without it, signing out would open it again. */
export async function takeStartLink(): Promise<string | null> {
  if (isUsed) return null;
  isUsed = true;
  return getInitialURL();
}

/** Whoever is signed in has been where the link leads. */
export const forgetStartLink = () => {
  isUsed = true;
};
