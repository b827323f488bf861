/*
 * Draws the top of a place's page: logo, address and opening state on one side, the button for the
 * way there on the other. The props not taken out by name are gathered as the opening state, and
 * that one object feeds both the visible state and its spoken label. The address block is a single
 * element for screen readers, while DistanceButton stays an element of its own beside it.
 */
import { View } from 'react-native';
import type { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { Coordinate } from '@/platform/map/mapTypes';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';
import { DistanceButton } from './DistanceButton';
import { OpenState, type OpenStateProps, useOpenStateLabel } from './OpenState';

export type PlaceHeaderProps = OpenStateProps & {
  storeName?: string | null;
  storeType?: StoreType | null;
  storeLogo?: IconSource;
  address?: { line1?: string | null; line2?: string | null } | null;
  coordinate?: Coordinate | null;
  /** As it is shown. */
  distance?: string | null;
};

/** Whose place it is, where it is, whether it is open, and the way there. */
export function PlaceHeader({
  storeName,
  storeType,
  storeLogo,
  address,
  coordinate,
  distance,
  ...openState
}: PlaceHeaderProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The destructuring takes storeType out of the rest, so it is put back here for OpenState and
  // its label.
  const state = { ...openState, storeType };
  // A missing line leaves no stray comma: null and "1000 Brussel" give "1000 Brussel". Without an
  // address this is '', which the label below filters out in turn.
  const lines = [address?.line1, address?.line2].filter(Boolean).join(', ');
  // useOpenStateLabel is a hook called within this JSX, so the View that holds it must not become
  // conditional.
  return (
    <View style={styles.row}>
      <View style={styles.start}>
        {storeLogo && (
          <Icon
            source={storeLogo}
            size={theme.metrics.gridSize * 5}
            color={theme.colors.colorNeutral900}
          />
        )}
        <View
          {...accessibilityProps({
            accessible: true,
            accessibilityLabel: [lines, useOpenStateLabel(state)].filter(Boolean).join(', '),
          })}
          style={styles.address}
        >
          <Text.Body>{address?.line1}</Text.Body>
          <Text.Body>{address?.line2}</Text.Body>
          <OpenState {...state} />
        </View>
      </View>
      <DistanceButton
        storeName={storeName}
        storeType={storeType}
        addressLine={address?.line2}
        coordinate={coordinate}
        distance={distance}
      />
    </View>
  );
}

/**
 * With large text, start claims a full line and the button wraps below it. Otherwise start grows
 * from 0 into the width the button leaves.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, _, { textSize }) => ({
  row: {
    flexDirection: 'row',
    // Very large letters need the whole width for an address: the way there follows below.
    flexWrap: textSize.isLargeTextUser ? 'wrap' : 'nowrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  start: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: textSize.isLargeTextUser ? '100%' : 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
  },
  address: { flex: 1 },
}));
