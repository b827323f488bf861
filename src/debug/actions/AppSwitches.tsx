/*
 * Draws the switches that alter how the app behaves on this device. The mock switches read their
 * state through useDebugValues and change it through useDebugActions, and the dark mode does the
 * same with the theme's own hooks, so a switch moves once the shared state has changed. The
 * translation keys are the exception, with a flag held in this component. The choice of a station
 * is drawn only while the mock location is on.
 */
import { useState } from 'react';
import { renewCache } from '@/app/cache/persistence';
import { useDebugActions } from '@/app/configuration/useDebug';
import {
  FUELLING_MOCK_STATIONS,
  type FuellingMockStation,
} from '@/app/store/slices/fuellingMockStations';
import { showTextKeys } from '@/i18n/engine';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useIsExperimentalDarkModeEnabled, useThemeActions } from '@/theme/themeStore';
import { RadioButtonItem } from '@/ui/choices/RadioButtonItem';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { useDebugValues } from './useDebugValues';

export function AppSwitches() {
  // Held in the component and not in the store, so it begins as off at each mount.
  const [showsKeys, setShowsKeys] = useState(false);
  const isDarkModeEnabled = useIsExperimentalDarkModeEnabled();
  const { experimental__setDarkModeEnabled: setDarkModeEnabled } = useThemeActions();
  const values = useDebugValues();
  const actions = useDebugActions();
  return (
    <>
      <ChoiceListItem
        bottomDivider
        title="💬 Show translation keys"
        subtitle="Swaps out the translation values for their identifier."
        isOn={showsKeys}
        onToggle={() => {
          // Both calls work out the new value from the showsKeys of this render, which the setter
          // does not change until the next one. Starting from false, both receive true, so flag
          // and engine turn the same way.
          setShowsKeys(!showsKeys);
          void showTextKeys(!showsKeys);
        }}
      />
      <ChoiceListItem
        bottomDivider
        title="👁🗨 Enable light/dark mode (experimental)"
        subtitle="Displays the Yelto app according to the color scheme set via the device preferred scheme."
        isOn={isDarkModeEnabled}
        onToggle={() => setDarkModeEnabled(!isDarkModeEnabled)}
      />
      <ChoiceListItem
        bottomDivider={!values.mockFuellingLocationEnabled}
        title="Mock location for fuelling"
        subtitle="Uses a hardcoded location and place for the fuelling flow"
        isOn={values.mockFuellingLocationEnabled}
        onToggle={() => actions.setMockFuellingLocationEnabled(!values.mockFuellingLocationEnabled)}
      />
      {values.mockFuellingLocationEnabled && (
        <MockStations
          chosen={values.mockFuellingLocation}
          onChoose={actions.setMockFuellingLocation}
        />
      )}
      <ChoiceListItem
        bottomDivider
        title="Mock fuelling V1 scenarios"
        subtitle="Use fuelling V1 scenarios for starting a fuelling transaction and to get the transaction status. Each pump represents a different scenario."
        isOn={values.mockFuellingV1Scenarios}
        onToggle={() => actions.setMockFuellingV1Scenarios(!values.mockFuellingV1Scenarios)}
      />
      <ChoiceListItem
        bottomDivider
        title="Mock charging transactions"
        subtitle="Uses a hardcoded payload to start a charging transaction with the simulator"
        isOn={values.isChargingTransactionMocked}
        onToggle={() => actions.setIsChargingTransactionMocked(!values.isChargingTransactionMocked)}
      />
      <ChoiceListItem
        bottomDivider
        title="Use dkm data in Rilo mini-app"
        subtitle="Switches between DKM and Rilo data inside of the Rilo mini app"
        isOn={values.isRiloRunningAgainstDKM}
        onToggle={() => {
          // The choice is set before the cache is renewed, so that a request made after the
          // renewal can already find the new brand.
          actions.setIsRiloRunningAgainstDKM(!values.isRiloRunningAgainstDKM);
          // The answers so far are about the other brand.
          renewCache();
        }}
      />
    </>
  );
}

/**
 * Typed as a record over all stations, so a station added to the type without a title here fails
 * to compile.
 */
const STATION_NAMES: Record<FuellingMockStation, string> = {
  HarvelMockedStation: 'Mocked Station',
  Velmoor: 'Velmoor',
};

/**
 * The group keeps no state of its own: the chosen station comes from the parent, and a press only
 * reports the new one.
 */
type MockStationsProps = {
  chosen: FuellingMockStation;
  onChoose: (station: FuellingMockStation) => void;
};

/**
 * Draws a radio button for each value of FUELLING_MOCK_STATIONS, in the order of that object. The
 * value serves as key, as index for the title and as what is compared with the chosen station, so
 * the values have to be distinct.
 */
function MockStations({ chosen, onChoose }: MockStationsProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <RadioGroup label="Station" style={styles.stations}>
      {Object.values(FUELLING_MOCK_STATIONS).map((station) => (
        <RadioButtonItem
          key={station}
          title={STATION_NAMES[station]}
          checked={station === chosen}
          onPress={() => onChoose(station)}
        />
      ))}
    </RadioGroup>
  );
}

/**
 * The bottom border takes the place of the divider that the location switch drops while the
 * stations are shown, so that the switch and its stations look like one entry.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  stations: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.l,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
}));
