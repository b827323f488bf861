/*
 * Invites the user to reopen an order when the basket is empty. The order is looked up by its id,
 * and as long as there is none the fallback is drawn. After that its service type picks the texts,
 * and the button first reports the press and then requests the amendment. The hook that does the
 * request also tells whether it is running.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import {
  handlePektoAmendOrderInteractionAnalytics,
  usePektoAmendOrder,
  usePektoOrderDetailOrder,
} from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';
import { formatPektoOrderAmendableUntilDate } from '../../domain/formatPektoOrderAmendableUntilDate';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';

type AmendableOrderInvitationProps = {
  /**
   * Used twice: to look up the order that is shown, and to say which one to amend.
   */
  orderId: string;
  /** While nothing is known of the order. */
  fallback: ReactNode;
};

/**
 * Has the same keys as BROUGHT_HOME, so the markup can use either set without a further check. A
 * text added to one belongs in the other too.
 */
const PICKED_UP = {
  title: 'pekto:Basket.EmptyState.AmendableOrder.Title',
  subtitle: 'pekto:Basket.EmptyState.AmendableOrder.Subtitle',
  footer: 'pekto:Basket.EmptyState.AmendableOrder.Footer',
  action: 'pekto:Basket.EmptyState.AmendableOrder.Action',
} as const;

const BROUGHT_HOME = {
  title: 'pekto:Basket.EmptyState.AmendableOrder.HomeDelivery.Title',
  subtitle: 'pekto:Basket.EmptyState.AmendableOrder.HomeDelivery.Subtitle',
  footer: 'pekto:Basket.EmptyState.AmendableOrder.HomeDelivery.Footer',
  action: 'pekto:Basket.EmptyState.AmendableOrder.HomeDelivery.Action',
} as const;

/** An empty basket beside an order that can still be changed. */
export function AmendableOrderInvitation({ orderId, fallback }: AmendableOrderInvitationProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { order } = usePektoOrderDetailOrder({ orderId });
  // The error text is translated here, so the hook receives finished wording rather than a key.
  // Its running flag disables the button, which keeps a second press from sending the request
  // again.
  const { amendOrder, isRequestingAmendOrder } = usePektoAmendOrder({
    errorMessage: t('errors:Shops.Pekto.Checkout.AmendOrder.RequestFailed'),
  });
  // This return has to stay below the hooks: React needs them called in the same order on each
  // render, whether or not the order is there yet.
  if (!order) return fallback;
  const texts = isHomeDeliveryService(order.serviceType) ? BROUGHT_HOME : PICKED_UP;
  // Kept in a constant because the button shows it and analytics reports it.
  const buttonCopy = t(texts.action);
  return (
    <EmptyState icon="FunctionalCartEdit" title={t(texts.title)} body={t(texts.subtitle)}>
      <View style={styles.until}>
        <Text.Body medium>{formatPektoOrderAmendableUntilDate(order.amendableUntil)}</Text.Body>
        <Text.Body style={styles.footer}>{t(texts.footer)}</Text.Body>
        <Button.Tertiary
          title={buttonCopy}
          disabled={isRequestingAmendOrder}
          testID={makeTestID('actionButton')}
          onPress={() => {
            handlePektoAmendOrderInteractionAnalytics({ buttonCopy });
            amendOrder(orderId);
          }}
        />
      </View>
    </EmptyState>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  until: { alignItems: 'center', gap: spacing.s },
  footer: { textAlign: 'center', marginHorizontal: spacing.xxl },
}));
