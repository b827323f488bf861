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
