import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

export function StepIntroduction({ title, subtitle }: { title: string; subtitle: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.introduction}>
      <Text.Body medium>{title}</Text.Body>
      <Text.Subtext>{subtitle}</Text.Subtext>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  introduction: { gap: spacing.xs, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
}));
