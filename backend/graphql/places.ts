/*
 * Finds stores, fuel stations and collection points and describes them, with distance, opening
 * hours, features and expected crowds. A search narrows the fixed list of places step by step and
 * answers each in short form; the detail answer extends that same form. Opening hours become
 * periods of absolute times, which serve the open-now filter, the status of today and the list of
 * days alike. The current time comes from the adjustable clock.
 */
import { now } from '../control/state.ts';
import { distanceBetween, nameCity } from '../world/cities.ts';
import { text, weekdayName } from '../world/language.ts';
import { addDays, atLocal, localDay, weekday } from '../world/localTime.ts';
import { findPlace, openingOn, PLACES, type Place, type PlaceTypeId } from '../world/places.ts';
import { picture, say, type Context } from './context.ts';
import { notFound } from './refusal.ts';

type Filter = {
  fuel?: { hasCNG?: boolean; hasHydrogen?: boolean };
  postalService?: { bpost?: boolean; UPS?: boolean };
  open?: 'IsOpenNow' | 'IsOpenSunday';
};

type Search = {
  storeType?: string;
  radius?: number;
  latitude?: number;
  longitude?: number;
  filter?: Filter;
};

export const placeResolvers = {
  placesV4: ({ storeType, radius, latitude, longitude, filter }: Search, context: Context) => {
    // Both coordinates are needed, and 0 is a valid one. With only one of them the search has no
    // starting point: distances are null, the radius is ignored and the places are sorted by name.
    const from =
      typeof latitude === 'number' && typeof longitude === 'number'
        ? { latitude, longitude }
        : null;
    // Customers in France see French places only; everyone else sees all places outside France.
    // With a starting point the nearest comes first, and a radius of 0 counts as no limit.
    return PLACES.filter(({ city }) => (city.country === 'FR') === (context.country === 'FR'))
      .filter((place) => !storeType || place.storeType === storeType)
      .filter((place) => fits(place, filter))
      .map((place) => ({ place, away: from && distanceBetween(from, place) }))
      .filter(({ away }) => away === null || !radius || away <= radius)
      .toSorted((one, other) =>
        from ? one.away! - other.away! : one.place.name.localeCompare(other.place.name),
      )
      .map(({ place, away }) => answerPlace(place, context, away));
  },
  placeDetailByPlace: (
    { placeId, daysOfOpenHours }: { placeId: string; daysOfOpenHours?: number },
    context: Context,
  ) => answerDetail(findPlace(placeId) ?? notFound('place'), context, daysOfOpenHours),
  placeDetailByBranchAndPlaceType: (
    { branchId, placeTypeId }: { branchId: string; placeTypeId: PlaceTypeId },
    context: Context,
  ) => {
    const found = PLACES.find((place) => place.branchId === branchId && place.type === placeTypeId);
    return answerDetail(found ?? notFound('place'), context);
  },
  placeCrowdIndicator: ({ placeId }: { placeId: string }, context: Context) => {
    const place = findPlace(placeId);
    // An unknown place gives null here, just like a fuel station, where the detail queries fail as
    // not found.
    if (place?.type !== 'Store') return null;
    return {
      commercialName: place.name,
      data: nextDays(7).map((day, index) => crowd(place, day, index, context)),
    };
  },
};

function fits(place: Place, { fuel, postalService, open }: Filter = {}): boolean {
  // A wish that is false or missing drops out, so false does not exclude places with the feature.
  // Asking for CNG and UPS leaves ['CNG', 'UPS'], and a place needs both.
  const needs = [
    fuel?.hasCNG && 'CNG',
    fuel?.hasHydrogen && 'Hydrogen',
    postalService?.bpost && 'BPost',
    postalService?.UPS && 'UPS',
  ].filter((feature) => typeof feature === 'string');
  if (!needs.every((feature) => place.features.includes(feature))) return false;
  // An inactive place has no periods and so never counts as open now.
  if (open === 'IsOpenNow') return periodsOf(place, localDay()).some(isNow);
  // Looks at the regular week, where index 0 is Sunday; holidays play no part.
  return open !== 'IsOpenSunday' || place.week[0]!.length > 0;
}

function answerPlace(place: Place, context: Context, away: number | null = null) {
  return {
    placeId: place.placeId,
    branchId: place.branchId,
    placeType: {
      id: place.type,
      longName: say(TYPE_NAMES[place.type], context),
      placeTypeDescription: null,
    },
    storeTypeV3: place.storeType,
    commercialName: place.name,
    address: {
      line1: place.street,
      line2: `${place.city.postcode} ${nameCity(place.city, context.language)}`,
    },
    geoCoordinates: { latitude: place.latitude, longitude: place.longitude },
    distance: away === null ? null : showDistance(away, context),
    sellingPartners: place.sellingPartners,
    isActive: place.isActive,
  };
}

/**
 * Needs an entry for each place type, as answerPlace looks the name up without a fallback.
 */
const TYPE_NAMES = {
  Store: text('Winkel', 'Magasin', 'Store'),
  FuelStation: text('Tankstation', 'Station-service', 'Fuel station'),
  CollectionPoint: text('Afhaalpunt', 'Point de retrait', 'Collection point'),
};

/**
 * Below one kilometre the distance is rounded to ten metres: 0.347 gives 34.7, then 35, then 350
 * m. Above it there is one decimal at most, so 2.46 reads 2.5 km in English and 2,5 km in Dutch
 * and French.
 */
