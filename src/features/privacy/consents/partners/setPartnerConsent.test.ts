import { onlineManager } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import type { SendOperation } from '@/app/cache/useRequest';
import { useStore } from '@/app/store/useStore';
import { setPartnerConsent } from './setPartnerConsent';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

test('a consent that got lost can be given from its message, long after', async () => {
  onlineManager.setOnline(true);
  openChangesOf('somebody');
  const request = jest.fn().mockResolvedValue({ getPartnerConsents: [] });
  request.mockRejectedValueOnce(new TypeError('Network request failed'));
  sendChangesWith(request as SendOperation);

  const consent = { partnerId: 'p', partnerName: 'P', isConsentGiven: true };
  await expect(setPartnerConsent(consent).answer).rejects.toBeTruthy();
  await waitFor(() => expect(useStore.getState().currentError?.retryAction).toBeDefined());
  expect(request).toHaveBeenCalledTimes(2);

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  useStore.getState().currentError!.retryAction!();
  await waitFor(() => expect(request).toHaveBeenCalledTimes(3));
});
