/** Base64 of texts in any language, by way of their UTF-8 bytes. */
export const base64 = {
  encode: (text: string) =>
    btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join('')),

  decode: (encoded: string) =>
    decodeURIComponent(
      Array.from(
        atob(encoded),
        (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`,
      ).join(''),
    ),
};
