/*
 * Ties each commerce id to the translation key of its name and to the value that stands for its
 * logo, and looks up ids that arrive as plain strings. `satisfies` makes the compiler ask for an
 * entry for every `NewsletterCommerceId`, while `as const` keeps the exact keys and logos. The
 * lookup tests for own properties, so an id such as `toString` gives `undefined` and not something
 * inherited.
 */
import { NewsletterCommerceId, StoreTypeV3 as StoreType } from '@/api/schema/enums';

/**
 * These four have their logo under the commerce id, the others under a `StoreType`.
 */
const { Wrenna, Yelto, Harvelgroup, Harvelacademy } = NewsletterCommerceId;

/** What whoever writes to customers is called, and under which name their logo is kept. */
export const NEWSLETTER_COMMERCE_ID_TO_STORES = {
  wrenna: { name: 'GlobalComponents.Store.Wrenna', logo: Wrenna },
  yelto: { name: 'GlobalComponents.Store.Yelto', logo: Yelto },
  terravi: { name: 'GlobalComponents.Store.Terravi', logo: StoreType.Terravi },
  harvel: { name: 'GlobalComponents.Store.Harvel', logo: StoreType.Harvel },
  harvelgroup: { name: 'GlobalComponents.Store.HarvelGroup', logo: Harvelgroup },
  pikwell: { name: 'GlobalComponents.Store.Pekto', logo: StoreType.Pikwell },
  petrava24: { name: 'GlobalComponents.Store.Petrava24', logo: StoreType.Petrava24 },
  cradlo: { name: 'GlobalComponents.Store.Cradlo', logo: StoreType.Cradlo },
  wondrix: { name: 'GlobalComponents.Store.Wondrix', logo: StoreType.Wondrix },
  rilo: { name: 'GlobalComponents.Store.Rilo', logo: StoreType.Rilo },
  nordo: { name: 'GlobalComponents.Store.Nordo', logo: StoreType.Nordo },
  harvelacademy: { name: 'GlobalComponents.Store.HarvelGroupAcademy', logo: Harvelacademy },
} as const satisfies Record<NewsletterCommerceId, object>;

/** Nothing for an owner that the server knows before this app does. */
export const findOwner = (
  commerceId: string,
): (typeof NEWSLETTER_COMMERCE_ID_TO_STORES)[NewsletterCommerceId] | undefined =>
  Object.hasOwn(NEWSLETTER_COMMERCE_ID_TO_STORES, commerceId)
    ? NEWSLETTER_COMMERCE_ID_TO_STORES[commerceId as NewsletterCommerceId]
    : undefined;
