import type { ListSubTypeV2 } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';
import type { ShoppingListItem } from '../domain/listTypes';
import { getListName } from './listNames';
import { getTrackedId, getTrackedType, mapProductToTrackedDkmProduct } from './trackedProduct';

type TrackedList = {
  id: string;
  subType?: ListSubTypeV2 | null;
  items?: readonly ShoppingListItem[] | null;
};

/** Whether the event is about the items that are checked off, or about all. */
type Which = { completedOnly?: boolean };

export const trackCreateListEvent = ({ id, subType }: TrackedList) =>
  Analytics.trackEvent({
    event_name: 'list creation',
    list_name: getListName(subType),
    list_id: id,
    products: [],
  });

export const trackUpdateListEvent = (list: TrackedList) => trackWholeList('list update', list);
export const trackDeleteListEvent = (list: TrackedList) => trackWholeList('list deletion', list);

const trackWholeList = (eventName: string, { id, subType, items }: TrackedList) =>
  Analytics.trackEvent({
    event_name: eventName,
    list_name: getListName(subType),
    list_id: id,
    products: (items ?? []).map(summarize),
  });

function summarize({ product, description }: ShoppingListItem) {
  const { id, type, name, quantity, price } = mapProductToTrackedDkmProduct({
    product,
    description,
  });
  return { id, type, owner: product?.data ? 'harvel' : '', name, quantity, price };
}

export const trackClearListItemsEvent = (list: TrackedList & Which) =>
  trackUncheck('list clear', list, ({ product, description }) => ({
    ...mapProductToTrackedDkmProduct({ product, description }),
    new_total_quantity: product?.quantity ?? 0,
  }));

export const trackResetListEvent = (list: TrackedList & Which) =>
  trackUncheck('list reset', list, ({ product, description }) => ({
    name: product?.data?.name ?? '',
    brand: product?.data?.brand ?? '',
    id: getTrackedId(product?.technicalArticleNumber, description),
    owner: 'harvel',
    type: getTrackedType(product?.technicalArticleNumber),
    quantity: product?.quantity,
    price: product?.data?.price?.unitPrice,
    new_total_quantity: 0,
  }));

const trackUncheck = (
  method: string,
  { id, subType, items, completedOnly = false }: TrackedList & Which,
  describe: (item: ShoppingListItem) => object,
) =>
  Analytics.trackEvent({
    event_name: 'list item uncheck',
    list_name: getListName(subType),
    list_method: method,
    list_id: id,
    products: (items ?? [])
      .filter(({ completedAt }) => !completedOnly || completedAt)
      .map(describe),
  });
