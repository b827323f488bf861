import { useMemo } from 'react';
import { CountryCode, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useAppCountry } from '@/app/country/appCountry';
import { isMobilityEnabled } from './combinedFlags';
import { useFeatureFlag } from './featureFlags';
import { useRemoteConfig } from './useRemoteConfig';

export type GroupShop = Extract<
  StoreType,
  'Harvel' | 'Pikwell' | 'Rilo' | 'PETRAVA24' | 'QztHarvel' | 'QztPekto'
>;

const hasMobility = () => isMobilityEnabled().hasSomeMobilityEnabled;

/** The shops of the group that customers can go to in their country, in their order: the same wherever they show. */
export function useOpenShops(): readonly GroupShop[] {
  const isFrance = useAppCountry() === CountryCode.Fr;
  const dkm = useFeatureFlag('dkm');
  const pekto = useFeatureFlag('pekto');
  const rilo = useFeatureFlag('rilo');
  const mobility = useRemoteConfig(hasMobility);
  const qztHarvel = useFeatureFlag('qztHarvel');
  const qztPekto = useFeatureFlag('qztPekto');
  return useMemo(() => {
    const shops = isFrance
      ? [qztHarvel && StoreType.QztHarvel, qztPekto && StoreType.QztPekto]
      : [
          dkm && StoreType.Harvel,
          pekto && StoreType.Pikwell,
          rilo && StoreType.Rilo,
          mobility && StoreType.Petrava24,
        ];
    return shops.filter((shop) => !!shop);
  }, [isFrance, dkm, pekto, rilo, mobility, qztHarvel, qztPekto]);
}
