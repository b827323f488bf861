/*
 * Holds the GraphQL queries for products and promotions as documents that hooks send with their
 * variables. The promotion queries ask for largely the same fields, so a field that every
 * promotion view needs has to be added to several of them. ProductItem and PektoProductDetails are
 * fragments defined outside these strings, and a change to one reaches each query that spreads it.
 * Result types such as GetDkmAggregatedPromotionQuery are named after the queries, so renaming a
 * query touches their imports as well.
 */
import { graphql } from '@/api/schema';

/**
 * Takes no variables, so the request says nothing about the customer's store. The banners carry
 * product ids without names or prices, which have to come from another query.
 */
export const getDkmPromotionsFolderBannersDocument = graphql(`
  query getDkmPromotionsFolderBanners {
    AEMData {
      folderBanners {
        title
        validPeriod {
          startDate
          endDate
        }
        image
        heroImage
        productIds
        intro
        disclaimer
      }
    }
  }
`);

/**
 * The page number applies to the products alone: the promotion's own fields come back with each
 * page, and useDKMAggregatedPromotion takes them from the first. The alias gives benefitsV2 the
 * name benefits, which getPromotionSteps reads; without it the tiers would be missing there.
 */
export const getDKMAggregatedPromotionDocument = graphql(`
  query getDKMAggregatedPromotion(
    $placeId: String
    $promotionId: String!
    $ensignCountryCode: EnsignCountryCode!
    $page: Int
  ) {
    aggregatedPromotion(placeId: $placeId, promotionId: $promotionId) {
      benefits: benefitsV2 {
        benefitPercentage
        benefitAmount
        defaultListUnit
        minLimit
        minLimitInKilos
        minLimitInUnits
        maxLimit
        limitUnit
        sequence
      }
      products(ensignCountryCode: $ensignCountryCode, placeId: $placeId, page: $page) {
        pageInfo {
          page
          size
          total
        }
        nodes {
          ...ProductItem
        }
      }
      activeStartDate
      activeEndDate
      linkedTechnicalArticleNumbers
      hasMultipleProducts
      isPersonalized
      maxTimes
      promotionId
      promotionKind
      promotionType
      publicationEndDate
      publicationStartDate
    }
  }
`);

/**
 * Lists promotions without their products: a picture and a name come from highestSalesRankProduct,
 * and the linked article numbers tell which products take part. The facets arrive with the same
 * request, so the choices for filtering need no second one.
 */
export const getDkmAggregatedPromotionsDocument = graphql(`
  query getDkmAggregatedPromotions(
    $placeId: String
    $page: Int
    $filter: AggregatedPromotionsFilter
    $sort: AggregatedPromotionsSort
  ) {
    aggregatedPromotions(placeId: $placeId, page: $page, filter: $filter, sort: $sort) {
      pageInfo {
        page
        size
        total
      }
      nodes {
        activeStartDate
        activeEndDate
        promotionId
        benefits: benefitsV2 {
          benefitPercentage
          benefitAmount
          defaultListUnit
          minLimit
          minLimitInKilos
          minLimitInUnits
          maxLimit
          limitUnit
          sequence
        }
        highestSalesRankProduct {
          imageUrl
          name
        }
        linkedTechnicalArticleNumbers
        hasMultipleProducts
        isPersonalized
        maxTimes
        promotionId
        promotionKind
        promotionType
        publicationEndDate
        publicationStartDate
      }
      facets {
        brands {
          count
          name
          value
        }
        categories {
          count
          name
          value
        }
      }
    }
  }
`);

/**
 * The nodes mix products and promotions, and each kind asks for its own fields. isPromotion and
 * isProduct tell them apart by the presence of promotionId or technicalArticleNumber, so neither
 * field may be asked for on the other kind. The Node type in aggregatedPromotion.ts is derived
 * from this query as well.
 */
