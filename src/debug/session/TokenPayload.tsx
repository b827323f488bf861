/*
 * Reads the claims out of the current access token and lists them by name, each as a value to
 * copy. When the list is empty, a header says so instead.
 */
import { useAccessToken } from '@/identity/session/authAccessors';
import { getTokenInfo } from '@/identity/session/tokenInfo';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { CopiedValue } from '../parts/CopiedValue';
import { toText } from '../parts/toText';

/** What the access token says of the customer, by the names that the app uses. */
export function TokenPayload() {
  const claims = readClaims(useAccessToken());
  return (
    <MenuPage>
      {claims.length === 0 && <SectionHeader title="There is no access token that can be read." />}
      {claims.map(([name, value]) => (
        <CopiedValue key={name} title={name} value={toText(value)} />
      ))}
    </MenuPage>
  );
}

function readClaims(accessToken: string | null): [string, unknown][] {
  try {
    // No token gives an empty object and a token that can't be decoded throws, so both end as an
    // empty list and the page needs one check for the two.
    const claims = accessToken ? getTokenInfo(accessToken) : {};
    return Object.entries(claims).toSorted(([a], [b]) => a.localeCompare(b));
  } catch {
    return [];
  }
}
