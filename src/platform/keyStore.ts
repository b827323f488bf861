const MISSING = 'This build has no adapter for the key store of the phone';

/** `unlocked`: each signature asks for face, finger or code first. `silent`: the pair signs without a word. */
export type KeyUse = 'silent' | 'unlocked';

/** The public key of a pair that the device holds, as one line of Base64 (SPKI). Never asks the customer. */
export const findPublicKey = async (_name: string): Promise<string | null> => {
  throw new Error(MISSING);
};

/** Makes a pair whose private key never leaves the device, in place of an older one. Answers its public key. */
export const createKeyPair = async (_name: string, _use: KeyUse = 'silent'): Promise<string> => {
  throw new Error(MISSING);
};

/** Does nothing where there is no such pair. */
export const deleteKeyPair = async (_name: string): Promise<void> => {
  throw new Error(MISSING);
};

/** SHA256withRSA with a `silent` pair, as one line of Base64. */
export const signWithKey = async (_name: string, _text: string): Promise<string> => {
  throw new Error(MISSING);
};

/** Whether the device has a lock, without which no `unlocked` pair can be made. */
export const hasDeviceLock = async (): Promise<boolean> => {
  throw new Error(MISSING);
};

export type Unlocking = { success: true } | { success: false; error: unknown };

/** Asks for face, finger or code, and no more. A customer who closes the question is no success; all else fails. */
export const askToUnlock = async (_promptMessage: string): Promise<Unlocking> => {
  throw new Error(MISSING);
};

export type Signing = { success: true; signature: string } | { success: false; error: unknown };

/**
 * Signs with an `unlocked` pair, once the customer has answered the question. Phones tell in one of two ways that
 * they didn't: without success, or with an error that names the code -128.
 */
export const signAfterUnlocking = async (
  _name: string,
  _text: string,
  _promptMessage: string,
): Promise<Signing> => {
  throw new Error(MISSING);
};
