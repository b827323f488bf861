import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Notification } from '@/ui/banners/Notification';
import { useSeamlessPayPaymentRequest } from './useSeamlessPayPaymentRequest';

export type PaymentRequestsProps = {
  /** Whether tills may want something of this phone. */
  isAsking: boolean;
};

/**
 * Presents what tills ask for while the customer looks at this screen. All that it draws here is a warning when
 * requests may not arrive. Apart from the screen, since it changes with each answer of the back end.
 */
export const PaymentRequests = (props: PaymentRequestsProps) =>
  useIsFocused() ? <Watch {...props} /> : null;

function Watch({ isAsking }: PaymentRequestsProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isPollingUnresponsive } = useSeamlessPayPaymentRequest(isAsking);
  return (
    <View {...accessibilityProps({ accessibilityLiveRegion: 'polite' })}>
      {isPollingUnresponsive && (
        <Notification
          notificationStyle="warning"
          messageTitle={t('QRCode.PollingNotification.Title')}
          messageText={t('QRCode.PollingNotification.BodyCopy')}
          containerStyle={styles.warning}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  warning: { margin: spacing.m },
}));
