/** Brings the app state of an older version into today's form. */
export function migrate(stored: Record<string, unknown>, version: number): Record<string, unknown> {
  if (version !== 1) return stored;
  const { showWelcomeModalPartners, ...rest } = stored;
  return showWelcomeModalPartners === undefined
    ? rest
    : { ...rest, seenOnboardingModalPartners: showWelcomeModalPartners };
}
