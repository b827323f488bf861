import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { isValidString } from '@/app/text/isString';
import {
  useCustomerProfile,
  useDigitalPreferences,
  useFuelStatus,
  usePaymentStatus,
} from '../../session/customerHooks';
import { useMFAStatus } from '../../session/useMFAStatus';

type AccountDetail = { name: string; value: string };

const detail = (isKnown: boolean, name: string, isActive: boolean): AccountDetail[] =>
  isKnown ? [{ name, value: isActive ? 'active' : 'inactive' }] : [];

/** Which services of the account are in use. What is still loading is left out. */
export function useAccountDetailsParams(): () => AccountDetail[] {
  const payment = usePaymentStatus();
  const fuel = useFuelStatus();
  const preferences = useDigitalPreferences();
  const { address, phone } = useCustomerProfile() ?? {};
  const { mfaStatus } = useMFAStatus();
  const hasPayment = getFeatureFlag('paymentYPF');
  const hasSeamlessPay = getFeatureFlag('seamlessPay');

  const isPaymentKnown = !payment.isLoading;
  const arePreferencesKnown = !preferences.isLoading;
  const { streetName, houseNumber, postalCode, locationName, countryCode } = address ?? {};
  const hasAddress = [streetName, houseNumber, postalCode, locationName, countryCode].some(
    isValidString,
  );
  const hasPhone = phone?.some((entry) => isValidString(entry?.number)) ?? false;
  const isReadyToPay = hasPayment && hasAddress && hasPhone;
  const { canPay, seamlessPay } = payment.paymentStatus;
  const { isPreferringDigital } = preferences;

  return () => [
    ...detail(hasPayment && isPaymentKnown, 'yelto pay', canPay),
    ...detail(hasSeamlessPay && isPaymentKnown, 'mobile pay', seamlessPay.canPay),
    ...detail(!fuel.isLoading, 'fuelling', fuel.hasFuellingSetup),
    ...detail(arePreferencesKnown, 'Digital only receipts', isPreferringDigital),
    ...detail(arePreferencesKnown, 'Digital only warranties', isPreferringDigital),
    ...(isReadyToPay ? [{ name: 'pay activation', value: 'ready' }] : []),
    ...detail(isReadyToPay, 'mfa', mfaStatus),
  ];
}
