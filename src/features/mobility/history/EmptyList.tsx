import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

type Props = {
  text: string;
  /** For sessions that couldn't be loaded. */
  onRetry?: () => unknown;
};

/** Why there are no sessions to show. */
export function EmptyList({ text, onRetry }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.block}>
      <Text.Body style={styles.text}>{text}</Text.Body>
      {onRetry && (
        <Button.Tertiary
          title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
          onPress={() => void onRetry()}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: {
    gap: spacing.s,
    paddingVertical: spacing.xl,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  text: { textAlign: 'center' },
}));
