/*
 * Shows one order, found by the orderId in the route params, behind a guard for the account.
 * OrderDetail takes the order from one hook and the loading and error state from another, then
 * puts the messages, the ways to change the order and its details into the header of the product
 * list. A collected order also gets a footer for ordering again. PektoPlacedOrderScreen is the
 * same screen with a closing header.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import {
  isHomeDeliveryService,
  PektoBasketCalculationEngineDownMessage,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import type { PektoOrderDetail } from '../data/orders';
import { usePektoOrderDetailOrder } from '../data/usePektoOrderDetailOrder';
import { usePektoOrderDetailState } from '../data/usePektoOrderDetailState';
import { PektoAccountGuard } from '../shop/PektoAccountGuard';
import { isCollected } from './isCollected';
import { PektoOrderChanges } from './PektoOrderChanges';
import { PektoOrderDetailBasketItems } from './PektoOrderDetailBasketItems';
import { PektoOrderDetailSectionDetails } from './PektoOrderDetailSectionDetails';

/** A message leads here, also somebody who isn't signed in. */
export function PektoOrderDetailScreen() {
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_ORDER_DETAIL_SCREEN'>>();
  // Passes the same params on, so that after signing in the customer sees the order that was asked
  // for. It goes through the container's reference and names the modal navigator, so it doesn't
  // depend on where this screen sits.
  const comeBack = () =>
    UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', {
      screen: 'PEKTO_ORDER_DETAIL_SCREEN',
      params,
    });
  return (
    <ThemeProvider theme="pekto">
      <PektoAccountGuard onSignedIn={comeBack}>
        <OrderDetail />
      </PektoAccountGuard>
    </ThemeProvider>
  );
}

/**
 * Lives outside the component so that the hook gets the same object on every render and sees no
 * change in it.
 */
const CLOSING_HEADER = { backButtonIcon: 'FunctionalClose', divider: false } as const;

/** At the end of the checkout there is no way back into it. */
export function PektoPlacedOrderScreen() {
  useNavHeader(CLOSING_HEADER);
  return <PektoOrderDetailScreen />;
}

/** A placed order, as long as it can be changed with the ways to do so. */
function OrderDetail() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The params are read here again instead of being passed down, since the guard stands between
  // the screen and this component.
  const { orderId } = useRoute<RouteProp<RouteParameters, 'PEKTO_ORDER_DETAIL_SCREEN'>>().params;
  const { order } = usePektoOrderDetailOrder({ orderId });
  const { isLoading, isError, refetch } = usePektoOrderDetailState({ orderId });
  // Runs before the early returns below, as hooks must be called on every render. The title can
  // therefore show the orderId while the order itself is still on its way; the wording follows the
  // service type once that is known.
  useNavTitle(
    t(
      isHomeDeliveryService(order?.serviceType)
        ? 'pekto:Order.Detail.HomeDelivery.Title'
        : 'pekto:Order.Detail.Title',
      { orderId },
    ),
  );
  // An order that is already there stays on screen even when a later request fails. The failure
  // only shows with no order and no request running, so a retry that counts as loading brings the
  // indicator back.
  if (!order && isError && !isLoading) return <FailureState onRetry={refetch} />;
  // Also covers the moment when there is no order, no error and no loading yet.
  if (!order) return <ActivityIndicator />;
  return (
    <View style={styles.screen}>
      <PektoOrderDetailBasketItems
        basketItems={order.items ?? NONE}
        ListHeaderComponent={
          <>
            <PektoBasketCalculationEngineDownMessage
              isCalculationEngineDown={order.isCalculationEngineDown}
              containerStyle={styles.message}
            />
            {order.isAmendable && order.amendableUntil && <PektoOrderChanges order={order} />}
            <PektoOrderDetailSectionDetails order={order} />
          </>
        }
      />
      {isCollected(order) && <ReorderFooter order={order} />}
    </View>
  );
}

/**
 * One shared empty array for orders without items. A new [] on each render would make the list
 * group its sections again each time, because its useMemo compares by identity.
 */
const NONE: NonNullable<PektoOrderDetail['items']> = [];

/**
 * Stands outside the list, so it stays in view while the products scroll. For a collected order
 * that is still marked amendable, the button is visible but disabled. The whole order goes along
 * as a param, so the reorder screen gets it without an id to look up.
 */
function ReorderFooter({ order }: { order: PektoOrderDetail }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <Foot style={Shadows.shadowStickyFooter}>
      <Button.Primary
        title={t('pekto:Reorder.OrderDetail.PrimaryButton')}
        testID={makeTestID('reorderProductsButton')}
        disabled={Boolean(order.isAmendable)}
        onPress={() =>
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_PEKTO_REORDER_SCREEN',
            params: { order },
          })
        }
      />
    </Foot>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  message: { margin: spacing.m },
}));
