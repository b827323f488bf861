/**
 * Whether the clipboard holds a code: all of its length, and a number to begin with. What else it may hold is for
 * the server to refuse.
 */
export const isPastedCode = (text: string, codeLength: number) =>
  text.length === codeLength && !Number.isNaN(Number.parseInt(text, 10));
