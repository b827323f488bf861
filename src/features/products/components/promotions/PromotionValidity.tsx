import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The last day of a promotion. */
export function PromotionValidity({ endDate }: { endDate?: string | null }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  if (!endDate) return null;
  return (
    <View style={styles.row}>
      <Icon source="ShopYelto" size={16} color={theme.colors.colorPrimary500} />
      <Text.Label style={styles.text}>
        {t('Product.Promotions.Condition.ValidUntil', {
          date: formatDate(endDate, { format: 'dd/MM/yyyy' }),
        })}
      </Text.Label>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: { flexShrink: 1, lineHeight: 16, color: colors.colorNeutral700 },
}));
