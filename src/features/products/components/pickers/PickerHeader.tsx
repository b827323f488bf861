import { View, type StyleProp, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type PickerHeaderProps = {
  title: string;
  action: string;
  onPress: () => void;
  testID: string;
  style?: StyleProp<ViewStyle>;
};

/** What is being picked, and a way to leave it. */
export function PickerHeader({ title, action, onPress, testID, style }: PickerHeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.row, style]}>
      <Text.Subtext medium style={styles.title}>
        {title}
      </Text.Subtext>
      <Pressable accessibilityRole="button" testID={makeTestID(testID)} onPress={onPress}>
        <Text.Subtext style={styles.action}>{action}</Text.Subtext>
      </Pressable>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    // Large letters take a second line.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.s,
  },
  title: { flexShrink: 1 },
  action: { color: colors.colorNeutral600, textDecorationLine: 'underline' },
}));
