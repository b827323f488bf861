/*
 * A button with the distance to a place and a location icon that opens the place in a navigation
 * app. On a press it first asks for the available navigation options and then passes them on with
 * the coordinates, the spoken message and the tracking data. Without a coordinate it shows
 * nothing.
 */
import type { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { getZipcodeAnCityDataToTrack } from '../domain/place';
import { getMapNavigationOptions, openMapLocation } from './openMapLocation';

type DistanceButtonProps = {
  storeName?: string | null;
  storeType?: StoreType | null;
  /** Postal code and town. */
  addressLine?: string | null;
  coordinate?: Coordinate | null;
  distance?: string | null;
};

/** Leads to the customer's navigation app. */
export function DistanceButton({
  storeName,
  storeType,
  addressLine,
  coordinate,
  distance,
}: DistanceButtonProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Stands after the hooks, which must run in the same order on every render, whether or not there
  // is a coordinate.
  if (!coordinate) return null;
  const message = t('accessibility:Global.NavigateTo', { destination: storeName ?? '' });

  // The options are awaited while the argument is being built, so openMapLocation isn't called
  // before they are there. The address line is split into its tracking fields only at the press.
  const showTheWay = async () =>
    openMapLocation({
      ...coordinate,
      trackParams: {
        name: storeName,
        brand: storeType,
        ...getZipcodeAnCityDataToTrack(addressLine),
        distance,
      },
      navigationOptions: await getMapNavigationOptions(),
      message,
    });
  // With a distance of "2 km" a screen reader gets "2 km" as the label and the navigation message
  // as the hint. Without one the message becomes the label and the hint is dropped, so it isn't
  // read twice.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={distance || message}
      accessibilityHint={distance ? message : undefined}
      onPress={() => void showTheWay()}
      style={styles.button}
    >
      {distance && <Text.Body medium>{distance}</Text.Body>}
      <Icon source="FunctionalLocation" color={theme.colors.colorPrimary500} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
}));
