import { graphql } from '@/api/schema';

export const getPektoProductBoostDataDocument = graphql(`
  query getPektoProductBoostData {
    pektoProductBoostData {
      favoritesId
      top250Ids
    }
  }
`);

export const pektoProductSearchByBarcodeDocument = graphql(`
  query pektoProductSearchByBarcode(
    $catalogId: String!
    $barcode: String!
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductSearchByBarcode(
      catalogId: $catalogId
      barcode: $barcode
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      id
    }
  }
`);

export const pektoProductSearchSuggestionsDocument = graphql(`
  query pektoProductSearchSuggestions(
    $catalogId: String!
    $searchTerm: String!
    $serviceType: String
  ) {
    pektoProductSearchSuggestions(
      catalogId: $catalogId
      searchTerm: $searchTerm
      serviceType: $serviceType
    )
  }
`);

export const pektoBoostedProductSearchBySearchTermDocument = graphql(`
  query pektoBoostedProductSearchBySearchTerm(
    $catalogId: String!
    $searchTerm: String!
    $orderBy: PektoOrderBy
    $filterBy: [PektoFilterBy!]
    $filterByPromoType: [PektoFilterByPromoType!]
    $size: Int
    $page: Int
    $handoverDate: String
    $serviceType: String
    $favoritesId: [String]!
    $top250Id: [String]!
  ) {
    pektoBoostedProductSearchBySearchTerm(
      catalogId: $catalogId
      searchTerm: $searchTerm
      orderBy: $orderBy
      filterBy: $filterBy
      filterByPromoType: $filterByPromoType
      size: $size
      page: $page
      handoverDate: $handoverDate
      serviceType: $serviceType
      favoritesId: $favoritesId
      top250Id: $top250Id
    ) {
      autoCorrectedTo
      nodes {
        ...PektoBasicProduct
      }
      pageInfo {
        page
        size
        total
      }
      availableFilters {
        entry {
          count
          label
          value
        }
        name
        value
      }
    }
  }
`);

export const getProductCategoriesDocument = graphql(`
  query getProductCategories($ensignCountryCodes: [EnsignCountryCode!]!, $placeId: String) {
    categories(ensignCountryCodes: $ensignCountryCodes, placeId: $placeId) {
      name
      id
      categoryType
      isRoot
      children
      count
    }
  }
`);

export const getProductDetailByBarcodeDocument = graphql(`
  query getProductDetailByBarcode(
    $barcode: String!
    $placeId: String
    $ensignCountryCodes: [EnsignCountryCode!]!
  ) {
    productDetailByBarcode(
      barcode: $barcode
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
    ) {
      ...ProductItem
    }
  }
`);

export const productSearchSuggestionsDocument = graphql(`
  query productSearchSuggestions($searchTerm: String!, $ensignCountryCodes: [EnsignCountryCode!]!) {
    productSearchSuggestions(searchTerm: $searchTerm, ensignCountryCodes: $ensignCountryCodes)
  }
`);

export const searchProductsDocument = graphql(`
  query searchProducts(
    $ensignCountryCodes: [EnsignCountryCode!]!
    $placeId: String
    $searchTerm: String!
    $sortOption: SortOption
    $sortOrder: SortOrder
    $limit: Int
    $page: Int
    $includePreferenceFilter: Boolean
    $filter: ProductSearchFilter
    $inActions: Boolean
  ) {
    productSearch(
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
      searchTerm: $searchTerm
      sortOption: $sortOption
      sortOrder: $sortOrder
      filter: $filter
      limit: $limit
      page: $page
      includePreferenceFilter: $includePreferenceFilter
      inActions: $inActions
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

export const searchRiloProductsDocument = graphql(`
  query searchRiloProducts(
    $ensignCountryCodes: [EnsignCountryCode!]!
    $placeId: String
    $searchTerm: String!
    $sortOption: SortOption
    $sortOrder: SortOrder
    $limit: Int
    $page: Int
    $includePreferenceFilter: Boolean
    $filter: ProductSearchFilter
    $inActions: Boolean
  ) {
    productSearch(
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
      searchTerm: $searchTerm
      sortOption: $sortOption
      sortOrder: $sortOrder
      filter: $filter
      limit: $limit
      page: $page
      includePreferenceFilter: $includePreferenceFilter
      inActions: $inActions
    ) {
      nodes {
        longName
        isAvailable
        topCategoryId
        walkRouteSequenceNumber
        technicalArticleNumber
        commercialArticleNumber
        isPreferred
        brand
        description
        orderUnit
        channelAvailabilityV2
        ecoScoreLabel
        nutriScoreLabel
        image {
          thumbnail
        }
        price {
          isRedPrice
          measurementUnit
          measurementUnitPrice
          measurementUnitQuantityPrice
          quantityPrice
          quantityPriceQuantity
          referencePrice
          recommendedQuantity
          unit
          unitPrice
        }
        price2 {
          price
          limitUnit
          minLimit
          minLimitInKilos
          minLimitInUnits
          defaultListUnit
          measurementPrice
          measurementUnit
        }
        promotions(placeId: $placeId) {
          ...ProductPromotion
        }
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

export const searchProductsFacetsDocument = graphql(`
  query searchProductsFacets(
    $ensignCountryCodes: [EnsignCountryCode!]!
    $placeId: String
    $searchTerm: String!
    $includePreferenceFilter: Boolean
    $inActions: Boolean
    $filter: ProductSearchFilter
    $limit: Int
    $page: Int
  ) {
    productSearch(
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
      searchTerm: $searchTerm
      filter: $filter
      includePreferenceFilter: $includePreferenceFilter
      inActions: $inActions
      limit: $limit
      page: $page
    ) {
      facets {
        allergens {
          name
          count
          type
          value
        }
        brands {
          name
          count
          type
          value
        }
        categories {
          name
          count
          type
          value
        }
        ecoScore {
          name
          count
          type
          value
        }
        isBio {
          name
          count
          type
          value
        }
        lifestyles {
          name
          count
          type
          value
        }
        nutriScore {
          name
          count
          type
          value
        }
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);
