/*
 * Shows a message where something could not be fetched, and a retry button if there is a
 * connection to retry with. Being offline outranks an error: it chooses the message and takes the
 * button away.
 */
import { View } from 'react-native';
import { InternetStatus, useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

type DetailFailureProps = {
  isError: boolean;
  /** What is missing, where the rest of the page is there. */
  text?: string;
  /**
   * Called without arguments, and what it returns is dropped, so a query's `refetch` can be handed
   * over through it.
   */
  onRetry: () => unknown;
};

/** In place of what could not be fetched. With the connection it comes by itself. */
export function DetailFailure({ isError, text, onRetry }: DetailFailureProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isOffline = useInternetStatus().internetStatus === InternetStatus.Offline;
  // Callers can render this at all times: online and without an error it takes no room. Offline it
  // shows even when `isError` is false.
  if (!isOffline && !isError) return null;
  // A given `text` replaces both messages, also the offline one. The button doesn't depend on it.
  return (
    <View {...ANNOUNCED} style={styles.block}>
      <Text.Body style={styles.text}>
        {text ??
          t(
            isOffline
              ? 'errors:GlobalErrorToast.NoInternet.ToastErrorMessage'
              : 'errors:GlobalErrorToast.GenericError.ToastErrorMessage',
          )}
      </Text.Body>
      {!isOffline && (
        <Button.Tertiary
          title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
          onPress={() => void onRetry()}
        />
      )}
    </View>
  );
}

/**
 * With 'polite' a screen reader finishes what it is saying before it reads the message.
 */
const ANNOUNCED = accessibilityProps({ accessibilityLiveRegion: 'polite' });

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  block: { alignItems: 'center', gap: spacing.s, padding: spacing.l },
  text: { textAlign: 'center', color: colors.colorNeutral700 },
}));
