/*
 * Chooses the one card that leads back into shopping. The orders are looked up first, and their
 * state and the accepted terms decide whether the basket is loaded as well. A chain of returns
 * then picks the card, so the order of those returns is the order of importance, with the shopping
 * list at the end.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import {
  PektoBasketPreview,
  usePektoBasketContext,
  usePektoBasketContextBasketItemsProductImages,
  useStoredBasketHasContent,
} from '@/features/ecommerce/basket';
import { PektoOrderHistory, type PektoOrderSummary } from '@/features/ecommerce/orders';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HomeScreenShopActionFailure } from './HomeScreenShopActionFailure';
import { HomeScreenShoppingList } from './HomeScreenShoppingList';
import { HomeScreenShoppingListLoader } from './HomeScreenShoppingListLoader';
import { usePektoActiveOrders } from './usePektoActiveOrders';

/**
 * Of 7 active orders the first 5 are shown, in the order in which they arrived.
 */
const MOST_ORDERS = 5;

/** One way back into shopping: what is ordered, or else the basket of the web shop, or else a list. */
export function HomeScreenShopAction() {
  const hasWebShop = useFeatureFlag('pekto');
  const isWebShopClosed = useRemoteConfig(isPektoInMaintenanceMode);
  const { orders, hasAcceptedPektoTC } = usePektoActiveOrders();
  const hasPektoActiveOrders = orders.is === 'some';
  const basket = usePektoActiveBasket({ hasAcceptedPektoTC, hasPektoActiveOrders });
  // Checked before the orders, so that a slow or failed order request can't hold back the list
  // while the web shop is off or closed.
  if (!hasWebShop || isWebShopClosed) return <HomeScreenShoppingList />;
  if (orders.is === 'some') return <Orders orders={orders.value.slice(0, MOST_ORDERS)} />;
  if (orders.is === 'failed') return <HomeScreenShopActionFailure onRetry={orders.retry} />;
  // Waits for both the orders and the basket. Otherwise the list could be drawn and then replaced
  // by a basket a moment later.
  if (orders.is === 'unknown' || basket.isLoading) return <HomeScreenShoppingListLoader />;
  // Missing images and an empty array both fall through to the list.
  if (basket.images?.length) return <Basket images={basket.images} />;
  return <HomeScreenShoppingList />;
}

type Known = { hasAcceptedPektoTC: boolean; hasPektoActiveOrders: boolean };

function usePektoActiveBasket({ hasAcceptedPektoTC, hasPektoActiveOrders }: Known) {
  const hasContent = useStoredBasketHasContent();
  // The basket is loaded only if something is stored in it, the terms were accepted recently and
  // no active orders are known, since those would be shown in its place. While the orders are
  // still unknown the last condition holds, so both can load side by side.
  const enabled = hasContent && hasAcceptedPektoTC && !hasPektoActiveOrders;
  const { isLoading } = usePektoBasketContext({ enabled });
  return { isLoading, images: usePektoBasketContextBasketItemsProductImages({ enabled }) };
}

function Orders({ orders }: { orders: readonly PektoOrderSummary[] }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.orders}>
      <PektoOrderHistory orders={orders} cardStyle={styles.card} />
    </View>
  );
}

function Basket({ images }: { images: readonly (string | null)[] }) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // With initial set to false, the first screen of the shopping list navigator lies beneath the
  // web shop, so going back from there leads to it.
  const open = () =>
    navigation.navigate('SHOPPING_LIST_NAVIGATOR', {
      screen: 'PEKTO_NAVIGATOR',
      initial: false,
      params: { screen: 'PEKTO_BASKET_SCREEN' },
    });
  return (
    <PektoBasketPreview
      isCard
      basketItemImages={images}
      containerStyle={styles.card}
      onPress={open}
    />
  );
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: cardBorderStyles(theme),
  // The row has the frame's room at its own ends, and scrolls from edge to edge.
  orders: { marginHorizontal: -theme.spacing.m, marginVertical: -theme.spacing.s },
}));
