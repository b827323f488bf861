/*
 * Maps a loaded place to the detail page and picks the sections it gets. The header is fed with
 * labels translated here, and each section appears only if the place has data for it. The prefix
 * in texts chooses the wording, and the assortment is kept to the general finder. Crowd data is
 * asked for separately, and only for the kind of place that has it.
 */
import { useMemo } from 'react';
import { PlaceTypeId, StoreTypeV3 as StoreType, TelephoneType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { usePlaceCrowdIndicator } from '../data/usePlaceCrowdIndicator';
import { getTodaysNextHour } from '../domain/openingTimes';
import { getStoreLogoIconForPlace, type Place } from '../domain/place';
import { sellingPartnersAvailable } from '../domain/sellingPartners';
import { PlaceDetail } from './PlaceDetail';

/**
 * The last part of a translation key, by telephone type. With as const the values stay literal, so
 * the composed keys can be checked by type. The lookup below has no fallback, so a new telephone
 * type needs an entry here.
 */
const PHONE_LABELS = {
  [TelephoneType.Store]: 'ContactStore',
  [TelephoneType.Butcher]: 'ContactButcher',
} as const;

type Props = {
  place: Place;
  distance?: string | null;
  /** Each brand has words of its own. */
  texts:
    | 'StoreAndStationFinder.Detail'
    | 'dkm:Stores.StoreFinder.StoreDetail'
    | 'rilo:Stores.StoreFinder.StoreDetail';
};

/** All that is known of a shop or station, once it has been found. */
export function FoundPlace({ place, distance, texts }: Props) {
  const { t } = useTranslation();
  const { placeId, storeType, sellingPartners, placeOpeningHours, features, telephones } = place;
  // Both conditions must hold: a Harvel place of another place type gets no crowd section.
  const hasCrowd = storeType === StoreType.Harvel && place.placeType?.id === PlaceTypeId.Store;
  // Hooks can't be called conditionally, so the hook runs for every place and gets an undefined id
  // where there is no crowd data to show.
  const { placeCrowdIndicator } = usePlaceCrowdIndicator({
    placeId: hasCrowd ? placeId : undefined,
  });
  // Keeps the same object until the place changes, so that the crowd indicator isn't handed new
  // tracking data on every render.
  const tracking = useMemo(
    () => ({
      preferredStoreID: placeId,
      name: 'dkm store occupancy barometer',
      type: 'store occupancy barometer',
    }),
    [placeId],
  );
  // Either hour may be missing. Its label is then undefined, and the open state is shown without
  // the part after the bar.
  const closingHour = getTodaysNextHour(placeOpeningHours, 'closeHour');
  const openingHour = getTodaysNextHour(placeOpeningHours, 'openHour');
  const openingHours = placeOpeningHours?.openingHoursList;
  // The keys are composed from the prefix: 'rilo:Stores.StoreFinder.StoreDetail' with a butcher's
  // number gives 'rilo:Stores.StoreFinder.StoreDetail.MenuCardTitle.ContactButcher'. The order of
  // the children is the order on the page. Lists are compared with length > 0 because a bare 0
  // would be rendered as a child, and React Native doesn't allow text outside a Text.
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
      openLabel={t(`${texts}.MenuCardSubtitle.Open`)}
      closesAtLabel={
        closingHour ? t(`${texts}.MenuCardSubtitle.ClosesAt`, { closingHour }) : undefined
      }
      opensAtLabel={
        openingHour ? t(`${texts}.MenuCardSubtitle.OpensAt`, { openingHour }) : undefined
      }
      messages={place.messages}
    >
      {texts === 'StoreAndStationFinder.Detail' && sellingPartnersAvailable(sellingPartners) && (
        <PlaceDetail.Assortment
          header={t('StoreAndStationFinder.Detail.SectionTitle.Assortment')}
          sellingPartners={sellingPartners}
        />
      )}
      {openingHours && openingHours.length > 0 && (
        <PlaceDetail.OpeningHours
          header={t(`${texts}.SectionTitle.OpeningHours`)}
          openingHours={openingHours}
          closedLabel={t(`${texts}.MenuCardSubtitle.Closed`)}
        />
      )}
      {hasCrowd && placeCrowdIndicator && (
        <PlaceDetail.CrowdIndicator
          header={t('StoreAndStationFinder.Detail.SectionTitle.CrowdIndicator')}
          placeId={placeId}
          tracking={tracking}
        />
      )}
      {features && features.length > 0 && (
        <PlaceDetail.Features
          header={t(`${texts}.SectionTitle.OtherServices`)}
          features={features}
        />
      )}
      {telephones && telephones.length > 0 && (
        <PlaceDetail.Telephones
          header={t(`${texts}.SectionTitle.Contact`)}
          phones={telephones.map(({ id, number }) => ({
            label: t(`${texts}.MenuCardTitle.${PHONE_LABELS[id]}`),
            number,
          }))}
        />
      )}
    </PlaceDetail>
  );
}
