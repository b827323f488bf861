import { onlineManager } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import type { SendOperation } from '@/app/cache/useRequest';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { useToastStore } from '@/ui/toasts/toastStore';
import { setPartnerConsent } from './setPartnerConsent';

const failure = new ClientError({ status: 500, errors: [{ message: 'down' }] }, { query: '' });
const lost = new TypeError('Network request failed');

const withdrawal = { partnerId: 'p', partnerName: 'P', isConsentGiven: false };
const consents = (isConsentGiven: boolean) => ({
  getPartnerConsents: [{ partnerId: 'p', isConsentGiven }],
});

const request = jest.fn();
beforeEach(() => {
  request.mockReset();
  useStore.getState().clearErrors();
  onlineManager.setOnline(true);
  openChangesOf(String(Math.random()));
  sendChangesWith(request as SendOperation);
});

test('a withdrawal whose answer is lost is looked up, and is none to tell of', async () => {
  request.mockRejectedValueOnce(lost).mockResolvedValue(consents(false));
  await expect(setPartnerConsent(withdrawal).answer).resolves.toBe(true);
  expect(useStore.getState().currentError).toBeNull();
});

test('a withdrawal that fails is told and not kept; another try says that it has worked', async () => {
  request.mockRejectedValueOnce(failure).mockResolvedValue(consents(true));
  await expect(setPartnerConsent(withdrawal).answer).rejects.toBe(failure);
  await waitFor(() => expect(useStore.getState().currentError?.retryAction).toBeDefined());
  expect(useToastStore.getState().toast.visible).toBe(false);

  useStore.getState().currentError!.retryAction!();
  await waitFor(() => expect(useToastStore.getState().toast.visible).toBe(true));
});
