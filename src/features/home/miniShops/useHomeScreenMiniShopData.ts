import { useMemo } from 'react';
import { CountryCode, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useAppCountry } from '@/app/country/appCountry';
import { makeTestID } from '@/app/testing/testId';
import type { TextKey } from '@/i18n/textKey';
import type { Partner } from '../partners/partner';
import { usePartners } from '../partners/usePartners';

export type BrandShop = { store: BrandStore; name: TextKey; a11yHint: TextKey; testID: string };
export type BrandStore = Extract<
  StoreType,
  'Harvel' | 'Pikwell' | 'Rilo' | 'PETRAVA24' | 'QztHarvel' | 'QztPekto'
>;
export type PartnerShop = { partner: Partner; testID: string };
export type MiniShopItem = BrandShop | PartnerShop;

/** The shops that the customer can go to, in their order. The first partner comes last. */
export function useHomeScreenMiniShopData() {
  const { partners, isLoading: isPartnerLoading } = usePartners();
  const isInFrance = useAppCountry() === CountryCode.Fr;
  const dkm = useFeatureFlag('dkm');
  const pekto = useFeatureFlag('pekto');
  const rilo = useFeatureFlag('rilo');
  const mobility = useRemoteConfig(hasMobility);
  const qztHarvel = useFeatureFlag('qztHarvel');
  const qztPekto = useFeatureFlag('qztPekto');
  const [partner] = partners;
  const shops = useMemo((): readonly MiniShopItem[] => {
    const brands = isInFrance
      ? [qztHarvel && QZT_HARVEL, qztPekto && QZT_PEKTO]
      : [dkm && HARVEL, pekto && PIKWELL, rilo && RILO, mobility && PETRAVA];
    return [
      ...brands.filter((shop) => !!shop),
      ...(partner ? [{ partner, testID: makeTestID('homePartnerButton') }] : []),
    ];
  }, [isInFrance, dkm, pekto, rilo, mobility, qztHarvel, qztPekto, partner]);
  return { shops, isPartnerLoading };
}

const hasMobility = () => isMobilityEnabled().hasSomeMobilityEnabled;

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
