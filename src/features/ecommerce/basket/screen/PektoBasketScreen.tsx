/*
 * Draws the basket screen and ties its data, header, list and footer together. The exported
 * component only sets up the providers; the content below them reads the basket context, uses it
 * to ask for the basket and passes the results on as props. One flag, showLoader, chooses between
 * the loader and the rest, and also drives the scroll reset and the profiler. Two local hooks
 * react to changes: one shows the toast carried by the route parameters, the other refreshes the
 * basket context for a new order id.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';
import {
  usePektoCancelOrderWithToast,
  usePektoRequireHandoverPointAlert,
} from '@/features/ecommerce/orders';
import { Profiler } from '@/identity/tracing/Profiler';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useLightStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { useStickyHeader } from '@/ui/headers/stickyHeaderState';
import { FailureState } from '@/ui/states/FailureState';
import { useToast } from '@/ui/toasts/useToast';
import { PektoBasketCalculationEngineDownMessage } from '../components/messages/PektoBasketCalculationEngineDownMessage';
import { PektoBasketOrderLimitExceededMessage } from '../components/messages/PektoBasketOrderLimitExceededMessage';
import { PektoSectionListContentLoader } from '../components/PektoSectionListContentLoader';
import { PektoShopSelection } from '../components/shopChoice/PektoShopSelection';
import { usePektoBasketContextHasSelectedHandoverPoint } from '../data/basketContextSelectors';
import { PEKTO_BASKET_CONTEXT_KEYS } from '../data/queryKeys';
import { usePektoBasket } from '../data/usePektoBasket';
import { isHomeDeliveryService } from '../domain/isHomeDeliveryService';
import { useUnsupportedDeliveryMethodBottomSheet } from './delivery/useUnsupportedDeliveryMethodBottomSheet';
import { PektoBasketFooter } from './footer/PektoBasketFooter';
import { PektoBasketHeader } from './header/PektoBasketHeader';
import { useBasketNavigationHeader } from './header/useBasketNavigationHeader';
import { PektoBasketSectionList } from './list/PektoBasketSectionList';
import { usePektoBasketData } from './usePektoBasketData';
import { useTrackCartView } from './useTrackCartView';

/**
 * The content calls useStickyHeader itself, so it has to be a component of its own: a component
 * can't read from a provider that it renders.
 */
export const PektoBasketScreen = () => (
  <PektoShopSelection>
    <StickyHeaderProvider>
      <PektoBasketScreenContent />
    </StickyHeaderProvider>
  </PektoShopSelection>
);

