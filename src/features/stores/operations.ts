import { graphql } from '@/api/schema';

export const getDkmAemDataDocument = graphql(`
  query getDkmAemData {
    AEMData {
      actionBanners {
        image
        labelImage
        title
        subTitle
      }
      notifications {
        messageText
        messageType
        messageTitle
        uuid
        cta {
          externalizedUrl
          label
        }
      }
      thematicRecipes {
        imageUrl
        title
        recipeIds
      }
    }
  }
`);

export const getDKMThematicSwimlanesDocument = graphql(`
  query getDKMThematicSwimlanes($ensignCountryCode: EnsignCountryCode!, $placeId: String!) {
    AEMData {
      thematicProducts {
        assortmentTitle
        subTitle
        products(placeId: $placeId, ensignCountryCode: $ensignCountryCode) {
          ...ProductItem
        }
      }
    }
  }
`);

export const getProductsByCategoryDocument = graphql(`
  query getProductsByCategory(
    $ensignCountryCodes: [EnsignCountryCode!]!
    $placeId: String
    $categoryId: String!
    $limit: Int
    $page: Int
    $sortOption: SortOption
    $sortOrder: SortOrder
  ) {
    productsByCategory(
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
      categoryId: $categoryId
      limit: $limit
      page: $page
      sortOption: $sortOption
      sortOrder: $sortOrder
    ) {
      nodes {
        ...ProductItem
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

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

export const getPlaceByPlaceIdDocument = graphql(`
  query getPlaceByPlaceId($placeId: String!, $daysOfOpenHours: Int) {
    placeDetailByPlace(placeId: $placeId, daysOfOpenHours: $daysOfOpenHours) {
      ...Place
    }
  }
`);

export const getPlaceByBranchAndPlaceTypeDocument = graphql(`
  query getPlaceByBranchAndPlaceType($branchId: String!, $placeTypeId: PlaceTypeId!) {
    placeDetailByBranchAndPlaceType(branchId: $branchId, placeTypeId: $placeTypeId) {
      ...Place
    }
  }
`);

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
