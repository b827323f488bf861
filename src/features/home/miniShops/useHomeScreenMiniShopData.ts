/*
 * Builds one list of shop buttons from two sources: the open shops of the configuration, looked up
 * in the fixed BRANDS table, and the partners. The two kinds of item have no tag field; they are
 * told apart by the presence of the partner key. Brands don't wait for partners, whose loading is
 * reported beside the list.
 */
import { useMemo } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { type GroupShop, useOpenShops } from '@/app/configuration/openShops';
import { makeTestID } from '@/app/testing/testId';
import type { TextKey } from '@/i18n/textKey';
import type { Partner } from '../partners/partner';
import { usePartners } from '../partners/usePartners';

export type BrandShop = { store: GroupShop; name: TextKey; a11yHint: TextKey; testID: string };
export type PartnerShop = { partner: Partner; testID: string };
export type MiniShopItem = BrandShop | PartnerShop;

/** The shops that the customer can go to, in their order. The first partner comes last. */
export function useHomeScreenMiniShopData() {
  const { partners, isLoading: isPartnerLoading } = usePartners();
  const openShops = useOpenShops();
  // An empty list gives undefined here, and the memo below then adds no partner item.
  const [partner] = partners;
  const shops = useMemo(
    (): readonly MiniShopItem[] => [
      ...openShops.map((store) => BRANDS[store]),
      ...(partner ? [{ partner, testID: makeTestID('homePartnerButton') }] : []),
    ],
    [openShops, partner],
  );
  return { shops, isPartnerLoading };
}

const HARVEL: BrandShop = {
  store: StoreType.Harvel,
  name: 'GlobalComponents.Store.Harvel',
  a11yHint: 'Shops.CardBodyCopy.Harvel',
  testID: makeTestID('homeDKMButton'),
};
const PIKWELL: BrandShop = {
  store: StoreType.Pikwell,
  name: 'GlobalComponents.Store.Pekto',
  a11yHint: 'Shops.CardBodyCopy.Pekto',
  testID: makeTestID('homePektoButton'),
};
const RILO: BrandShop = {
  store: StoreType.Rilo,
  name: 'GlobalComponents.Store.Rilo',
  a11yHint: 'Shops.CardBodyCopy.Rilo',
  testID: makeTestID('homeRiloButton'),
};
const PETRAVA: BrandShop = {
  store: StoreType.Petrava24,
  name: 'GlobalComponents.Store.Petrava24',
  a11yHint: 'Shops.CardBodyCopy.Petrava24',
  testID: makeTestID('homePetrava24Button'),
};
/**
 * The spread comes first so that store and testID replace Harvel's own, while the name and hint
 * stay shared with it.
 */
const QZT_HARVEL: BrandShop = {
  ...HARVEL,
  store: StoreType.QztHarvel,
  testID: makeTestID('homeQztHarvelButton'),
};
const QZT_PEKTO: BrandShop = {
  ...PIKWELL,
  store: StoreType.QztPekto,
  testID: makeTestID('homeQztPektoButton'),
};

/**
 * Record makes the type check ask for an entry when GroupShop gains a member, so the lookup by
 * store has a brand for each open shop.
 */
const BRANDS: Record<GroupShop, BrandShop> = {
  [StoreType.Harvel]: HARVEL,
  [StoreType.Pikwell]: PIKWELL,
  [StoreType.Rilo]: RILO,
  [StoreType.Petrava24]: PETRAVA,
  [StoreType.QztHarvel]: QZT_HARVEL,
  [StoreType.QztPekto]: QZT_PEKTO,
};
