/** @jest-environment node */
import { runForTests } from '../http/testServer.ts';
import { signAccessToken } from '../identity/tokens.ts';
import { createBackend } from '../server.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';

const running = runForTests(createBackend());

/**
 * With `redirect: 'manual'` the 303 itself comes back, so its status and location can be checked.
 */
async function signOn(page: string, token?: string) {
  const query = new URLSearchParams({ partnerManifestSlug: 'medivo', redirectUrl: page });
  return fetch(`${running.origin}/id-management/v1/generateTokenForPartner?${query}`, {
    redirect: 'manual',
    headers: token ? { authorization: `Bearer ${token}` } : {},
  });
}

const read = async (address: string) => (await fetch(address)).text();

test('a customer is led to the partner, who learns nothing but the number of a visit', async () => {
  const { sub, ecoid } = SEED_CUSTOMERS[0]!;
  const token = await signAccessToken({ sub, ecoid, registered: true, sid: 'test' } as never);
  const shop = `${running.origin}/pages/partners/medivo`;
  expect((await signOn(shop)).status).toBe(401);
  expect((await signOn('https://elsewhere.example', token)).status).toBe(400);
  // This address begins with the shop's own, so comparing beginnings alone would let it through.
  expect((await signOn(`${shop}.elsewhere.example`, token)).status).toBe(400);

  const answer = await signOn(shop, token);
  const location = answer.headers.get('location')!;
  expect(answer.status).toBe(303);
  expect(location).toMatch(new RegExp(`^${shop}\\?visit=[0-9a-f-]{36}&language=nl$`));
  expect(await read(location)).not.toContain('Emma');
  // Turns `…/medivo?visit=…` into `…/medivo/consent?visit=…`, the address that partner.js posts to
  // when the customer agrees.
  await fetch(location.replace('?', '/consent?'), { method: 'POST' });
  // The same address now shows the name: consent is kept on the server, not in the link.
  expect(await read(location)).toContain('Emma');
  // Consent alone isn't enough: without a visit in the address the shop knows nobody.
  expect(await read(shop)).not.toContain('Emma');
});
