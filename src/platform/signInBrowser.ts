import { openAuthSessionAsync } from 'expo-web-browser';

export type SignInPage = {
  address: string;
  /** Where the provider sends the customer in the end. */
  returnAddress: string;
  /** The provider answers without asking anything. */
  isSilent?: boolean;
  /** The app may be loaded anew before the return: whatever that needs has to be stored now. Tells whether it is. */
  onOpen: () => boolean;
};

/** Phones return through a scheme of the app; a web page needs an address of its own. */
export const getReturnAddress = (phoneAddress: string, _browserPath: string): string =>
  phoneAddress;

/** Gives the address at which the provider returned, or null when the customer closed the page. */
export async function openSignInPage({
  address,
  returnAddress,
}: SignInPage): Promise<string | null> {
  const result = await openAuthSessionAsync(address, returnAddress);
  return result.type === 'success' ? result.url : null;
}

/** Phones lay the page over the app, with a way back of its own. */
export const useCloseSignInPage = (): (() => void) | undefined => undefined;

/** The address of a return that found the app newly loaded; only browsers know that. */
export const takeReturn = (): string | null => null;
