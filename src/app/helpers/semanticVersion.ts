export type SemanticVersion = {
  version: string;
  major: number;
  minor: number;
  patch: number;
  prerelease: string[];
};

export type VersionComparison = { isEqual: boolean; highest: string };

const FORM = /^v?(\d+)\.(\d+)(?:\.(\d+))?(?:-([0-9a-z.-]+))?(?:\+[0-9a-z.-]+)?$/i;

/** Nothing for a text that is no version. "2.4" counts as "2.4.0", as stores write it. */
export function parseSemanticVersion(text: string): SemanticVersion | undefined {
  const [, major, minor, patch = '0', prerelease] = FORM.exec(text.trim()) ?? [];
  if (major === undefined || minor === undefined) return undefined;
  return {
    version: `${major}.${minor}.${patch}${prerelease ? `-${prerelease}` : ''}`,
    major: Number(major),
    minor: Number(minor),
    patch: Number(patch),
    prerelease: prerelease?.split('.') ?? [],
  };
}

/** Nothing when the two cannot be compared; else whether they are equal, and the higher of them. */
export function compareVersions(
  installed: SemanticVersion | undefined,
  otherText: string,
): VersionComparison | undefined {
  const other = parseSemanticVersion(otherText);
  if (!installed || !other) return undefined;
  const order = compare(installed, other);
  return { isEqual: order === 0, highest: order < 0 ? other.version : installed.version };
}

function compare(a: SemanticVersion, b: SemanticVersion) {
  return (
    a.major - b.major ||
    a.minor - b.minor ||
    a.patch - b.patch ||
    comparePrereleases(a.prerelease, b.prerelease)
  );
}

/** A finished version is higher than all its prereleases; numbers count as numbers and below words. */
function comparePrereleases(a: string[], b: string[]) {
  if (a.length === 0 || b.length === 0) return Math.sign(b.length - a.length);
  for (let index = 0; index < Math.max(a.length, b.length); index++) {
    const [left, right] = [a[index], b[index]];
    if (left === undefined) return -1;
    if (right === undefined) return 1;
    if (left === right) continue;
    const [isLeftNumber, isRightNumber] = [/^\d+$/.test(left), /^\d+$/.test(right)];
    if (isLeftNumber && isRightNumber) return Number(left) - Number(right);
    if (isLeftNumber !== isRightNumber) return isLeftNumber ? -1 : 1;
    return left < right ? -1 : 1;
  }
  return 0;
}
