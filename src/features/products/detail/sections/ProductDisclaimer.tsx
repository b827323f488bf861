import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

export function ProductDisclaimer() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Text.Subtext style={styles.text}>{t('ProductDetail.Bottom.Disclaimer').trim()}</Text.Subtext>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({ text: { margin: spacing.m } }));
