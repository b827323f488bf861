import { env } from '@/app/buildSettings';

/** False as well for a text that is no version. Who writes 6.0 without quotes sends a 6. */
export function isNewerThanInstalled(version: string): boolean {
  const complete = /^\d+$/.test(version) ? `${version}.0` : version;
  const comparison = env.compareVersions(env.semverVersionNumber, complete);
  if (!comparison || comparison.isEqual) return false;
  return comparison.highest !== env.semverVersionNumber?.version;
}
