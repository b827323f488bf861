import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { css, cubicBezier } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Offline } from '@/ui/states/Offline';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { DISPLAY_MODE, type DisplayMode } from '../domain/displayMode';
import { PlacesDisplayModeButton } from './PlacesDisplayModeButton';
import { PlacesList, type PlacesListProps } from './PlacesList';
import { PlacesMap, type PlacesMapProps } from './PlacesMap';

export type PlacesScreenProps = PlacesListProps &
  Omit<PlacesMapProps, 'handleGetLocation' | 'permissionAlert' | 'onSheetHeight'> &
  Partial<Pick<PlacesMapProps, 'handleGetLocation' | 'permissionAlert'>> & {
    displayMode: DisplayMode;
    /** Without it there is neither map nor button. */
    onChangeDisplayMode?: (mode: DisplayMode) => void;
  };

/**
 * Places as a list and on a map. Both stay while the other one shows, or the notice of a lost connection: the map
 * keeps its place.
 */
export function PlacesScreen({
  data,
  displayMode,
  onChangeDisplayMode,
  handleGetLocation,
  permissionAlert,
  emptyState,
  extraData,
  selectedPlace,
  ...shared
}: PlacesScreenProps) {
  const { styles } = useThemedStyles(themedStyles);
  const isMap = displayMode === DISPLAY_MODE.MAP;
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  const places = selectedPlace ? [selectedPlace] : data;
  const [sheetHeight, setSheetHeight] = useState(0);
  const { renderItem, loading } = shared;
  // It keeps its size: a long list without one would draw all its rows.
  const hidden = { ...HIDDEN_FROM_SCREEN_READERS, style: [styles.layer, styles.hidden] };
  return (
    <View style={styles.screen}>
      <View {...(isOffline ? hidden : { style: styles.layer })}>
        {/* It stands before map and list: the keyboard and screen readers go on to what it brings. */}
        <PlacesDisplayModeButton
          displayMode={displayMode}
          onChangeDisplayMode={onChangeDisplayMode}
          sheetHeight={selectedPlace && sheetHeight}
        />
        {onChangeDisplayMode && handleGetLocation && permissionAlert && (
          <Animated.View {...(isMap ? { style: [styles.layer, FADE_IN] } : hidden)}>
            <PlacesMap
              {...shared}
              data={places}
              selectedPlace={selectedPlace}
              handleGetLocation={handleGetLocation}
              permissionAlert={permissionAlert}
              onSheetHeight={setSheetHeight}
            />
          </Animated.View>
        )}
        <Animated.View {...(isMap ? hidden : { style: [styles.layer, SLIDE_DOWN] })}>
          <PlacesList
            data={places}
            renderItem={renderItem}
            loading={loading}
            emptyState={emptyState}
            extraData={extraData}
          />
        </Animated.View>
      </View>
      <Offline.State />
    </View>
  );
}

const FADE_IN = {
  animationName: css.keyframes({ from: { opacity: 0 }, to: { opacity: 1 } }),
  animationDuration: 100,
} as const;

const SLIDE_DOWN = {
  animationName: css.keyframes({
    from: { transform: [{ translateY: -300 }] },
    to: { transform: [{ translateY: 0 }] },
  }),
  animationDuration: 250,
  animationTimingFunction: cubicBezier(0.25, 0.1, 0.25, 1),
} as const;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.colorNeutral000 },
  layer: StyleSheet.absoluteFill,
  hidden: {
    opacity: 0,
    pointerEvents: 'none',
    // Out of the keyboard's way, too.
    ...(Platform.OS === 'web' && ({ visibility: 'hidden' } as object)),
  },
}));
