/** "a, b en c", where the caller passes the translated word for "and". */
export function prettyJoinStrings(
  texts: readonly string[],
  { finalSeparator }: { finalSeparator?: string } = {},
): string {
  if (!finalSeparator || texts.length < 2) return texts.join(', ');
  return `${texts.slice(0, -1).join(', ')} ${finalSeparator} ${texts.at(-1)}`;
}
