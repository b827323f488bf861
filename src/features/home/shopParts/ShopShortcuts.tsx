import { View } from 'react-native';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CircleButton } from './CircleButton';

export type ShopShortcut = {
  title: string;
  iconSource: IconSource;
  onPress: () => void;
  testID?: string;
};

type Props = {
  /** With nothing in the place of what is switched off. */
  shortcuts: readonly (ShopShortcut | null | undefined | false)[];
};

/** The row of round buttons at the top of a brand's home; two rows for very large letters. */
export function ShopShortcuts({ shortcuts }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      {shortcuts
        .filter((shortcut) => !!shortcut)
        .map(({ title, iconSource, onPress, testID }) => (
          <CircleButton
            key={title}
            caption={title}
            icon={iconSource}
            iconSize={3.5 * Metrics.gridSize}
            size={7 * Metrics.gridSize}
            onPress={onPress}
            testID={testID}
            style={styles.button}
          />
        ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }, _, { textSize }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: textSize.isLargeTextUser ? 'wrap' : 'nowrap',
    justifyContent: 'center',
    rowGap: spacing.m,
  },
  button: textSize.isLargeTextUser ? { width: '50%' } : { flex: 1 },
}));
