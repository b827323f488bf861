import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  getUncheckedItems,
  useDkmListId,
  useRiloListId,
  useShoppingListItems,
} from '@/features/lists';
import { useDKMPreferredStore, useRiloPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { Brand } from '../brand';
import { BRAND_NAMES, BRAND_SIGNS } from './brandSigns';

/** Both put the brand's sign and the way to its list into the screen's header. They draw nothing themselves. */
export const DKMHomeHeader = () => (
  <BrandHeader
    brand="dkm"
    listId={useDkmListId().data}
    hasStore={useDKMPreferredStore().hasPreferredStore}
  />
);
export const RiloHomeHeader = () => (
  <BrandHeader
    brand="rilo"
    listId={useRiloListId().data}
    hasStore={useRiloPreferredStore().hasPreferredStore}
  />
);

type Props = { brand: Brand['name']; listId: string | undefined; hasStore: boolean };

const LISTS = {
  dkm: { subType: ListSubType.Dkm, screen: 'DKM_SHOPPING_LIST_ITEMS_SCREEN' },
  rilo: { subType: ListSubType.Rilo, screen: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' },
} as const;

function BrandHeader({ brand, listId, hasStore }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasLists = useFeatureFlag('lists');
  const { subType, screen } = LISTS[brand];
  const { items } = useShoppingListItems({ listId, listSubType: subType });
  const openItems = getUncheckedItems(items).length;

  useNavHeader(
    useMemo(
      () => ({
        ...BRAND_SIGNS[brand],
        title: t(BRAND_NAMES[brand]),
        navButtons: hasLists
          ? [
              {
                icon: listId ? ('MainNavListsActive' as const) : ('MainNavCreateList' as const),
                badgeValue: openItems || undefined,
                accessibilityLabel: t(
                  'accessibility:Stores.DKM.Landing.NavButtons.List.AccessibilityLabel',
                ),
                // The list's prices are those of the store.
                action: () => hasStore && navigation.navigate(screen),
              },
            ]
          : undefined,
      }),
      [brand, hasLists, hasStore, listId, navigation, openItems, screen, t],
    ),
  );
  return null;
}
