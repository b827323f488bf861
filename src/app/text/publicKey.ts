const FRAMES = ['RSA PUBLIC KEY', 'PUBLIC KEY'].flatMap((label) => [
  `-----BEGIN ${label}-----`,
  `-----END ${label}-----`,
]);

/** 24 bytes that say "an RSA key of 2048 bits follows"; a whole number of Base64 characters. */
const KEY_HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

export const sanitizeSignedMessage = (text: string) => text.replace(/\r\n|\n|\r/g, '');

/** The key as one line of Base64, without the lines around it. */
export const sanitizeRSAPublicKey = (text: string) =>
  sanitizeSignedMessage(FRAMES.reduce((key, frame) => key.replace(frame, ''), text));

/** Phones export the bare key; the server wants it in the general form for public keys. */
export const convertAndroidPublicKey = (text: string) =>
  `-----BEGIN PUBLIC KEY-----\n${KEY_HEADER}${sanitizeRSAPublicKey(text)}\n-----END PUBLIC KEY-----`;
