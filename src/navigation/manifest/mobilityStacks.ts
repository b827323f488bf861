/*
 * Describes the mobility screens as plain data: each defineStack call turns a list of routes into
 * one exported stack. The stacks join by route string, as when the energy station stack lists the
 * onboarding, charging and fuelling navigators as entries of its own. Each soon list repeats
 * routes from the same stack's screens, so renaming a route means changing both places.
 */
import { defineStack } from './definitions';

/**
 * The finder is listed second, so initial has to name it. The stack hides headers and three
 * screens ask for 'divided' themselves; a new entry without a header setting gets none.
 */
export const EnergyStationNavigator = defineStack({
  initial: 'ENERGY_STATION_FINDER_SCREEN',
  header: 'hidden',
  screens: [
    { route: 'MOBILITY_ONBOARDING_NAVIGATOR' },
    { route: 'ENERGY_STATION_FINDER_SCREEN', header: 'divided', presentation: 'modal' },
    { route: 'FUELLING_STATION_DETAILS', header: 'divided' },
    { route: 'CHARGING_CONNECTOR_DETAIL_SCREEN', header: 'divided' },
    { route: 'FUELLING_V1_NAVIGATOR' },
    { route: 'CHARGING_NAVIGATOR' },
    { route: 'FUELLING_NAVIGATOR' },
    { route: 'PAYMENTS_NAVIGATOR', flag: 'paymentYPF' },
  ],
  soon: ['FUELLING_STATION_DETAILS', 'CHARGING_CONNECTOR_DETAIL_SCREEN'],
});

/**
 * Three of the four entries hide their header; the device security step keeps one and so carries a
 * title.
 */
export const MobilityOnboardingNavigator = defineStack({
  screens: [
    { route: 'MOBILITY_ONBOARDING_SCREEN', header: 'hidden' },
    {
      route: ' MOBILITY_SECURE_YOUR_DEVICE',
      title: 'Mobility.Activation.SecureYourDevice.FeatureTitle',
    },
    { route: 'MOBILITY_ACTIVATION_RESULT_SCREEN', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
  ],
});

/**
 * FUELLING_HISTORY_DETAIL_SCREEN is the one entry here without a title key.
 */
export const FuellingNavigator = defineStack({
  screens: [
    { route: 'FUELLING_HOMEPAGE_SCREEN', title: 'Profile.Fuelling.Overview.FeatureTitle' },
    {
      route: 'FUELLING_SECURE_YOUR_DEVICE',
      title: 'Profile.Fuelling.SecureYourDevice.FeatureTitle',
    },
    {
      route: 'FUELLING_SHOW_DEVICE_SECURITY',
      title: 'Profile.Fuelling.ShowDeviceSecurity.FeatureTitle',
    },
    { route: 'FUELLING_HISTORY_SCREEN', title: 'Profile.Fuelling.History.FeatureTitle' },
    { route: 'FUELLING_HISTORY_DETAIL_SCREEN' },
    { route: 'FUELLING_TRANSACTION_SCREEN', title: 'Profile.Fuelling.Transaction.FeatureTitle' },
    {
      route: 'FUELLING_ADD_DISCOUNT_CODE_SCREEN',
      title: 'Profile.Fuelling.AddDiscountCode.FeatureTitle',
    },
    {
      route: 'FUELLING_SHOW_DISCOUNT_CODE_SCREEN',
      title: 'Profile.Fuelling.ShowDiscountCode.FeatureTitle',
    },
  ],
  soon: ['FUELLING_HISTORY_SCREEN'],
});

/**
 * Shares its title key with FUELLING_TRANSACTION_SCREEN, so rewording that text changes both
 * screens.
 */
export const FuellingV1Navigator = defineStack({
  screens: [
    { route: 'FUELLING_SESSION_SCREEN', title: 'Profile.Fuelling.Transaction.FeatureTitle' },
  ],
});

/**
 * The error screen hides its header, so a way out has to come from the screen itself.
 */
export const ChargingNavigator = defineStack({
  screens: [
    { route: 'CHARGING_SESSION_SCREEN', title: 'EnergyStationFinder.ChargingSession.Title' },
    { route: 'CHARGING_SESSION_ERROR_SCREEN', header: 'hidden' },
  ],
  soon: ['CHARGING_SESSION_ERROR_SCREEN'],
});

/**
 * The profile stack lists MOBILITY_OVERVIEW_NAVIGATOR with its header hidden, which leaves the
 * titles to these entries.
 */
export const MobilityOverviewNavigator = defineStack({
  screens: [
    { route: 'MOBILITY_OVERVIEW_SCREEN', title: 'Profile.Mobility.Overview.FeatureTitle' },
    {
      route: ' MOBILITY_TRANSACTIONS_HISTORY_SCREEN',
      title: 'Profile.Mobility.TransactionsHistory.FeatureTitle',
    },
    { route: ' MOBILITY_TRANSACTION_DETAIL_SCREEN' },
    { route: 'MOBILITY_PROMO_CODE_SCREEN', title: 'Profile.Mobility.AddPromoCode.FeatureTitle' },
  ],
  soon: [' MOBILITY_TRANSACTIONS_HISTORY_SCREEN'],
});
