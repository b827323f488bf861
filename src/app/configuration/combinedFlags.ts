import { getFeatureFlag } from './featureFlags';

export const isSeamlessPayFeatureEnabled = (): boolean =>
  getFeatureFlag('paymentYPF') && getFeatureFlag('seamlessPay');

/** What of fuelling and charging is on. All but the map of charging stations needs the payment function. */
export function isMobilityEnabled() {
  const hasPayment = getFeatureFlag('paymentYPF');
  const hasFuellingV1Enabled = getFeatureFlag('fuellingV1') && hasPayment;
  const hasFuellingEnabled = (getFeatureFlag('fueling') && hasPayment) || hasFuellingV1Enabled;
  const hasChargingStationsEnabled = getFeatureFlag('mobileCharging');
  const hasSomeMobilityEnabled = hasFuellingEnabled || hasChargingStationsEnabled;
  return {
    hasFuellingEnabled,
    hasFuellingV1Enabled,
    hasChargingStationsEnabled,
    hasChargingSessionEnabled: getFeatureFlag('mobileSessionCharging') && hasPayment,
    hasMobilityOnboardingEnabled: getFeatureFlag('mobilityOnboarding') && hasPayment,
    hasMobilityTransactionsHistoryEnabled:
      getFeatureFlag('mobilityTransactionsHistory') && hasPayment,
    hasAllMobilityEnabled: hasFuellingEnabled && hasChargingStationsEnabled,
    hasSomeMobilityEnabled,
    hasNoMobilityEnabled: !hasSomeMobilityEnabled,
  };
}
