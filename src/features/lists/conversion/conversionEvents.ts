import { Analytics } from '@/identity/analytics/analytics';
import { mapProductToTrackedDkmProduct } from '../analytics/trackedProduct';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';

const LIST = 'transversal shopping list';

const trackMaxItemsPopup = (eventName: string, popupName: string) =>
  Analytics.trackEvent({
    event_name: eventName,
    popup_name: `list conversion: ${popupName}`,
    popup_type: 'confirmation request',
    popup_style: 'bottom sheet',
  });

const CONTINUE = 'continue with max items amount reached';

export const trackConversionMaxItemsReachedPopupImpressionEvent = () =>
  trackMaxItemsPopup('popup impression', CONTINUE);

export const trackConversionMaxItemsReachedPopupContinueEvent = () =>
  trackMaxItemsPopup('popup action', CONTINUE);

export const trackConversionMaxItemsReachedPopupCancelEvent = () =>
  trackMaxItemsPopup('popup action', 'cancel');

export const trackListAdditionEvent = (items: readonly ShoppingListItem[]) =>
  Analytics.trackEvent({
    event_name: 'list addition',
    list_name: 'harvel shopping list',
    list_method: 'click: complete list',
    products: items.map(toTrackedProduct),
  });

const toTrackedProduct = ({ product, description }: ShoppingListItem) =>
  mapProductToTrackedDkmProduct({ product, description, list: LIST });

type Swap = { listId: string; replaced: ShoppingListItem; product: ListableProduct };

export const trackProductSwapEvent = ({ listId, replaced, product }: Swap) =>
  Analytics.trackEvent({
    event_name: 'product replace',
    list_name: 'list export',
    list_id: listId,
    replace_type: replaced.product?.technicalArticleNumber ? 'unavailable' : 'generic',
    products: [
      mapProductToTrackedDkmProduct({
        product,
        description: product.description || product.longName,
        list: 'search results',
      }),
    ],
    replaced_products: [toTrackedProduct(replaced)],
  });

type Interaction = { interactionName: string; buttonLabel: string };

export const trackConversionSuccessInteractionEvent = ({
  interactionName,
  buttonLabel,
}: Interaction) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: interactionName,
    event_details1: buttonLabel,
  });
