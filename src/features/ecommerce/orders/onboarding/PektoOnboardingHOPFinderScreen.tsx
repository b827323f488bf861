/*
 * Lists pick-up points and, on a press, starts selecting that point and moves to the result screen
 * straight away. The selection isn't awaited: the result screen follows its progress and comes
 * back here if it is refused.
 */
import { useNavigation } from '@react-navigation/native';
import { ServiceType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { PektoHOPFinderList } from '../handover/finder/PektoHOPFinderList';
import { usePektoSelectHandoverPoint } from '../handover/point/usePektoSelectHandoverPoint';

/** Chooses the first pick-up point. The next screen confirms it while it is on its way. */
export function PektoOnboardingHOPFinderScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { handleSelectHandoverPoint } = usePektoSelectHandoverPoint({
    errorMessage: t('errors:Shops.Pekto.HandoverPoints.SelectFailed'),
  });
  return (
    <PektoHOPFinderList
      onPressListItem={({ placeId, branchId, commercialName, address, isActive }) => {
        // Without a branch id there is nothing to select, so the press does nothing.
        if (!branchId) return;
        handleSelectHandoverPoint({
          handoverPointId: branchId,
          handoverPointName: commercialName ?? '',
          handoverPointService: ServiceType.Collect,
        });
        // The result screen compares this branchId with the point in the basket context, so it
        // must be the id selected above.
        navigation.navigate('PEKTO_ONBOARDING_RESULT_SCREEN', {
          place: { placeId, branchId, commercialName, address, isActive },
        });
      }}
    />
  );
}
