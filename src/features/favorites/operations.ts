/*
 * Declares the GraphQL queries and mutations with which favourites and their collections are read
 * and changed. Products are identified by `technicalArticleNumber` in the queries and mutations
 * alike, so an id that was read can be sent back as it is. The queries for products take an
 * optional `collectionId`, which narrows them to one collection. A field has to be selected here
 * before code that uses the result can read it.
 */
import { graphql } from '@/api/schema';

/**
 * Every variable is optional, so the query can also run with none of them. `pageInfo` comes along
 * because the nodes of one page can't tell how many favourites there are in all.
 */
export const getFavoritesDocument = graphql(`
  query getFavorites(
    $limit: Int
    $collectionId: String
    $page: Int
    $sortOption: FavoriteSortOption
    $sortOrder: SortOrder
  ) {
    pagedFavoriteProducts(
      limit: $limit
      collectionId: $collectionId
      page: $page
      sortOption: $sortOption
      sortOrder: $sortOrder
    ) {
      nodes {
        content
        commercialArticleNumber
        technicalArticleNumber
        ecoScoreLabel
        ecoScoreUrl
        ecoScoreL1Attributes {
          title
          value
          subTitle
          minValue
          maxValue
        }
        ecoScoreL2Attributes {
          title
          value
          minValue
          maxValue
        }
        nutriScoreLabel
        nutriScoreUrl
        channelAvailabilityV2
        image {
          thumbnail
        }
        isAvailable
        isPreferred
        orderUnit
        longName
        name
        brand
        nutriScoreLabel
        ecoScoreLabel
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

/**
 * Asks for nothing but the article numbers, which is enough to tell whether a given product is a
 * favourite. It takes no limit and no page.
 */
export const getFavoriteIdsDocument = graphql(`
  query getFavoriteIds {
    favoriteProductIds {
      nodes {
        technicalArticleNumber
      }
    }
  }
`);

/**
 * Selects what a preview of a collection draws: names, counts and thumbnails. `itemCount` is asked
 * for separately because `products` is limited, so with eight products and a limit of six the
 * length of the nodes would say six.
 */
export const getFavoriteCollectionsWithProductsDocument = graphql(`
  query getFavoriteCollectionsWithProducts($limit: Int, $placeId: String) {
    favoriteCollections(limit: $limit, placeId: $placeId) {
      nodes {
        collectionId
        name
        itemCount
        products(limit: $limit) {
          nodes {
            technicalArticleNumber
            channelAvailabilityV2
            image {
              thumbnail
            }
            longName
          }
        }
      }
    }
  }
`);

/**
 * Gives plain article numbers in place of product objects, which suits the question of which
 * collections a product is in. No images or names of products are loaded for it.
 */
export const getFavoriteCollectionsWithTechnicalArticleNumbersDocument = graphql(`
  query getFavoriteCollectionsWithTechnicalArticleNumbers {
    favoriteCollections {
      nodes {
        collectionId
        name
        itemCount
        technicalArticleNumbers
      }
    }
  }
`);

/**
 * `placeId` and `ensignCountryCode` are required, so this can't be sent before a store is known.
 * The fields of each product come from the ProductItem fragment, and a change to that fragment
 * changes this result too.
 */
export const getDKMFavoriteProductsDocument = graphql(`
  query getDKMFavoriteProducts(
    $placeId: String!
    $ensignCountryCode: EnsignCountryCode!
    $sortOption: FavoriteSortOption
    $sortOrder: SortOrder
    $collectionId: String
    $limit: Int
    $page: Int
  ) {
    dkmPaginatedFavoriteProducts(
      placeId: $placeId
      ensignCountryCode: $ensignCountryCode
      sortOption: $sortOption
      sortOrder: $sortOrder
      collectionId: $collectionId
      limit: $limit
      page: $page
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

/**
 * Takes the same variables as the DKM query but spells out the product fields. `topCategoryId` and
 * `walkRouteSequenceNumber` are what the grouping under category headers works with; both are
 * optional there, so without `topCategoryId` every product would quietly end up under the unsorted
 * title. `placeId` is used twice, for the list and for the promotions of each product.
 */
export const getRiloFavoriteProductsDocument = graphql(`
  query getRiloFavoriteProducts(
    $placeId: String!
    $ensignCountryCode: EnsignCountryCode!
    $sortOption: FavoriteSortOption
    $sortOrder: SortOrder
    $collectionId: String
    $limit: Int
    $page: Int
  ) {
    riloPaginatedFavoriteProducts(
      placeId: $placeId
      ensignCountryCode: $ensignCountryCode
      sortOption: $sortOption
      sortOrder: $sortOrder
      collectionId: $collectionId
      limit: $limit
      page: $page
    ) {
      nodes {
        topCategoryId
        walkRouteSequenceNumber
        longName
        technicalArticleNumber
        commercialArticleNumber
        isPreferred
        brand
        description
        orderUnit
        channelAvailabilityV2
        ecoScoreLabel
        nutriScoreLabel
        isAvailable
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

/**
 * Works with catalogues instead of a store, and either id may be left out. There is no page or
 * order to ask for, and `pageInfo` accordingly has no `page`: one request brings what the list
 * shows.
 */
export const getPektoFavoriteProductsDocument = graphql(`
  query getPektoFavoriteProducts(
    $dkmCatalogId: String
    $terraviCatalogId: String
    $collectionId: String
    $limit: Int
  ) {
    pektoFavoriteProducts(
      dkmCatalogId: $dkmCatalogId
      terraviCatalogId: $terraviCatalogId
      collectionId: $collectionId
      limit: $limit
    ) {
      nodes {
        ...PektoBasicProduct
        catalogId
      }
      pageInfo {
        total
        size
      }
    }
  }
`);

/**
 * The article number is selected because GraphQL requires at least one field of a returned object.
 */
export const markFavoriteProductDocument = graphql(`
  mutation markFavoriteProduct($technicalArticleNumber: String!) {
    markProductAsFavorite(technicalArticleNumber: $technicalArticleNumber) {
      technicalArticleNumber
    }
  }
`);

/**
 * Mirrors the mutation that marks a product, with the same variable and the same selection.
 */
export const unmarkFavoriteProductDocument = graphql(`
  mutation unmarkFavoriteProduct($technicalArticleNumber: String!) {
    unmarkProductAsFavorite(technicalArticleNumber: $technicalArticleNumber) {
      technicalArticleNumber
    }
  }
`);

/**
 * Only the name is sent, so the id for later calls has to be taken from this answer.
 */
export const createFavoriteCollectionDocument = graphql(`
  mutation createFavoriteCollection($name: String!) {
    createFavoriteCollection(name: $name) {
      collectionId
      name
    }
  }
`);

/**
 * The answer carries the new name but not the id, so the caller has to remember which collection
 * it renamed.
 */
export const renameFavoriteCollectionDocument = graphql(`
  mutation renameFavoriteCollection($collectionId: String!, $newName: String!) {
    renameFavoriteCollection(collectionId: $collectionId, newName: $newName) {
      newName
    }
  }
`);

/**
 * Both ids are required, and the answer names only the product, not the collection that it went
 * into.
 */
export const addProductToFavoriteCollectionDocument = graphql(`
  mutation addProductToFavoriteCollection(
    $collectionId: String!
    $technicalArticleNumber: String!
  ) {
    addProductToFavoriteCollection(
      collectionId: $collectionId
      technicalArticleNumber: $technicalArticleNumber
    ) {
      technicalArticleNumber
    }
  }
`);

/**
 * Takes the same pair of ids as adding does, so one set of variables serves to add a product and
 * to take it out again.
 */
export const deleteProductFromFavoriteCollectionDocument = graphql(`
  mutation deleteProductFromFavoriteCollection(
    $collectionId: String!
    $technicalArticleNumber: String!
  ) {
    deleteProductFromFavoriteCollection(
      collectionId: $collectionId
      technicalArticleNumber: $technicalArticleNumber
    ) {
      technicalArticleNumber
    }
  }
`);

/**
 * The operation name says "Favorites" and the field "Favorite": the first can be chosen freely,
 * the second has to match the schema.
 */
export const deleteFavoritesCollectionDocument = graphql(`
  mutation deleteFavoritesCollection($collectionId: String!) {
    deleteFavoriteCollection(collectionId: $collectionId) {
      collectionId
    }
  }
`);

/**
 * Variables and selection equal those of the deletion, so the answers look alike and only the
 * document tells the two apart.
 */
export const clearFavoritesCollectionDocument = graphql(`
  mutation clearFavoritesCollection($collectionId: String!) {
    clearFavoriteCollection(collectionId: $collectionId) {
      collectionId
    }
  }
`);