export const getDkmAggregatedPromotionsAndProductsDocument = graphql(`
  query getDkmAggregatedPromotionsAndProducts(
    $placeId: String
    $page: Int
    $filter: AggregatedPromotionsFilter
    $sort: AggregatedPromotionsSort
    $ensignCountryCode: EnsignCountryCode
  ) {
    aggregatedPromotionsAndProducts(
      placeId: $placeId
      page: $page
      filter: $filter
      sort: $sort
      ensignCountryCode: $ensignCountryCode
    ) {
      pageInfo {
        page
        size
        total
      }
      nodes {
        ... on Product {
          ...ProductItem
        }
        ... on AggregatedPromotion {
          activeStartDate
          activeEndDate
          promotionId
          benefits: benefitsV2 {
            benefitPercentage
            benefitAmount
            defaultListUnit
            minLimit
            minLimitInKilos
            minLimitInUnits
            maxLimit
            limitUnit
            sequence
          }
          highestSalesRankProduct {
            imageUrl
            name
          }
          linkedTechnicalArticleNumbers
          hasMultipleProducts
          isPersonalized
          maxTimes
          promotionId
          promotionKind
          promotionType
          publicationEndDate
          publicationStartDate
        }
      }
      facets {
        brands {
          count
          name
          value
        }
        categories {
          count
          name
          value
        }
      }
    }
  }
`);

/**
 * Products and promotions share one list of ids here. The answer is the list itself, without
 * nodes, page info or facets, so there is nothing to page through.
 */
export const getAggregatedPromotionsAndProductsByIdsDocument = graphql(`
  query getAggregatedPromotionsAndProductsByIds(
    $placeId: String
    $ids: [String!]!
    $ensignCountryCode: EnsignCountryCode!
    $includeUnavailableProducts: Boolean
  ) {
    aggregatedPromotionsAndProductsByIdsV2(
      placeId: $placeId
      ids: $ids
      ensignCountryCode: $ensignCountryCode
      includeUnavailableProducts: $includeUnavailableProducts
    ) {
      ...ProductItem
      ... on AggregatedPromotion {
        activeStartDate
        activeEndDate
        promotionId
        benefits: benefitsV2 {
          benefitPercentage
          benefitAmount
          defaultListUnit
          minLimit
          minLimitInKilos
          minLimitInUnits
          maxLimit
          limitUnit
          sequence
        }
        highestSalesRankProduct {
          imageUrl
          name
        }
        linkedTechnicalArticleNumbers
        hasMultipleProducts
        isPersonalized
        maxTimes
        promotionId
        promotionKind
        promotionType
        publicationEndDate
        publicationStartDate
      }
    }
  }
`);

/**
 * Asks for the facets alone and takes no filter, so the options cover all promotions of the place,
 * whatever the customer has already chosen.
 */
export const getDkmAggregatedPromotionsFilterOptionsDocument = graphql(`
  query getDkmAggregatedPromotionsFilterOptions($placeId: String) {
    aggregatedPromotions(placeId: $placeId) {
      facets {
        brands {
          count
          name
          value
        }
        categories {
          count
          name
          value
        }
      }
    }
  }
`);

/**
 * Unlike the query for the options, this one passes the filter on. It returns the facets and the
 * total for that choice without loading any promotions.
 */
export const getDkmAggregatedPromotionsFiltersDocument = graphql(`
  query getDkmAggregatedPromotionsFilters($placeId: String, $filter: AggregatedPromotionsFilter) {
    aggregatedPromotions(placeId: $placeId, filter: $filter) {
      pageInfo {
        total
      }
      facets {
        brands {
          count
          name
          value
        }
        categories {
          count
          name
          value
        }
      }
    }
  }
`);

/**
 * Adds catalogId to the shared fragment, which the query by technical id doesn't do. Code that
 * handles both answers can't count on finding it there through this selection.
 */
export const pektoProductDetailByIdDocument = graphql(`
  query pektoProductDetailById(
    $catalogId: String!
    $productId: String!
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductDetailById(
      catalogId: $catalogId
      productId: $productId
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      ...PektoProductDetails
      catalogId
    }
  }
`);

/**
 * Finds a product by its technical id instead of its product id. The answer sits under another
 * field name than in the query by product id, so the two results can't be read in the same way.
 */
export const pektoProductDetailByTechnicalIdDocument = graphql(`
  query pektoProductDetailByTechnicalId(
    $catalogId: String!
    $technicalId: String!
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductDetailByTechnicalId(
      catalogId: $catalogId
      technicalId: $technicalId
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      ...PektoProductDetails
    }
  }
`);

/**
 * Takes a list of country codes, where the promotion queries with a country take a single one. The
 * place may be left out; the article number may not.
 */
export const getProductDetailDocument = graphql(`
  query getProductDetail(
    $technicalArticleNumber: String!
    $ensignCountryCodes: [EnsignCountryCode!]!
    $placeId: String
  ) {
    productDetail(
      technicalArticleNumber: $technicalArticleNumber
      ensignCountryCodes: $ensignCountryCodes
      placeId: $placeId
    ) {
      ...ProductItem
    }
  }
`);
