import type { PektoProductDetailByIdQuery } from '@/api/schema';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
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
export function reportBasketChange({ direction, tracking, trackedProducts, orderId }: Report) {
  const context = getShownContext();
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

export function trackAddition({ tracking, product, orderUnit, quantity }: Addition) {
  if (!tracking) return;
  const trackedProducts = [{ product, orderUnit, quantity, position: tracking.productPosition }];
  const orderId = getShownBasket()?.pektoBasket?.orderId;
  reportBasketChange({ direction: 'addition', tracking, trackedProducts, orderId });
}

/** One event for another quantity; for another unit one that takes the old out, and one that puts the new in. */
export function trackUpdate(
  { tracking, orderUnit, quantity, productId }: LineUpdate,
  { before, orderId }: { before?: PektoBasketItem; orderId: string },
) {
  if (!tracking || !before || !getShownContext()?.catalogId) return;
  const product = findDetail(productId) ?? PektoYeltoBasicProduct.fromBasket(before);
  const position = tracking.productPosition;
  const report = (
    direction: Report['direction'],
    tracked: Omit<TrackedProduct, 'product' | 'position'>,
  ) =>
    reportBasketChange({
      direction,
      tracking,
      orderId,
      trackedProducts: [{ product, position, ...tracked }],
    });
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
function findDetail(productId: string): YeltoBasicProduct | undefined {
  const { catalogId, handoverPoint } = getShownContext() ?? {};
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
