const TRACKED_PARTNERS = ['medivo'];

/** The brand that measurements attach to a screen, by the name of its route. */
export function getEnvBrand(
  routeName: string | null | undefined,
  partnerName?: string | null,
): string | null {
  if (!routeName) return null;
  if (routeName.includes('DKM')) return 'harvel';
  if (routeName.includes('PEKTO')) return 'pikwell';
  if (!routeName.includes('PARTNER')) return null;
  if (routeName.includes('PROFILE') && !routeName.includes('DETAIL')) return null;
  return partnerName && TRACKED_PARTNERS.includes(partnerName) ? partnerName : 'medivo';
}
