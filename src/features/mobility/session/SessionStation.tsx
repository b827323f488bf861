import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { PlaceListItem } from '@/features/stores';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';

type Props = Pick<ComponentProps<typeof PlaceListItem>, 'storeName' | 'storeLogo' | 'address'>;

/** In a phone that lies on its side, or with very large letters, the pages need the height for themselves. */
const LOW_WINDOW = 480;

/** Where the customer stands, above all pages of a session. */
export function SessionStation(station: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { height } = useWindowDimensions();
  const { fontScale } = useAccessibilityTextSize();
  if (height / fontScale < LOW_WINDOW) return null;
  return (
    <View style={styles.band}>
      <PlaceListItem
        {...station}
        storeLogoColor={theme.colors.colorNeutral500}
        topDivider={false}
        bottomDivider={false}
        containerStyle={COLUMN}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  band: {
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
