/*
 * The GraphQL queries for places: one for a list, two for a single place and one for how crowded
 * it is. The two for a single place share the Place fragment, so both give the same shape,
 * whichever key they start from.
 */
import { graphql } from '@/api/schema';

/**
 * Predictions come per day and, within it, per hour; isToday marks the current day.
 */
export const getPlaceCrowdIndicatorDocument = graphql(`
  query getPlaceCrowdIndicator($placeId: String!) {
    placeCrowdIndicator(placeId: $placeId) {
      commercialName
      data {
        dayName
        isToday
        predictedValues {
          hour
          predictedValue
        }
      }
    }
  }
`);

/**
 * daysOfOpenHours is nullable and may be left out, unlike placeId.
 */
export const getPlaceByPlaceIdDocument = graphql(`
  query getPlaceByPlaceId($placeId: String!, $daysOfOpenHours: Int) {
    placeDetailByPlace(placeId: $placeId, daysOfOpenHours: $daysOfOpenHours) {
      ...Place
    }
  }
`);

/**
 * For callers that know a branch rather than a place; the branch id is sent together with its
 * place type.
 */
export const getPlaceByBranchAndPlaceTypeDocument = graphql(`
  query getPlaceByBranchAndPlaceType($branchId: String!, $placeTypeId: PlaceTypeId!) {
    placeDetailByBranchAndPlaceType(branchId: $branchId, placeTypeId: $placeTypeId) {
      ...Place
    }
  }
`);

/**
 * Every variable is optional. The aliases keep the versioned names placesV4 and storeTypeV3 out of
 * the result, so callers read places and storeType. The fields are listed one by one instead of
 * through the Place fragment; opening hours, for one, are not among them.
 */
export const getPlacesDocument = graphql(`
  query getPlaces(
    $storeType: StoreTypeV3
    $radius: Int
    $latitude: Float
    $longitude: Float
    $filter: PlaceFilter
  ) {
    places: placesV4(
      storeType: $storeType
      radius: $radius
      latitude: $latitude
      longitude: $longitude
      filter: $filter
    ) {
      placeId
      placeType {
        id
        longName
        placeTypeDescription
      }
      branchId
      sellingPartners
      commercialName
      distance
      storeType: storeTypeV3
      address {
        line1
        line2
      }
      geoCoordinates {
        latitude
        longitude
      }
      isActive
    }
  }
`);
