/*
 * Draws three skeleton dots inside the circle from miniShopButtonStyles and reports itself as busy
 * to screen readers.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { MINI_SHOP_BUTTON_LOGO_SIZE, miniShopButtonStyles } from './miniShopButtonStyles';

/** Keeps the partner's place in the row. */
export function HomeScreenPartnerMiniShopButtonLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={styles.circle}>
      <Skeleton
        width={MINI_SHOP_BUTTON_LOGO_SIZE}
        height={MINI_SHOP_BUTTON_LOGO_SIZE}
        shapes={DOTS}
      />
    </View>
  );
}

/**
 * The dots run from 0 to 40 across with gaps of 5, and from 15 to 25 down; these numbers are fixed
 * and don't follow MINI_SHOP_BUTTON_LOGO_SIZE.
 */
const DOTS = [0, 15, 30].map((x) => ({ x, y: 15, width: 10, height: 10, radius: 10 }));

const themedStyles = ThemedStyleSheet.create((theme) => ({
  circle: { alignSelf: 'flex-start', ...miniShopButtonStyles(theme) },
}));
