/*
 * Turns what the payment, fuel, preference, profile and MFA hooks know into pairs of name and
 * value for page events. The hooks are read during render, and the returned function builds its
 * list from the values of that render.
 */
import { isYes } from '@/app/cache/answer';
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

/**
 * An array can be spread whether or not it holds anything: a known service that is off gives one
 * 'inactive' entry, an unknown one gives [].
 */
const detail = (isKnown: boolean, name: string, isActive: boolean): AccountDetail[] =>
  isKnown ? [{ name, value: isActive ? 'active' : 'inactive' }] : [];

/** Which services of the account are in use. What is still loading is left out. */
export function useAccountDetailsParams(): () => AccountDetail[] {
  const payment = usePaymentStatus();
  const fuel = useFuelStatus();
  const { isPreferringDigital } = useDigitalPreferences();
  const { address, phone } = useCustomerProfile() ?? {};
  const { mfaStatus } = useMFAStatus();
  const hasPayment = getFeatureFlag('paymentYPF');
  const hasSeamlessPay = getFeatureFlag('seamlessPay');

  const isPaymentKnown = !payment.isLoading;
  const arePreferencesKnown = isPreferringDigital.is === 'some';
  const { streetName, houseNumber, postalCode, locationName, countryCode } = address ?? {};
  // One filled field of the five is enough, so a postal code alone counts as an address.
  const hasAddress = [streetName, houseNumber, postalCode, locationName, countryCode].some(
    isValidString,
  );
  const hasPhone = phone?.some((entry) => isValidString(entry?.number)) ?? false;
  // Also decides whether 'mfa' is told at all: before the customer is ready to pay, both that and
  // 'pay activation' are left out rather than 'inactive'.
  const isReadyToPay = hasPayment && hasAddress && hasPhone;
  const { canPay, seamlessPay } = payment.paymentStatus;

  return () => [
    ...detail(hasPayment && isPaymentKnown, 'yelto pay', canPay),
    ...detail(hasSeamlessPay && isPaymentKnown, 'mobile pay', seamlessPay.canPay),
    ...detail(!fuel.isLoading, 'fuelling', fuel.hasFuellingSetup),
    ...detail(arePreferencesKnown, 'Digital only receipts', isYes(isPreferringDigital)),
    ...detail(arePreferencesKnown, 'Digital only warranties', isYes(isPreferringDigital)),
    ...(isReadyToPay ? [{ name: 'pay activation', value: 'ready' }] : []),
    ...detail(isReadyToPay, 'mfa', isYes(mfaStatus)),
  ];
}
