import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { PlaceTypeId, StoreTypeV3 as StoreType, TelephoneType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useUsabillaCampaignEvent } from '@/identity/feedback/useUsabilla';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { usePlaceCrowdIndicator } from '../data/usePlaceCrowdIndicator';
import { usePlaceDetail } from '../data/usePlaceDetail';
import { getTodaysNextHour } from '../domain/openingTimes';
import { getStoreLogoIconForPlace, type Place } from '../domain/place';
import { sellingPartnersAvailable } from '../domain/sellingPartners';
import { PlaceDetail } from '../placeDetail/PlaceDetail';

type DetailRoute = RouteProp<RouteParameters, 'HOME_STORE_AND_STATION_FINDER_DETAIL'>;

export function StoreAndStationFinderDetailScreen() {
  const { t } = useTranslation();
  const { placeId, commercialName, distance } = useRoute<DetailRoute>().params;
  useNavTitle(commercialName ?? '');
  useUsabillaCampaignEvent('StoreDetails');
  const { place, isError, refetch } = usePlaceDetail({ placeId });

  if (place?.address && place.geoCoordinates)
    return <FoundPlace place={place} distance={distance} />;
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

const PHONE_LABELS = {
  [TelephoneType.Store]: 'StoreAndStationFinder.Detail.MenuCardTitle.ContactStore',
  [TelephoneType.Butcher]: 'StoreAndStationFinder.Detail.MenuCardTitle.ContactButcher',
} as const;

function FoundPlace({ place, distance }: { place: Place; distance?: string | null }) {
  const { t } = useTranslation();
  const { placeId, storeType, sellingPartners, placeOpeningHours, features, telephones } = place;
  const { placeCrowdIndicator } = usePlaceCrowdIndicator({ placeId });
  const tracking = useMemo(
    () => ({
      preferredStoreID: placeId,
      name: 'dkm store occupancy barometer',
      type: 'store occupancy barometer',
    }),
    [placeId],
  );
  const closingHour = getTodaysNextHour(placeOpeningHours, 'closeHour');
  const openingHour = getTodaysNextHour(placeOpeningHours, 'openHour');
  const openingHours = placeOpeningHours?.openingHoursList;
  const hasCrowd = storeType === StoreType.Harvel && place.placeType?.id === PlaceTypeId.Store;
  return (
    <PlaceDetail
      storeName={place.commercialName}
      storeType={storeType}
      storeLogo={getStoreLogoIconForPlace(place, 'freeform')}
      address={place.address}
      coordinate={place.geoCoordinates}
      distance={distance}
      image={place.image ? { label: place.image.text, url: place.image.url } : undefined}
      isActive={place.isActive}
      isCurrentlyOpen={placeOpeningHours?.isCurrentlyOpen}
      openLabel={t('StoreAndStationFinder.Detail.MenuCardSubtitle.Open')}
      closesAtLabel={
        closingHour
          ? t('StoreAndStationFinder.Detail.MenuCardSubtitle.ClosesAt', { closingHour })
          : undefined
      }
      opensAtLabel={
        openingHour
          ? t('StoreAndStationFinder.Detail.MenuCardSubtitle.OpensAt', { openingHour })
          : undefined
      }
      messages={place.messages}
    >
      {sellingPartnersAvailable(sellingPartners) && (
        <PlaceDetail.Assortment
          header={t('StoreAndStationFinder.Detail.SectionTitle.Assortment')}
          sellingPartners={sellingPartners}
        />
      )}
      {openingHours && openingHours.length > 0 && (
        <PlaceDetail.OpeningHours
          header={t('StoreAndStationFinder.Detail.SectionTitle.OpeningHours')}
          openingHours={openingHours}
          closedLabel={t('StoreAndStationFinder.Detail.MenuCardSubtitle.Closed')}
        />
      )}
      {placeCrowdIndicator && hasCrowd && (
        <PlaceDetail.CrowdIndicator
          header={t('StoreAndStationFinder.Detail.SectionTitle.CrowdIndicator')}
          placeId={placeId}
          tracking={tracking}
        />
      )}
      {features && features.length > 0 && (
        <PlaceDetail.Features
          header={t('StoreAndStationFinder.Detail.SectionTitle.OtherServices')}
          features={features}
        />
      )}
      {telephones && telephones.length > 0 && (
        <PlaceDetail.Telephones
          header={t('StoreAndStationFinder.Detail.SectionTitle.Contact')}
          phones={telephones.map(({ id, number }) => ({ label: t(PHONE_LABELS[id]), number }))}
        />
      )}
    </PlaceDetail>
  );
}
