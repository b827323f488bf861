/*
 * Builds the options of the shop selector and holds which one is selected. The options are 'all'
 * followed by the entries of SHOPS that their feature flags let through. The selection has the
 * same type as the `shop` of an option, and useSearchedRecipes takes it to choose the warehouse.
 */
import { useMemo } from 'react';
import { StoreTypeV3 as StoreType, Warehouse } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getStoreLogoIcon } from '@/features/stores';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useKeptState } from '@/navigation/useKeptState';
import { brandThemes, type ThemeName } from '@/theme/colorSets';
import type { ShopOption } from '@/ui/filters/ShopSelector';

/** The shops whose recipes can be looked at together, or one at a time. */
export type RecipesShop = 'all' | Warehouse;

/**
 * The order here is the order on screen, after 'all'. A shop added here is shown at once, unless
 * it also gets an entry in `isOpen`.
 */
const SHOPS: { shop: Warehouse; label: TextKey; storeType: StoreType; theme: ThemeName }[] = [
  {
    shop: Warehouse.Dkm,
    label: 'GlobalComponents.Store.Harvel',
    storeType: StoreType.Harvel,
    theme: 'dkm',
  },
  {
    shop: Warehouse.PektoDkm,
    label: 'GlobalComponents.Store.Pekto',
    storeType: StoreType.Pikwell,
    theme: 'pekto',
  },
  {
    shop: Warehouse.PektoTerravi,
    label: 'GlobalComponents.Store.Terravi',
    storeType: StoreType.Terravi,
    theme: 'terravi',
  },
  {
    shop: Warehouse.Nordo,
    label: 'GlobalComponents.Store.Nordo',
    storeType: StoreType.Nordo,
    theme: 'nordo',
  },
  {
    shop: Warehouse.Rilo,
    label: 'GlobalComponents.Store.Rilo',
    storeType: StoreType.Rilo,
    theme: 'rilo',
  },
];

export function useRecipesShopSelector({
  initialSelectedShop = 'all',
}: { initialSelectedShop?: RecipesShop } = {}) {
  const { t } = useTranslation();
  // `initialSelectedShop` is only what the kept state starts from. Later changes go through
  // setSelectedShop.
  const [selectedShop, setSelectedShop] = useKeptState('shop', initialSelectedShop);
  const hasDkm = useFeatureFlag('dkm');
  const hasPekto = useFeatureFlag('pekto');

  // Labels depend on the language and the list on both flags, so these three are what it is built
  // anew for.
  const shopOptions = useMemo((): (ShopOption & { shop: RecipesShop })[] => {
    // Shops without an entry count as open. With `hasDkm` false and `hasPekto` true, Dkm goes and
    // the other four stay.
    const isOpen: Partial<Record<Warehouse, boolean>> = { dkm: hasDkm, pektoDkm: hasPekto };
    // 'all' has no logo, so its title takes the colour of the border as well.
    const own = { borderColor: brandThemes.yelto.colorPrimary500 };
    return [
      {
        shop: 'all',
        label: t('Recipes.Search.ShopSelector.All'),
        activeStyle: own,
        activeTitleStyle: { color: own.borderColor },
      },
      ...SHOPS.filter(({ shop }) => isOpen[shop] ?? true).map(
        ({ shop, label, storeType, theme }) => ({
          shop,
          label: t(label),
          icon: getStoreLogoIcon(storeType, 'freeform'),
          activeStyle: { borderColor: brandThemes[theme].colorPrimary500 },
        }),
      ),
    ];
  }, [t, hasDkm, hasPekto]);
  return { shopOptions, selectedShop, setSelectedShop };
}
