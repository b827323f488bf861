import { View } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';

/** A small red pill with a word in it, beside the first line of the title as the chevron is. */
export function RowTag({ text }: { text: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.line}>
      <View style={styles.pill}>
        {/* Larger, it would leave the title too little room for whole words. */}
        <Text.Label medium maxFontSizeMultiplier={1.3} style={styles.text}>
          {text}
        </Text.Label>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, _, { textSize }) => ({
  line: {
    justifyContent: 'center',
    minHeight: FontStyles.fontStyleBodyMedium.lineHeight * Math.max(1, textSize.fontScale),
    marginVertical: spacing.xxs,
  },
  pill: {
    justifyContent: 'center',
    minHeight: 20,
    paddingHorizontal: spacing.s,
    borderRadius: 10,
    backgroundColor: colors.colorError500,
  },
  text: { color: colors.colorNeutral000 },
}));
