const MISSING = 'This build has no adapter for the key store of the phone';

/** The public key of a pair that the device holds, as one line of Base64 (SPKI). */
export const findPublicKey = async (_name: string): Promise<string | null> => {
  throw new Error(MISSING);
};

/** Makes a pair whose private key never leaves the device. Answers its public key. */
export const createKeyPair = async (_name: string): Promise<string> => {
  throw new Error(MISSING);
};

/** SHA256withRSA, as one line of Base64. */
export const signWithKey = async (_name: string, _text: string): Promise<string> => {
  throw new Error(MISSING);
};

export type Signing = { success: true; signature: string } | { success: false; error: unknown };

/**
 * The same once the customer has unlocked the phone with face, finger or code. Phones tell in one of two ways that
 * they didn't: without success, or with an error that names the code -128.
 */
export const signAfterUnlocking = async (
  _name: string,
  _text: string,
  _promptMessage: string,
): Promise<Signing> => {
  throw new Error(MISSING);
};
