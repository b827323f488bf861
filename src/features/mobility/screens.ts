import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    MOBILITY_ONBOARDING_SCREEN: lazyScreen(() =>
      import('./activation/MobilityOnboardingScreen').then((file) => file.MobilityOnboardingScreen),
    ),
    MOBILITY_ACTIVATION_RESULT_SCREEN: lazyScreen(() =>
      import('./activation/MobilityActivationResultScreen').then(
        (file) => file.MobilityActivationResultScreen,
      ),
    ),
    ' MOBILITY_SECURE_YOUR_DEVICE': lazyScreen(() =>
      import('./device/MobilitySecureDeviceScreen').then((file) => file.MobilitySecureDeviceScreen),
    ),
    FUELLING_SECURE_YOUR_DEVICE: lazyScreen(() =>
      import('./device/FuellingSecureDeviceScreen').then((file) => file.FuellingSecureDeviceScreen),
    ),
    FUELLING_SHOW_DEVICE_SECURITY: lazyScreen(() =>
      import('./device/FuellingShowDeviceSecurityScreen').then(
        (file) => file.FuellingShowDeviceSecurityScreen,
      ),
    ),
    ENERGY_STATION_FINDER_SCREEN: lazyScreen(() =>
      import('./finder/EnergyStationFinderScreen').then((file) => file.EnergyStationFinderScreen),
    ),
    FUELLING_STATION_DETAILS: lazyScreen(() =>
      import('./stations/FuelStationDetailsScreen').then((file) => file.FuelStationDetailsScreen),
    ),
    CHARGING_CONNECTOR_DETAIL_SCREEN: lazyScreen(() =>
      import('./stations/ChargingConnectorDetailScreen').then(
        (file) => file.ChargingConnectorDetailScreen,
      ),
    ),
    MOBILITY_PROMO_CODE_SCREEN: lazyScreen(() =>
      import('./promoCode/MobilityPromoCodeScreen').then((file) => file.MobilityPromoCodeScreen),
    ),
    MOBILITY_OVERVIEW_SCREEN: lazyScreen(() =>
      import('./overview/MobilityOverviewScreen').then((file) => file.MobilityOverviewScreen),
    ),
    ' MOBILITY_TRANSACTIONS_HISTORY_SCREEN': lazyScreen(() =>
      import('./history/MobilityTransactionsHistoryScreen').then(
        (file) => file.MobilityTransactionsHistoryScreen,
      ),
    ),
    ' MOBILITY_TRANSACTION_DETAIL_SCREEN': lazyScreen(() =>
      import('./history/MobilityTransactionDetailScreen').then(
        (file) => file.MobilityTransactionDetailScreen,
      ),
    ),
    FUELLING_HOMEPAGE_SCREEN: lazyScreen(() =>
      import('./pumps/FuellingHomepageScreen').then((file) => file.FuellingHomepageScreen),
    ),
    FUELLING_TRANSACTION_SCREEN: lazyScreen(() =>
      import('./pumps/transaction/FuellingTransactionScreen').then(
        (file) => file.FuellingTransactionScreen,
      ),
    ),
    FUELLING_HISTORY_SCREEN: lazyScreen(() =>
      import('./pumps/history/FuellingHistoryScreen').then((file) => file.FuellingHistoryScreen),
    ),
    FUELLING_HISTORY_DETAIL_SCREEN: lazyScreen(() =>
      import('./pumps/history/FuellingHistoryDetailScreen').then(
        (file) => file.FuellingHistoryDetailScreen,
      ),
    ),
    FUELLING_ADD_DISCOUNT_CODE_SCREEN: lazyScreen(() =>
      import('./pumps/discount/FuellingAddDiscountCodeScreen').then(
        (file) => file.FuellingAddDiscountCodeScreen,
      ),
    ),
    FUELLING_SHOW_DISCOUNT_CODE_SCREEN: lazyScreen(() =>
      import('./pumps/discount/FuellingShowDiscountCodeScreen').then(
        (file) => file.FuellingShowDiscountCodeScreen,
      ),
    ),
    FUELLING_SESSION_SCREEN: lazyScreen(() =>
      import('./fuelling/FuellingSessionScreen').then((file) => file.FuellingSessionScreen),
    ),
    CHARGING_SESSION_SCREEN: lazyScreen(() =>
      import('./charging/ChargingSessionScreen').then((file) => file.ChargingSessionScreen),
    ),
    CHARGING_SESSION_ERROR_SCREEN: lazyScreen(() =>
      import('./charging/ChargingSessionErrorScreen').then(
        (file) => file.ChargingSessionErrorScreen,
      ),
    ),
  },
  frames: {
    EnergyStationNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.EnergyStationFrame),
    ),
    MobilityOnboardingNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.PersonalMobilityFrame),
    ),
    MobilityOverviewNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.PersonalMobilityFrame),
    ),
    FuellingV1Navigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.FuellingFrame),
    ),
    ChargingNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.ChargingFrame),
    ),
    FuellingNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./frames').then((file) => file.FuellingFrame),
    ),
  },
};