function showDistance(kilometres: number, { language }: Context): string {
  const local = new Intl.NumberFormat(language === 'en' ? 'en-GB' : 'nl-BE', {
    maximumFractionDigits: 1,
  });
  return kilometres < 1
    ? `${Math.round(kilometres * 100) * 10} m`
    : `${local.format(kilometres)} km`;
}

function answerDetail(listed: Place, context: Context, daysAhead = 6) {
  // A place that has just closed still looks active in the search and shows its closure only here.
  // The copy keeps the shared list unchanged, and everything below must use it, so that hours,
  // status and message agree.
  const place = listed.hasJustClosed ? { ...listed, isActive: false } : listed;
  const today = periodsOf(place, localDay());
  const isOpen = today.some(isNow);
  // Covers the time before opening and a break between two periods. Once the last period of today
  // is over, the place is closed, even if it opens tomorrow.
  const opensLater =
    !isOpen && today.some(({ openHour }) => Date.parse(openHour) > now().getTime());
  return {
    ...answerPlace(place, context),
    telephones: [
      { id: 'store', number: `+32 2 363 ${place.branchId.padStart(4, '0')}` },
      ...(place.features.includes('Butchery')
        ? [{ id: 'butcher', number: `+32 2 364 ${place.branchId.padStart(4, '0')}` }]
        : []),
    ],
    placeOpeningHours: {
      isCurrentlyOpen: isOpen,
      isToBeOpened: opensLater,
      isClosed: !isOpen && !opensLater,
      openingHoursList: nextDays(Math.min(Math.max(0, daysAhead), 60) + 1).map((date, index) => {
        // Holidays are read from the calendar of the place itself, the periods through periodsOf,
        // which empties them for an inactive place.
        const { holiday, isUnusual } = openingOn(place, date);
        const periods = periodsOf(place, date);
        // Noon stands for the day when its name is looked up, well away from midnight.
        return {
          date,
          dayName: weekdayName(atLocal(date, '12:00'), context.language),
          isToday: index === 0,
          isHoliday: holiday,
          isClosed: periods.length === 0,
          consolidatedType: isUnusual ? 'exceptional' : 'regular',
          consolidatedOpeningHours: periods,
        };
      }),
    },
    image:
      place.hasPicture === false
        ? null
        : { url: picture(`stores/${place.storeType.toLowerCase()}`, context), text: place.name },
    messages: place.isActive ? [] : [closure(context)],
    features: place.features.map((feature, index) => ({
      id: `${place.placeId}-${index}`,
      placeFeatureType: feature,
      description: null,
    })),
  };
}

const closure = (context: Context) => ({
  messageType: {
    id: 'TemporaryClosure',
    techDescription: 'TEMPORARY_CLOSURE',
    description: say(
      text('Tijdelijk gesloten', 'Fermé temporairement', 'Temporarily closed'),
      context,
    ),
  },
  messageText: say(
    text(
      'We vernieuwen de winkel. Tot binnenkort!',
      'Nous rénovons le magasin. À bientôt !',
      'We are renewing the store. See you soon!',
    ),
    context,
  ),
});

/**
 * Both hours are ISO times in UTC, not the local clock times of the opening table.
 */
type Period = { openHour: string; closeHour: string; isClosedPeriod: boolean };

/**
 * Closing at 24:00 is written as 00:00 of the next day, so the period ends after it starts.
 */
const periodsOf = (place: Place, day: string): Period[] =>
  (place.isActive ? openingOn(place, day).periods : []).map(([from, to]) => ({
    openHour: atLocal(day, from).toISOString(),
    closeHour: (to === '24:00'
      ? atLocal(addDays(day, 1), '00:00')
      : atLocal(day, to)
    ).toISOString(),
    isClosedPeriod: false,
  }));

/**
 * ISO times in UTC have one fixed form, so comparing them as text compares the moments. The
 * opening moment counts as open, the closing moment no longer does.
 */
const isNow = ({ openHour, closeHour }: Period) => {
  const at = now().toISOString();
  return openHour <= at && at < closeHour;
};

/**
 * The first day is today by the local calendar, which is why callers treat index 0 as today.
 */
const nextDays = (count: number) =>
  Array.from({ length: count }, (_, index) => addDays(localDay(), index));

/** Two waves a day, from six in the morning to eight in the evening: before noon and after work. */
const WAVES = [3, 8, 18, 34, 52, 60, 48, 40, 38, 46, 64, 82, 74, 44, 18];

function crowd(place: Place, day: string, index: number, context: Context) {
  const { periods } = openingOn(place, day);
  const isSaturday = weekday(day) === 6;
  return {
    dayName: weekdayName(atLocal(day, '12:00'), context.language),
    isToday: index === 0,
    predictedValues: WAVES.map((wave, position) => {
      // The fifteen values of WAVES stand for the hours 6 to 20.
      const hour = position + 6;
      const clock = `${String(hour).padStart(2, '0')}:00`;
      // The opening time is cut to its hour, so a store opening at 08:30 already counts for hour
      // 8. Closing at 19:30 still includes hour 19, while closing at 20:00 leaves hour 20 at zero.
      const isOpen = periods.some(([from, to]) => clock >= from.slice(0, 2) && clock < to);
      // Saturdays are a fifth busier: the peak of 82 at hour 17 becomes 98.4 and is shown as 98.
      // The cap keeps higher waves within 100.
      return {
        hour,
        predictedValue: isOpen ? Math.min(100, Math.round(wave * (isSaturday ? 1.2 : 1))) : 0,
      };
    }),
  };
}
