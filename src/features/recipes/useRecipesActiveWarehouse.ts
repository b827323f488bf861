import { useNavigation } from '@react-navigation/native';
import { Warehouse } from '@/api/schema';
import { PektoShopName } from '@/api/schema/enums';
import { usePektoBasketContextShopName } from '@/features/ecommerce/basket';
import { getTree } from '@/navigation/navigationState';

/** Whose recipes are meant, by the brand's shop in which the customer is. On the home tab: everybody's. */
export function useRecipesActiveWarehouse(): Warehouse | undefined {
  const navigation = useNavigation();
  const shopName = usePektoBasketContextShopName();
  const state = navigation
    .getParent('recipes' as never)
    ?.getParent()
    ?.getState();
  const stack = state && getTree(state).find((name) => name.includes('RECIPES_NAVIGATOR'));
  if (stack === 'DKM_RECIPES_NAVIGATOR') return Warehouse.Dkm;
  if (stack === 'RILO_RECIPES_NAVIGATOR') return Warehouse.Rilo;
  if (stack !== 'PEKTO_RECIPES_NAVIGATOR') return undefined;
  return shopName === PektoShopName.Tervbe ? Warehouse.PektoTerravi : Warehouse.PektoDkm;
}
