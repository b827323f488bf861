import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import type { ThemeColors } from '@/theme/theme';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MapView } from '@/ui/map/MapView';
import type { MapMarkerProps } from '@/ui/map/MapMarker';

export type PetravaMarkerProps = Omit<MapMarkerProps, 'height' | 'children'> & {
  icon: IconSource;
  isAvailable: boolean;
  isSelected: boolean;
};

/** A disc that runs out into a point at its foot, 48 wide and 54 high. */
const PIN =
  'M30.3191 47.1594C40.5081 44.3858 48 35.0678 48 24C48 10.7452 37.2548 0 24 0C10.7452 0 0 10.7452 0 24C0 35.0678 7.49185 44.3858 17.6809 47.1594L24 54L30.3191 47.1594Z';

/** The pin of a station. Its point stands on the place, and the selected one is larger. */
export function PetravaMarker({ icon, isAvailable, isSelected, ...marker }: PetravaMarkerProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const width = isSelected ? 48 : 40;
  const height = isSelected ? 54 : 45;
  return (
    <MapView.Marker {...marker} isSelected={isSelected} height={height}>
      <View style={{ width, height }}>
        <Svg width={width} height={height} viewBox="0 0 48 54">
          <Path d={PIN} fill={theme.colors[getMarkerStatusColor(isAvailable, isSelected)]} />
        </Svg>
        <View style={[styles.disc, { height: width }]}>
          <Icon source={icon} size={width * 0.6} color={theme.colors.colorNeutral000} />
        </View>
      </View>
    </MapView.Marker>
  );
}

function getMarkerStatusColor(isAvailable: boolean, isSelected: boolean): keyof ThemeColors {
  if (isAvailable) {
    return isSelected
      ? 'availableSelectedEnergyStationMarkerBackgroundColor'
      : 'availableEnergyStationMarkerBackgroundColor';
  }
  return isSelected
    ? 'unavailableSelectedEnergyStationMarkerBackgroundColor'
    : 'unavailableEnergyStationMarkerBackgroundColor';
}

const themedStyles = ThemedStyleSheet.create(() => ({
  disc: {
    position: 'absolute',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
