/*
 * Puts a key pair into the browser's IndexedDB and registers its public half with the back end, so
 * that both sides match.
 */
import type { Page } from '@playwright/test';

/** Stands in for the activation of mobile payment: the browser makes its key, and the back end learns of it. */
export async function enrolPhone(page: Page) {
  // IndexedDB belongs to an origin, so the app's page must be open before the key is stored.
  await page.goto('/');
  const publicKey = await page.evaluate(async () => {
    const algorithm = {
      name: 'RSASSA-PKCS1-v1_5',
      hash: 'SHA-256',
      modulusLength: 2048,
      publicExponent: new Uint8Array([1, 0, 1]),
    };
    // The private key can't be exported; the public one still can, as happens below.
    const pair = await crypto.subtle.generateKey(algorithm, false, ['sign', 'verify']);
    await new Promise((resolve, reject) => {
      const opening = indexedDB.open('key-store', 1);
      opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore('pairs'));
      opening.addEventListener('error', reject);
      opening.addEventListener('success', () => {
        const change = opening.result.transaction('pairs', 'readwrite');
        change.objectStore('pairs').put(pair, 'seamless-pay');
        // Waits for the whole transaction, since a put that succeeded may still be undone.
        change.addEventListener('complete', resolve);
        change.addEventListener('error', reject);
      });
    });
    const bytes = new Uint8Array(await crypto.subtle.exportKey('spki', pair.publicKey));
    return btoa(String.fromCharCode(...bytes));
  });
  await page.request.post('/control/payment-devices', { data: { publicKey } });
}
