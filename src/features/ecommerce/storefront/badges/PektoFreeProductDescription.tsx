/*
 * Explains a free product in a small block of title and text, with the first and last day of the
 * offer filled in.
 */
import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/**
 * Both ends are optional, as a promotion may come without them.
 */
type Period = { startDate?: string | null; endDate?: string | null };

/** When a gift holds, and that it is one piece. */
export function PektoFreeProductDescription({ startDate, endDate }: Period) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.block}>
      <Text.Header5>{t('pekto:ProductTile.Labels.InfoMessage.FreeProduct.Title')}</Text.Header5>
      <Text.Body>
        {t('pekto:ProductTile.Labels.InfoMessage.FreeProduct.Body', {
          startDate: formatDay(startDate),
          endDate: formatDay(endDate),
        })}
      </Text.Body>
    </View>
  );
}

/**
 * Day and month only, so 5 March reads 05/03. A missing or empty date gives '', which keeps the
 * formatter from being called with nothing and leaves a gap in the sentence.
 */
const formatDay = (date?: string | null) => (date ? formatDate(date, { format: 'dd/MM' }) : '');

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  block: { gap: spacing.s, padding: spacing.l },
}));
