import { PektoShopName } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { Analytics } from '@/identity/analytics/analytics';
import {
  PEKTO_LISTS_KEYS,
  PEKTO_PRODUCT_SEARCH_KEYS,
  RECIPES_SEARCH_KEYS,
} from '../data/catalogueKeys';
import { PEKTO_BASKET_CONTEXT_KEYS } from '../data/queryKeys';
import { getBasketContextDocument, pektoSetSelectedShopDocument } from '../operations';
import { pektoBasketContextCache } from './pektoBasketContextCache';

export const SELECT_SHOP = 'pektoSetSelectedShop';

/** The brand whose catalogue is shown. The basket can hold products of both. */
export const selectShop = defineChange({
  name: SELECT_SHOP,
  needsConnection: true,
  lastWins: true,
  send: ({ shopName }: { shopName: PektoShopName }, { request }) =>
    request(pektoSetSelectedShopDocument, { shopName }),
  async find({ shopName }, { request }) {
    // Products wait for it, and it does no harm when it passes for undone: so it does when nobody can tell.
    const context = await request(getBasketContextDocument, {}).catch(() => undefined);
    return context?.pektoBasketContext?.shopName === shopName
      ? { pektoSetSelectedShop: { shopName } }
      : undefined;
  },
  touches: () => ['shop'],
  describe: ({ shopName }) => shopName,
  explain: () => null,
  onAccepted({ shopName }, _, client) {
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: switch pekto store environment',
      event_details1: shopName === PektoShopName.Reduz ? 'harvel' : 'terravi',
    });
    for (const queryKey of [
      PEKTO_PRODUCT_SEARCH_KEYS.pektoBoostedProductSearchBySearchTerm(),
      RECIPES_SEARCH_KEYS.recipesSearchByKeyword(),
      RECIPES_SEARCH_KEYS.recipesSearchSuggestions(),
    ])
      client.removeQueries({ queryKey });
    // The server gives what the chosen shop has: what came while another phone had chosen can be of either.
    for (const queryKey of [
      PEKTO_LISTS_KEYS.pektoFrequentlyPurchasedProducts(),
      PEKTO_LISTS_KEYS.pektoLastOrderProducts(),
      PEKTO_LISTS_KEYS.pektoMarketingLists(),
    ])
      void client.invalidateQueries({ queryKey, refetchType: 'none' });
  },
}).showIn(
  PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
  pektoBasketContextCache.handleSetSelectedShop,
  // The catalogues of that shop, and what of the handover still fits.
  { hasCounts: true },
);
