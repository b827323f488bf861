/*
 * Builds the context that the validators of the home content read, out of registration, e-mail
 * status, feature flags and remote configuration. Hooks are called inside the object literal too,
 * so they must run on each render, in the same order.
 */
import { isMobilityEnabled, isSeamlessPayFeatureEnabled } from '@/app/configuration/combinedFlags';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useEmailStatus } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import type { ValidatorContext } from './featureTypes';

/**
 * Defined outside the hook, so that useRemoteConfig gets the same function on each render.
 */
const hasFuelling = () => isMobilityEnabled().hasFuellingEnabled;
const hasCharging = () => isMobilityEnabled().hasChargingStationsEnabled;

export function useValidatorContext(): ValidatorContext {
  // Confirmed says no more than that no verification is pending, so mobile_pay checks registration
  // as well.
  const { isVerificationPending } = useEmailStatus({ withUserFeedback: false });
  // Read up here because a hook to the right of && would be skipped whenever the pekto flag is
  // off, which breaks the order of hooks.
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  return {
    isRegisteredUser: useIsUserRegistered(),
    isConfirmedUser: !isVerificationPending,
    featureFlags: {
      digitalSavings: useFeatureFlag('digitalSavings'),
      foodPreferences: useFeatureFlag('foodPreferences'),
      fueling: useRemoteConfig(hasFuelling),
      giftCard: useFeatureFlag('giftCard'),
      lists: useFeatureFlag('lists'),
      mobileCharging: useRemoteConfig(hasCharging),
      passAlong: useFeatureFlag('passAlong'),
      pekto: useFeatureFlag('pekto') && !isPektoClosed,
      purchaseStatistics: useFeatureFlag('purchaseStatistics'),
      receipts: useFeatureFlag('receipts'),
      recipes: useFeatureFlag('recipes'),
      seamlessPay: useRemoteConfig(isSeamlessPayFeatureEnabled),
      storeAndStationFinder: useFeatureFlag('storeAndStationFinder'),
      transversalSearch: useFeatureFlag('transversalSearch'),
      warranties: useFeatureFlag('warranties'),
    },
  };
}
