import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { WarningCard } from './WarningCard';

type PektoBasketOrderLimitExceededMessageProps = {
  /** The server's; without one there is no card. */
  message: string | null | undefined;
  containerStyle?: StyleProp<ViewStyle>;
};

export function PektoBasketOrderLimitExceededMessage({
  message,
  containerStyle,
}: PektoBasketOrderLimitExceededMessageProps) {
  const { t } = useTranslation();
  if (!message) return null;
  return (
    <WarningCard
      title={t('pekto:HomeDelivery.Limit.OrderExceeded')}
      message={message}
      containerStyle={containerStyle}
    />
  );
}
