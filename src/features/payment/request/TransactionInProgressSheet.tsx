import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { useIsConfirming } from './data/useIsConfirming';

/** The customer has confirmed; till and bank are at work. Nobody can close this by hand, so it tells when they fail. */
export function TransactionInProgressSheet({ onFailed }: { onFailed: () => void }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const isConfirming = useIsConfirming();
  const status = useStore((app) => app.currentTransaction?.status);
  // A result takes this place by itself.
  const hasFailed = !isConfirming && (!status || status === 'PENDING_USER_AUTHORIZATION');
  useLayoutEffect(() => {
    if (hasFailed) onFailed();
  }, [hasFailed, onFailed]);
  return (
    <View style={styles.sheet}>
      <Icon
        source="ToolsPayment"
        color={theme.colors.colorNeutral999}
        size={4 * theme.metrics.gridSize}
      />
      <View {...accessibilityProps({ accessibilityLiveRegion: 'assertive' })}>
        <Text.Header4 style={styles.title}>
          {t('Yeltocard.SeamlessPayTransactionInProgressSheet.Title')}
        </Text.Header4>
      </View>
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
