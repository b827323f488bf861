/*
 * Shows the bar for the bottom of a screen, from a lone button to a header with price, saving and
 * button. The bars stand below one another in a plain list, on a grey ground that sets them off.
 * They hold no state, so loading and disabled are fixed examples.
 */
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { BottomBar } from '@/ui/bars/BottomBar';
import { Skeleton } from '@/ui/loaders/Skeleton';

/**
 * One shape that fills the whole skeleton. Its 80 by 20 has to stay equal to the `width` and
 * `height` given to `Skeleton` below, or the placeholder is cut off or leaves a gap.
 */
const PRICE = [{ x: 0, y: 0, width: 80, height: 20, radius: 4 }];

export function BottomBars() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <BottomBar buttonTitle="Add product" buttonIcon="FunctionalPlus" onButtonPress={noop} />
      <BottomBar
        headerCopy="€ 48,30*"
        subtitle="You save € 6,20"
        pressableIcon="FunctionalMoreInfo"
        onHeaderPress={noop}
        buttonTitle="Check out"
        onButtonPress={noop}
      />
      <BottomBar headerCopy="€ 48,30" buttonTitle="Confirm" isButtonDisabled />
      <BottomBar headerCopy="€ 48,30" isLoading buttonTitle="Check out" onButtonPress={noop} />
      <BottomBar
        headerCopy="€ 48,30"
        headerLoader={
          <View {...accessibilityProps({ accessibilityLabel: 'Total price' }, 'img')}>
            <Skeleton width={80} height={20} shapes={PRICE} />
          </View>
        }
        onHeaderPress={noop}
        buttonTitle="Register"
        needsBottomSpacing
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { gap: spacing.l, paddingVertical: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
