import { type ListSubTypeV2, Unit } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';
import type { ShoppingListItemProduct } from '../domain/listTypes';
import { getListName } from './listNames';
import {
  getTrackedId,
  mapProductToTrackedDkmProduct,
  type TrackableProduct,
} from './trackedProduct';

/** What the screen knows about the press, for instance { list: 'search results' }: it wins over the product's own. */
export type ListItemTracking = Record<string, unknown>;

type ItemEvent = {
  /** Of the list. */
  id: string;
  description?: string | null;
  product?: TrackableProduct | null;
  tracking?: ListItemTracking;
};
type Pressed = ItemEvent & { subType?: ListSubTypeV2 | null; isSwipeAction?: boolean };

type Report = {
  name: string;
  method: string;
  subType?: ListSubTypeV2 | null;
  /** Fields of the product that the event knows better. */
  about?: object;
  unit?: Unit;
};

const report = (
  { id, description, product, tracking }: ItemEvent,
  { name, method, subType, about, unit }: Report,
) =>
  Analytics.trackEvent({
    event_name: name,
    list_name: getListName(subType),
    list_id: id,
    list_method: method,
    products: [
      { ...mapProductToTrackedDkmProduct({ product, description, unit }), ...about, ...tracking },
    ],
  });

const quantityOf = (product?: TrackableProduct | null) =>
  (product && 'quantity' in product && product.quantity) || 0;

export const trackCreateListItemEvent = ({
  listSubType,
  ...event
}: ItemEvent & { listSubType?: ListSubTypeV2 | null }) =>
  report(event, {
    name: 'list addition',
    method: 'click: button',
    subType: listSubType,
    about: { new_total_quantity: quantityOf(event.product) },
  });

export const trackCheckListItemEvent = ({
  completed,
  subType,
  isSwipeAction,
  ...event
}: Pressed & { completed: boolean }) =>
  report(event, {
    name: completed ? 'list item check' : 'list item uncheck',
    method: isSwipeAction ? 'swipe' : 'click: button',
    subType,
  });

export const trackDeleteListItemEvent = ({ subType, isSwipeAction, ...event }: Pressed) =>
  report(event, {
    name: 'list removal',
    method: isSwipeAction ? 'swipe' : 'click: trashcan',
    subType,
    about: { new_total_quantity: 0 },
  });

export const trackSwapListItemEvent = ({
  id,
  description,
  product,
  tracking,
  replacedProduct,
}: ItemEvent & { replacedProduct?: ShoppingListItemProduct | null }) =>
  Analytics.trackEvent({
    event_name: 'product replace',
    list_name: 'harvel shopping list',
    list_id: id,
    replace_type: replacedProduct?.technicalArticleNumber ? 'unavailable' : 'generic',
    products: [{ ...mapProductToTrackedDkmProduct({ product, description }), ...tracking }],
    replaced_products: [
      {
        id: getTrackedId(replacedProduct?.technicalArticleNumber, description),
        type: replacedProduct?.data ? 'real' : 'generic',
        name: replacedProduct?.data?.longName ?? '',
      },
    ],
  });

export type ListItemUpdate = ItemEvent & {
  tracking: ListItemTracking & { list_method: string };
  newQuantity: number;
  oldQuantity: number;
  newUnit: Unit;
  oldUnit: Unit;
  listSubType?: ListSubTypeV2 | null;
};

/** Another unit counts as taking the product off the list and putting it on again. */
export function trackUpdateListItemEvent({
  newQuantity,
  oldQuantity,
  newUnit,
  oldUnit,
  listSubType: subType,
  ...event
}: ListItemUpdate) {
  const shared = { method: event.tracking.list_method, subType };
  if (oldUnit !== newUnit) {
    const about = { quantity: oldQuantity };
    report(event, { ...shared, name: 'list removal', unit: oldUnit, about });
    report(event, { ...shared, name: 'list addition', unit: newUnit });
  } else if (oldQuantity !== newQuantity) {
    const isLess = oldQuantity !== 0 && newQuantity < oldQuantity;
    report(event, {
      ...shared,
      name: isLess ? 'list removal' : 'list addition',
      about: {
        quantity: Math.abs(newQuantity - oldQuantity),
        new_total_quantity: newQuantity,
      },
    });
  }
}
