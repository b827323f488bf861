import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { BottomBar } from '@/ui/bars/BottomBar';
import { Skeleton } from '@/ui/loaders/Skeleton';

const ignore = () => undefined;
const PRICE = [{ x: 0, y: 0, width: 80, height: 20, radius: 4 }];

export function BottomBars() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <BottomBar buttonTitle="Add product" buttonIcon="FunctionalPlus" onButtonPress={ignore} />
      <BottomBar
        headerCopy="€ 48,30*"
        subtitle="You save € 6,20"
        pressableIcon="FunctionalMoreInfo"
        onHeaderPress={ignore}
        buttonTitle="Check out"
        onButtonPress={ignore}
      />
      <BottomBar headerCopy="€ 48,30" buttonTitle="Confirm" isButtonDisabled />
      <BottomBar headerCopy="€ 48,30" isLoading buttonTitle="Check out" onButtonPress={ignore} />
      <BottomBar
        headerCopy="€ 48,30"
        headerLoader={
          <View {...accessibilityProps({ accessibilityLabel: 'Total price' }, 'img')}>
            <Skeleton width={80} height={20} shapes={PRICE} />
          </View>
        }
        onHeaderPress={ignore}
        buttonTitle="Register"
        needsBottomSpacing
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { gap: spacing.l, paddingVertical: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
