/*
 * Gives each shop of the group a function that opens it: a navigator inside the app, the energy
 * stations, or a web address from the remote configuration. The hooks run with each render, but
 * nothing opens until one of the functions is called.
 */
import { useNavigation } from '@react-navigation/native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import type { GroupShop } from '@/app/configuration/openShops';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { openUrl } from '@/app/links/openUrl';
import { isPektoWelcomeDue } from '@/features/ecommerce/storefront';
import { useNavigateToMobility } from '@/features/mobility';

/** Where each shop of the group begins. */
export function useShopDoors(): Record<GroupShop, () => void> {
  const navigation = useNavigation();
  const { handleNavigateToEnergyStations } = useNavigateToMobility({ startFuelling: true });
  const frenchHarvel = useRemoteConfigStringValue('qztHarvelUrl');
  const frenchPekto = useRemoteConfigStringValue('qztPektoUrl');
  return {
    [StoreType.Harvel]: () => navigation.navigate('DKM_NAVIGATOR'),
    // Whether the welcome is due is asked at the press, not at the render, so that an older
    // function still picks the right screen.
    [StoreType.Pikwell]: () =>
      navigation.navigate(
        'PEKTO_NAVIGATOR',
        isPektoWelcomeDue() ? { screen: 'PEKTO_HOME_CAROUSEL_SCREEN' } : undefined,
      ),
    [StoreType.Rilo]: () => navigation.navigate('RILO_NAVIGATOR'),
    [StoreType.Petrava24]: handleNavigateToEnergyStations,
    [StoreType.QztHarvel]: () => void openUrl(frenchHarvel),
    [StoreType.QztPekto]: () => void openUrl(frenchPekto),
  };
}