function PektoBasketScreenContent() {
  const { styles } = useThemedStyles(themedStyles);
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_BASKET_SCREEN'>>();
  const { headerHeight, scrollHandler, resetScroll } = useStickyHeader();
  const data = usePektoBasketData();
  const hasSelectedHandoverPoint = usePektoBasketContextHasSelectedHandoverPoint();
  // Has to be known before usePektoBasket is called. As long as data is missing it is false, so
  // the basket is first asked for as one that isn't being amended.
  const isAmendingOrder = Boolean(data?.isAmendingOrder);
  const isHomeDelivery = isHomeDeliveryService(data?.handoverPoint?.serviceType);
  const basket = usePektoBasket({ isAmendingOrder });
  const { basketItems, groupedBasketItems, pektoBasket, orderLimitExceededMessage } = basket;
  useContextOfOrder(pektoBasket?.orderId);
  // useLeaveScreen is a hook and so runs on each render; the function it returns is what gets
  // called on completion.
  const { cancelOrderWithId, isCancellingOrder } = usePektoCancelOrderWithToast({
    onCompleted: useLeaveScreen(),
  });

  useLightStatusBar({ isTranslucent: true });
  useArrivalToast(params);
  useScreenFocusEvent(basket.refetch);
  usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint });
  useBasketNavigationHeader({
    lineCount: basketItems.length,
    isAmendingOrder,
    isHomeDelivery,
    orderId: pektoBasket?.orderId ?? undefined,
    // Does nothing as long as there is no order id.
    cancelOrder: () => void (pektoBasket?.orderId && cancelOrderWithId(pektoBasket.orderId)),
    promotionCode: pektoBasket?.promotionCode,
  });
  useTrackCartView(pektoBasket, data);
  useUnsupportedDeliveryMethodBottomSheet();

  // Any one of these keeps the loader up. A header height of 0 counts as not measured yet, since
  // the list and the failure view take their top padding from it. That is why the header below is
  // drawn in either case. A failed basket is looked at only once this is false.
  const showLoader =
    basket.isLoading ||
    isCancellingOrder ||
    !hasSelectedHandoverPoint ||
    headerHeight === 0 ||
    basket.isHydrationNeededForRenderBasket;
  // The list gives way to the loader and starts at the top when it comes back, so the sticky
  // header's scroll state is reset with it.
  useEffect(() => {
    if (showLoader) resetScroll();
  }, [resetScroll, showLoader]);
  // Decides only about the spacing around the messages, so that a list without them gets no empty
  // band on top.
  const hasMessage = Boolean(pektoBasket?.isCalculationEngineDown || orderLimitExceededMessage);
  // The footer doesn't wait for showLoader: it stays while the basket is loading, as long as there
  // are data and sections, but goes during a cancellation. isCancelOrder marks the last line of an
  // amended order: 1 line gives true, 2 lines give false.
  return (
    <Profiler name="PEKTO_BASKET_SCREEN" interactive={!showLoader}>
      <View style={styles.screen}>
        <PektoBasketHeader
          amendableUntil={data?.amendableUntil}
          handoverPoint={data?.handoverPoint}
          deliveryAddress={data?.deliveryAddress}
          isAmendingOrder={isAmendingOrder}
          hasNothingToConfirm={basket.isUnknown || pektoBasket?.items?.length === 0}
          isLoading={!hasSelectedHandoverPoint}
        />
        {showLoader ? (
          // Where the header ends is known a moment later: it would jump there.
          headerHeight > 0 && (
            <PektoSectionListContentLoader containerStyle={{ paddingTop: headerHeight }} />
          )
        ) : basket.isUnknown ? (
          <View style={[styles.failure, { paddingTop: headerHeight }]}>
            <FailureState onRetry={basket.refetch} />
          </View>
        ) : (
          <PektoBasketSectionList
            sections={groupedBasketItems}
            headerHeight={headerHeight}
            scrollHandler={scrollHandler}
            isAmendingOrder={isAmendingOrder}
            isCancelOrder={isAmendingOrder && basketItems.length === 1}
            isHomeDeliverySelected={isHomeDelivery}
            ListHeaderComponent={
              <View style={hasMessage && styles.messages}>
                <PektoBasketCalculationEngineDownMessage
                  isCalculationEngineDown={pektoBasket?.isCalculationEngineDown}
                />
                <PektoBasketOrderLimitExceededMessage message={orderLimitExceededMessage} />
              </View>
            }
          />
        )}
      </View>
      {data && pektoBasket && groupedBasketItems.length > 0 && !isCancellingOrder && (
        <PektoBasketFooter
          data={data}
          pektoBasket={pektoBasket}
          isLoadingBasket={basket.isLoading}
          unavailableItems={groupedBasketItems.find(({ type }) => type === 'unavailable')?.data}
          orderLimitExceededMessage={orderLimitExceededMessage}
        />
      )}
    </Profiler>
  );
}

/** Those who send products here say how it went. */
function useArrivalToast(params: RouteParameters['PEKTO_BASKET_SCREEN']) {
  const { showToast } = useToast();
  const { toastMessage: text, isErrorToast } = params ?? {};
  // Runs on arrival and again when the text or the variant changes. The same parameters arriving
  // at a screen that is still mounted give no second toast.
  useEffect(() => {
    if (text)
      showToast({ text, variant: isErrorToast ? 'error' : 'default', tracking: { topic: text } });
  }, [isErrorToast, showToast, text]);
}

/**
 * Another phone may have reopened an order, or sent it. The basket is another one then, and what is known of its point,
 * time and deadline is that of the one before.
 */
function useContextOfOrder(orderId: string | null | undefined) {
  const client = useQueryClient();
  // Also runs for the first order id that comes in, not just for a switch between two. A missing
  // id leaves the context alone. Invalidating marks the cached context as stale and refetches it
  // where it is in use; nothing here waits for that.
  useEffect(() => {
    if (orderId)
      void client.invalidateQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext });
  }, [client, orderId]);
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.colorNeutral100 },
  failure: { flex: 1 },
  messages: { gap: spacing.s, paddingTop: spacing.s, paddingHorizontal: spacing.m },
}));
