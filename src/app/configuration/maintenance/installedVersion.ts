import { env } from '@/app/buildSettings';

/** False as well for a text that is no version. */
export function isNewerThanInstalled(version: string): boolean {
  const comparison = env.compareVersions(env.semverVersionNumber, version);
  if (!comparison || comparison.isEqual) return false;
  return comparison.highest !== env.semverVersionNumber?.version;
}
