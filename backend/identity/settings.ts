/** What a test or a developer can change while the provider runs. */
export type IdentitySettings = {
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  /** How long a second factor counts. */
  stepUpSeconds: number;
  /** How long every answer of the token endpoint takes. */
  tokenDelayMilliseconds: number;
  /** `refuse` rejects every refresh token, `drop` closes the connection, a number is the status answered. */
  tokenFailure: 'refuse' | 'drop' | number | null;
};

const DEFAULTS: Readonly<IdentitySettings> = {
  accessTokenSeconds: 60 * 60,
  refreshTokenSeconds: 14 * 24 * 60 * 60,
  stepUpSeconds: 15 * 60,
  tokenDelayMilliseconds: 0,
  tokenFailure: null,
};

export const identitySettings: IdentitySettings = { ...DEFAULTS };

export function resetIdentitySettings(): void {
  Object.assign(identitySettings, DEFAULTS);
}

/** Takes over the members that are known and sound; names the others. */
export function changeIdentitySettings(changes: Record<string, unknown>): string[] {
  const refused = Object.keys(changes).filter((name) => !isSound(name, changes[name]));
  if (refused.length === 0) Object.assign(identitySettings, changes);
  return refused;
}

function isSound(name: string, value: unknown): boolean {
  if (!(name in DEFAULTS)) return false;
  if (name === 'tokenFailure') {
    return (
      value === null ||
      value === 'refuse' ||
      value === 'drop' ||
      (Number.isInteger(value) && Number(value) >= 400 && Number(value) <= 599)
    );
  }
  const smallest = name === 'tokenDelayMilliseconds' ? 0 : 1;
  return Number.isInteger(value) && Number(value) >= smallest;
}
