export type StringDifference = { totalCharsAdded: number; totalCharsRemoved: number };

/** How many characters have to be added and removed to turn the old text into the new one. */
export function findStringDifference(
  oldText: string,
  newText: string,
  { ignoreCase = false }: { ignoreCase?: boolean } = {},
): StringDifference {
  const common = ignoreCase
    ? lengthInCommon(oldText.toLowerCase(), newText.toLowerCase())
    : lengthInCommon(oldText, newText);
  return {
    totalCharsAdded: newText.length - common,
    totalCharsRemoved: oldText.length - common,
  };
}

/** The length of the longest common subsequence, kept for one row of the table at a time. */
function lengthInCommon(first: string, second: string): number {
  let row: number[] = Array.from({ length: second.length + 1 }, () => 0);
  for (const letter of first.split('')) {
    const next = [0];
    for (let index = 0; index < second.length; index++) {
      next.push(
        second[index] === letter ? row[index]! + 1 : Math.max(row[index + 1]!, next[index]!),
      );
    }
    row = next;
  }
  return row[second.length]!;
}
