import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { PektoOrderStatusFilter } from '@/api/schema/enums';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import {
  getShownBasket,
  getShownContext,
  refetchBasket,
  usePektoBasket,
  usePektoBasketContextAmendableOrderIds,
} from '@/features/ecommerce/basket';
import {
  handlePektoAmendOrderInteractionAnalytics,
  PektoOrderHistory,
  usePektoAmendOrder,
  usePektoOrderHistory,
} from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { FailureState } from '@/ui/states/FailureState';
import { Loader } from '@/ui/states/Loader';
import { Text } from '@/ui/text/Text';
import type { OrderMethod } from '../conversion/conversion';
import { useCloseOrder } from '../conversion/useCloseOrder';
import { useCloseLeftOrder } from './useCloseLeftOrder';

type ItemsToBasketOrderMethodProps = {
  /** Explains what can be chosen here. */
  title: string;
  stepIndex: number;
  onPressStep: (stepIndex: number) => void;
  setOrderMethod: (orderMethod: OrderMethod) => void;
  /** A placed order has its handover already. */
  numberOfStepsToSkipToGoToLastStep?: number;
};

const AMENDABLE = { orderStatus: [PektoOrderStatusFilter.IsAmendable] };
const MAX_ORDERS = 5;

/** Where the products go: into an order that can still be changed, the basket, or a new one. */
export function ItemsToBasketOrderMethod({
  title,
  stepIndex,
  onPressStep,
  setOrderMethod,
  numberOfStepsToSkipToGoToLastStep = 2,
}: ItemsToBasketOrderMethodProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasOrders = Boolean(usePektoBasketContextAmendableOrderIds()?.length);
  const history = usePektoOrderHistory({ enabled: hasOrders, filter: AMENDABLE });
  const { orders } = history;
  const basket = usePektoBasket();
  const { basketItems } = basket;
  const [isChosen, setIsChosen] = useState(false);
  const isLeft = useIsLeft();
  const closeLeftOrder = useCloseLeftOrder();
  const { closeOrder } = useCloseOrder();
  const [isClosing, setIsClosing] = useState(false);
  const client = useQueryClient();

  const { amendOrder, isRequestingAmendOrder } = usePektoAmendOrder({
    errorMessage: t('errors:Shops.Pekto.Checkout.AmendOrder.RequestFailed'),
    async onSuccessCallback(orderId) {
      if (isLeft.current) {
        await closeLeftOrder(orderId);
        return;
      }
      setOrderMethod({ method: 'amendable-order', orderId });
      onPressStep(lastStep);
    },
  });
  const lastStep = stepIndex + numberOfStepsToSkipToGoToLastStep;
  const chooseBasket = async (method: 'existing-basket' | 'new-basket') => {
    if (isRequestingAmendOrder || isClosing) return;
    const reopened = getShownContext()?.isAmendingOrder && getShownBasket()?.pektoBasket?.orderId;
    if (reopened && method === 'new-basket') {
      setIsChosen(true);
      setIsClosing(true);
      // The new one would take its place. A failure is told.
      const isClosed = await closeOrder(reopened).then(
        () => refetchBasket(client).then(() => true),
        () => false,
      );
      setIsClosing(false);
      if (!isClosed || isLeft.current) return;
    }
    // An empty one is new already: what another phone puts in meanwhile stays.
    const isNew = !getShownBasket()?.pektoBasket?.items?.length;
    setOrderMethod({ method: isNew ? 'existing-basket' : method });
    onPressStep(reopened && method === 'existing-basket' ? lastStep : stepIndex + 1);
  };

  const hasFailed = (hasOrders && !history.hasAnswer && history.isError) || basket.isUnknown;
  const isLoading = (hasOrders && !history.hasAnswer) || basket.isLoading;
  // Reopening an order changes the basket: that is no reason to take the page away.
  if (!isChosen) {
    // A new basket, which empties the old one, would be all that is offered.
    if (hasFailed) return <FailureState onRetry={refetchFailed} />;
    if (isLoading) return <Loader />;
  }

  const actionTitle = t('pekto:DkmListToBasket.Steps.OrderMethod.OrdersSection.ActionButton');
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={COLUMN}>
      <Text.Body style={styles.information}>{title}</Text.Body>
      {orders.length > 0 && (
        <>
          <SectionHeader title={t('pekto:DkmListToBasket.Steps.OrderMethod.OrdersSection.Title')} />
          <PektoOrderHistory
            orders={orders.slice(0, MAX_ORDERS)}
            orderButtonTitle={actionTitle}
            isActionLoading={isRequestingAmendOrder || isClosing}
            onPressOrderAction={({ orderId }) => {
              setIsChosen(true);
              amendOrder(orderId);
              handlePektoAmendOrderInteractionAnalytics({ buttonCopy: actionTitle });
            }}
          />
        </>
      )}
      <SectionHeader title={t('pekto:DkmListToBasket.Steps.OrderMethod.BasketSection.Title')} />
      {basketItems.length > 0 && (
        // The catalogue names these texts the other way round.
        <BasketOption
          title={t('pekto:DkmListToBasket.Steps.OrderMethod.BasketSection.NewBasket.Title')}
          subtitle={t('pekto:DkmListToBasket.Steps.OrderMethod.BasketSection.NewBasket.Subtitle', {
            count: basketItems.length,
          })}
          onPress={() => void chooseBasket('existing-basket')}
        />
      )}
      <BasketOption
        title={t('pekto:DkmListToBasket.Steps.OrderMethod.BasketSection.ExistingBasket.Title')}
        subtitle={t(
          'pekto:DkmListToBasket.Steps.OrderMethod.BasketSection.ExistingBasket.Subtitle',
        )}
        onPress={() => void chooseBasket('new-basket')}
      />
    </ScrollView>
  );
}

type BasketOptionProps = { title: string; subtitle: string; onPress: () => void };

function BasketOption({ title, subtitle, onPress }: BasketOptionProps) {
  const { theme } = useThemedStyles();
  return (
    <ListItem bottomDivider onPress={onPress}>
      <ListItem.Icon source="FunctionalShoppingcartEmpty" color={theme.colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
  information: {
    padding: spacing.m,
    color: colors.colorNeutral800,
    backgroundColor: colors.colorNeutral000,
  },
}));
