/*
 * Joins the payment status and the stored preference into what the preference screen needs, and
 * lets a change through only by way of the online check.
 */
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { usePaymentStatus } from '@/features/payment';
import { useDigitalPreferences } from '@/features/privacy';

export function useDigitalPreferencesScreen() {
  const { performOnline } = useOfflineToast();
  const payment = usePaymentStatus();
  const { isKnown, isPreferringDigital, updateDigitalPreferences } = useDigitalPreferences();
  const { isSeamlessPayUser } = payment.paymentStatus.seamlessPay;
  return {
    // Who pays with the phone must not find a switch that works for a moment.
    isLoading: payment.isLoading,
    isPreferringDigital,
    isSeamlessPayUser,
    canUpdate: isKnown && !isSeamlessPayUser,
    // Takes the wish for paper, not for digital. With digital on, the screen passes true, which
    // asks for paper.
    handleUpdateDigitalPreferences: (wantsPaper: boolean) =>
      performOnline({ onSuccess: () => updateDigitalPreferences(wantsPaper) }),
  };
}
