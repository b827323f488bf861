import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { createUUID } from '@/app/helpers/createUUID';

/** SHA-256 in standard Base64, with padding. */
const digest = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 });

/** For pages whose code is never exchanged: nobody needs to know what it was made of. */
export const generateCodeChallenge = (): Promise<string> => digest(createUUID());

/** The secret with which only the asker can exchange a code, and what the provider gets to see of it. */
export async function createCodeVerifier(): Promise<{ verifier: string; challenge: string }> {
  const verifier = createUUID() + createUUID();
  const challenge = await digest(verifier);
  return {
    verifier,
    challenge: challenge.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, ''),
  };
}
