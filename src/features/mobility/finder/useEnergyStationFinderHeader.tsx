import { useMemo } from 'react';
import { EnergyType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import {
  imageEnergyStationsChargingspeed,
  imageEnergyStationsFuel,
} from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';
import { useMobilityStore } from '../state/mobilityStore';

/** In the colour of the brand, with the choice between fuel and current. */
export function useEnergyStationFinderHeader() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral000 } = theme.colors;
  const { hasFuellingEnabled, hasChargingStationsEnabled } = isMobilityEnabled();
  const hasOneType = hasFuellingEnabled !== hasChargingStationsEnabled;
  const onlyType = hasFuellingEnabled ? 'Fuelling' : 'Charging';

  useLightStatusBar({ isTranslucent: true });
  useNavTitle(
    hasOneType
      ? t(`EnergyStationFinder.ScreenTitle.${onlyType}`)
      : t('Profile.MenuCardTitle.Mobility'),
  );
  useNavHeader(
    useMemo(
      () => ({
        style: styles.header,
        titleStyle: styles.title,
        backButtonColor: colorNeutral000,
        divider: false,
        showTitle: hasOneType,
        children: <EnergyTypeSwitch />,
      }),
      [colorNeutral000, hasOneType, styles],
    ),
  );
}

const TYPES = [EnergyType.Fuel, EnergyType.Charge] as const;

function EnergyTypeSwitch() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const energyType = useMobilityStore((state) => state.energyFilterType);
  const setEnergyType = useMobilityStore((state) => state.setEnergyFilterType);
  return (
    <SegmentedControl
      values={[
        {
          picture: imageEnergyStationsFuel,
          accessibilityLabel: t('accessibility:EnergyStationFinder.EnergyTypeToggleOption.Fuel'),
        },
        {
          picture: imageEnergyStationsChargingspeed,
          accessibilityLabel: t('accessibility:EnergyStationFinder.EnergyTypeToggleOption.Charge'),
        },
      ]}
      selectedIndex={TYPES.indexOf(energyType)}
      onChange={({ nativeEvent }) =>
        setEnergyType(TYPES[nativeEvent.selectedSegmentIndex] ?? EnergyType.Charge)
      }
      containerStyle={styles.switch}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: { backgroundColor: colors.colorPrimary500 },
  title: { color: colors.colorNeutral000 },
  switch: {
    flex: 1,
    marginVertical: spacing.m,
    paddingHorizontal: 0,
    backgroundColor: 'transparent',
  },
}));
