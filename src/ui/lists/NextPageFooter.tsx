import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { ActivityIndicator } from '../states/ActivityIndicator';

type NextPageFooterProps = {
  isFetching?: boolean;
  hasFailed?: boolean;
  onRetry?: () => unknown;
};

/**
 * Below a list that comes page by page. When one fails, what has come stays and the rest can be asked for again. Only
 * this button does that: the list would hear of its end with each change of the footer, and ask without a pause.
 */
export function NextPageFooter({ isFetching, hasFailed, onRetry }: NextPageFooterProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  if (isFetching) return <ActivityIndicator style={styles.footer} />;
  if (!hasFailed || !onRetry) return null;
  return (
    <Button.Tertiary
      title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
      onPress={() => void onRetry()}
      containerStyle={styles.footer}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  footer: { marginVertical: spacing.l },
}));
