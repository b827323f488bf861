import type { QueryClient } from '@tanstack/react-query';
import type { PektoProductDetailByIdQuery } from '@/api/schema';
import { truncateToDecimals } from '@/app/numbers/precision';
import {
  PektoYeltoBasicProduct,
  PektoYeltoProduct,
  type YeltoBasicProduct,
} from '@/features/products';
import type { Addition } from '../changes/addToBasket';
import { getShownBasket, getShownContext } from '../changes/basketAtServer';
import type { LineUpdate } from '../changes/updateLine';
import { PEKTO_PRODUCT_RETRIEVAL_KEYS } from '../data/catalogueKeys';
import type { PektoBasketItem } from '../domain/basketLine';
import {
  type CartTracking,
  handlePektoCartChangesAnalytics,
  handlePektoOrderAmendAnalytics,
  type TrackedProduct,
} from './cartEvents';

type Report = {
  direction: 'addition' | 'removal';
  tracking: CartTracking;
  trackedProducts: readonly TrackedProduct[];
  /** Of the basket before the change. */
  orderId: string | undefined;
};

/** Tells apart a new basket and an order that is being changed. */
export function reportBasketChange(
  { direction, tracking, trackedProducts, orderId }: Report,
  client: QueryClient,
) {
  const context = getShownContext(client);
  const event = {
    cartMethod: tracking.cartMethod,
    list: tracking.productList,
    trackedProducts,
    shopName: context?.shopName,
  };
  if (context?.isAmendingOrder && orderId)
    handlePektoOrderAmendAnalytics({
      ...event,
      eventName: `order amend ${direction}`,
      amendableUntil: context.amendableUntil,
      orderId,
    });
  else handlePektoCartChangesAnalytics({ ...event, eventName: `cart ${direction}` });
}

export function trackAddition(
  { tracking, product, orderUnit, quantity }: Addition,
  client: QueryClient,
) {
  if (!tracking) return;
  const trackedProducts = [{ product, orderUnit, quantity, position: tracking.productPosition }];
  const orderId = getShownBasket(client)?.pektoBasket?.orderId;
  reportBasketChange({ direction: 'addition', tracking, trackedProducts, orderId }, client);
}

/** One event for another quantity; for another unit one that takes the old out, and one that puts the new in. */
export function trackUpdate(
  { tracking, orderUnit, quantity, productId }: LineUpdate,
  { before, orderId }: { before?: PektoBasketItem; orderId: string },
  client: QueryClient,
) {
  if (!tracking || !before || !getShownContext(client)?.catalogId) return;
  const product = findDetail(productId, client) ?? PektoYeltoBasicProduct.fromBasket(before);
  const position = tracking.productPosition;
  const report = (
    direction: Report['direction'],
    tracked: Omit<TrackedProduct, 'product' | 'position'>,
  ) =>
    reportBasketChange(
      { direction, tracking, orderId, trackedProducts: [{ product, position, ...tracked }] },
      client,
    );
  if (before.orderUnit === orderUnit) {
    report(quantity > before.quantity ? 'addition' : 'removal', {
      orderUnit,
      quantity: truncateToDecimals(Math.abs(quantity - before.quantity), 4),
      previousQuantity: before.quantity,
    });
    return;
  }
  report('removal', { orderUnit: before.orderUnit, quantity: before.quantity });
  report('addition', { orderUnit, quantity });
}

/** A line knows little of its product. Its detail screen may have fetched more, for any day. */
function findDetail(productId: string, client: QueryClient): YeltoBasicProduct | undefined {
  const { catalogId, handoverPoint } = getShownContext(client) ?? {};
  const serviceType = handoverPoint?.serviceType ?? '';
  const answers = client.getQueriesData<PektoProductDetailByIdQuery>({
    queryKey: PEKTO_PRODUCT_RETRIEVAL_KEYS.pektoProductDetail({
      catalogId,
      serviceType,
      productId,
    }),
  });
  const [answer] = answers.flatMap(([, data]) => (data ? [data] : []));
  return PektoYeltoProduct.fromProductDetail(answer?.pektoProductDetailById);
}
