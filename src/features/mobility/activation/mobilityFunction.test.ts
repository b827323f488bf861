/*
 * Checks that a press after a failed load fetches again and that the flow goes on by itself once
 * the data is there, without a second press.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { useMobilityFunction } from './useMobilityFunction';

/**
 * Changed during the test to play the server's progress. Jest lifts `jest.mock` above the imports
 * and lets its factories use outer variables only if their names begin with `mock`.
 */
const mockStatus = { isLoading: false, isError: true };
const mockSteps = { navigateToSecuritySetup: jest.fn() };
// Copied at each render, so that a change shows as a new object.
jest.mock('./useMobilityStatus', () => ({ useMobilityStatus: () => ({ ...mockStatus }) }));
jest.mock('./useMobilityOnboardingNavigation', () => ({
  useMobilityOnboardingNavigation: () => mockSteps,
}));
jest.mock('./useActivateMobilityFunction', () => ({ useActivateMobilityFunction: () => ({}) }));
jest.mock('../device/useDeviceEnrolment', () => ({ useDeviceEnrolment: () => ({}) }));
jest.mock('@/features/payment', () => ({
  ...jest.requireActual('@/features/payment/domain/paymentStatus'),
  usePaymentStatus: () => ({ paymentStatus: { canPay: false, progress: null } }),
}));
// Fetching again turns the failure into loading.
jest.mock('@/app/cache/refetchFailed', () => ({
  refetchFailed: async () => Object.assign(mockStatus, { isLoading: true, isError: false }),
}));

test('a press asks again for what has failed, and leads on once everything is there', async () => {
  const { result, rerender } = renderHook(useMobilityFunction);
  await act(async () => result.current.handleMobilityActivation());
  // The status is still loading, so the press has to wait.
  expect(mockSteps.navigateToSecuritySetup).not.toHaveBeenCalled();
  mockStatus.isLoading = false;
  // Changing a plain object doesn't make React render, hence by hand.
  rerender();
  await waitFor(() => expect(mockSteps.navigateToSecuritySetup).toHaveBeenCalledTimes(1));
});
