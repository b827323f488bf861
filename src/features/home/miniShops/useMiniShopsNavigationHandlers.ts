/*
 * Turns a press on a shop into the right way out of the home screen. A partner goes to the partner
 * navigation, while a brand is looked up in openBrand by its store. From there it leads to a
 * nested navigator, to the energy stations or to a URL from the remote configuration.
 */
import { useNavigation } from '@react-navigation/native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { GroupShop } from '@/app/configuration/openShops';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { openUrl } from '@/app/links/openUrl';
import { isPektoWelcomeDue } from '@/features/ecommerce/storefront';
import { useNavigateToMobility } from '@/features/mobility';
import { usePartnerNavigation } from '../partners/usePartnerNavigation';
import type { MiniShopItem } from './useHomeScreenMiniShopData';

type BrandStack = 'DKM_NAVIGATOR' | 'PEKTO_NAVIGATOR' | 'RILO_NAVIGATOR';

/** The ways from the home screen into the shops. */
export function useMiniShopsNavigationHandlers() {
  const navigation = useNavigation();
  const { handleOpenPartner } = usePartnerNavigation();
  const { handleNavigateToEnergyStations } = useNavigateToMobility({ startFuelling: true });
  const qztHarvelUrl = useRemoteConfigStringValue('qztHarvelUrl');
  const qztPektoUrl = useRemoteConfigStringValue('qztPektoUrl');

  /** The way back from a brand leads to all shops. */
  const openShops = (...brands: BrandStack[]) => {
    // Spreading false adds nothing, so the screen param is set just for PEKTO_NAVIGATOR, and just
    // when the welcome is due at the moment of the press.
    const routes = brands.map((name) => ({
      name,
      params: {
        disableNavigatorTransition: true,
        ...(name === 'PEKTO_NAVIGATOR' &&
          isPektoWelcomeDue() && { screen: 'PEKTO_HOME_CAROUSEL_SCREEN' }),
      },
    }));
    // SHOPS_SCREEN stands at index 0, so routes.length points at the last route: one brand gives
    // index 1, and no brand gives 0, the list of shops itself.
    navigation.navigate('SHOPS_NAVIGATOR', {
      disableNavigatorTransition: true,
      state: { index: routes.length, routes: [{ name: 'SHOPS_SCREEN' }, ...routes] },
    });
  };
  const openBrand: Record<GroupShop, () => void> = {
    [StoreType.Harvel]: () => openShops('DKM_NAVIGATOR'),
    [StoreType.Pikwell]: () => openShops('PEKTO_NAVIGATOR'),
    [StoreType.Rilo]: () => openShops('RILO_NAVIGATOR'),
    [StoreType.Petrava24]: handleNavigateToEnergyStations,
    [StoreType.QztHarvel]: () => void openUrl(qztHarvelUrl),
    [StoreType.QztPekto]: () => void openUrl(qztPektoUrl),
  };
  return {
    handleShowAllPartners: () => openShops(),
    handleShopCardPressed: (shop: MiniShopItem) =>
      'partner' in shop ? handleOpenPartner(shop.partner) : openBrand[shop.store](),
  };
}
