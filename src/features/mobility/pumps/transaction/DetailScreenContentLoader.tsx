import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** A place with its logo, while it is being looked up. */
export function DetailScreenContentLoader({ testID }: { testID?: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({ accessibilityState: { busy: true } })}
      testID={testID}
      style={styles.block}
    >
      <Skeleton width={376} height={152} shapes={SHAPES} />
    </View>
  );
}

const SHAPES = [
  { x: 16, y: 16, width: 48, height: 48, radius: 3 },
  { x: 80, y: 16, width: 246, height: 16, radius: 3 },
  { x: 80, y: 46, width: 100, height: 16, radius: 3 },
  { x: 80, y: 92, width: 180, height: 16, radius: 3 },
];

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: { marginTop: spacing.m, overflow: 'hidden', backgroundColor: colors.colorNeutral000 },
}));
