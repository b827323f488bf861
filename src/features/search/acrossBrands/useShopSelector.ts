/*
 * Supplies the shop filter with its options, the selected shop and the setter. The option 'all' is
 * offered regardless, and the three shops each depend on a feature flag. The selection is held
 * apart from the options, so rebuilding them doesn't change it.
 */
import { useMemo } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import { brandThemes } from '@/theme/colorSets';
import type { ShopOption } from '@/ui/filters/ShopSelector';

/** The shops whose products can be looked at together, or one at a time. */
export type SearchedShop = 'all' | 'dkm' | 'pekto' | 'rilo';

const colourOf = (brand: keyof typeof brandThemes) => brandThemes[brand].colorPrimary500;

/**
 * Both defaults are needed: the outer one allows a call without an argument, the inner one an
 * object without a shop. Either way the start is 'all'.
 */
export function useShopSelector({
  initialSelectedShop = 'all',
}: { initialSelectedShop?: SearchedShop } = {}) {
  const { t } = useTranslation();
  const [selectedShop, setSelectedShop] = useKeptState('shop', initialSelectedShop);
  const hasDkm = useFeatureFlag('dkm');
  const hasPekto = useFeatureFlag('pekto');
  const hasRilo = useFeatureFlag('rilo');

  // Rebuilt when a flag or t changes; t belongs here because the labels are translated inside.
  const shopOptions = useMemo(() => {
    const all: (ShopOption & { shop: SearchedShop; isOffered: boolean })[] = [
      {
        shop: 'all',
        isOffered: true,
        label: t('Favorites.Overview.Shops.All'),
        activeStyle: { borderColor: colourOf('yelto') },
        activeTitleStyle: { color: colourOf('yelto') },
      },
      {
        shop: 'dkm',
        isOffered: hasDkm,
        label: t('GlobalComponents.Store.Harvel'),
        icon: getStoreLogoIcon(StoreType.Harvel, 'freeform'),
        activeStyle: { borderColor: colourOf('dkm') },
      },
      {
        shop: 'pekto',
        isOffered: hasPekto,
        label: t('GlobalComponents.Store.Pekto'),
        icon: getStoreLogoIcon(StoreType.Pikwell, 'freeform'),
        activeStyle: { borderColor: colourOf('pekto') },
      },
      {
        shop: 'rilo',
        isOffered: hasRilo,
        label: t('GlobalComponents.Store.Rilo'),
        icon: getStoreLogoIcon(StoreType.Rilo, 'freeform'),
        activeStyle: { borderColor: colourOf('rilo') },
      },
    ];
    // The order above is kept: with dkm and rilo on and pekto off, the options are all, dkm, rilo.
    return all.filter(({ isOffered }) => isOffered);
  }, [t, hasDkm, hasPekto, hasRilo]);

  return { shopOptions, selectedShop, setSelectedShop };
}
