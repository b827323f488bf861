/** In whole seconds since 1970. */
export const getCurrentUnixTime = () => Math.trunc(Date.now() / 1000);

/** "0" → "1970-01-01T00:00:00Z"; empty for a text that holds no such time. */
export function getUnixTimeStampToIOSString(text: string): string {
  const date = new Date(Number.parseInt(text, 10) * 1000);
  return Number.isNaN(date.getTime()) ? '' : date.toISOString().replace(/\.\d+Z$/, 'Z');
}
