import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { usePlaceDetail } from '../data/usePlaceDetail';
import { FoundPlace } from '../placeDetail/FoundPlace';

type DetailRoute = RouteProp<RouteParameters, 'HOME_STORE_AND_STATION_FINDER_DETAIL'>;

export function StoreAndStationFinderDetailScreen() {
  const { t } = useTranslation();
  const { placeId, commercialName, distance } = useRoute<DetailRoute>().params;
  useNavTitle(commercialName ?? '');
  useUsabillaCampaignEvent('StoreDetails');
  const { place, isError, refetch } = usePlaceDetail({ placeId });

  if (place?.address && place.geoCoordinates)
    return <FoundPlace place={place} distance={distance} texts="StoreAndStationFinder.Detail" />;
  if (!isError)
    return (
      <Offline.State>
        <ActivityIndicator />
      </Offline.State>
    );
  return (
    <Offline.State>
      <EmptyState title={t('errors:StoreAndStationFinder.FailedToLoad')}>
        <Button.Tertiary
          title={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
          onPress={() => void refetch()}
        />
      </EmptyState>
    </Offline.State>
  );
}
