import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

/** The customer has confirmed; till and bank are at work. */
export function TransactionInProgressSheet() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.sheet}>
      <Icon
        source="ToolsPayment"
        color={theme.colors.colorNeutral999}
        size={4 * theme.metrics.gridSize}
      />
      <Text.Header4 style={styles.title}>
        {t('Yeltocard.SeamlessPayTransactionInProgressSheet.Title')}
      </Text.Header4>
      <ActivityIndicator style={styles.spinner} />
      <Text.Body style={styles.details}>
        {t('Yeltocard.SeamlessPayTransactionInProgressSheet.Details')}
      </Text.Body>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { alignItems: 'center', padding: spacing.l, paddingTop: spacing.xl },
  title: { marginTop: spacing.m, textAlign: 'center' },
  spinner: { marginVertical: spacing.xl },
  details: { marginBottom: spacing.l, textAlign: 'center', color: colors.colorNeutral700 },
}));
