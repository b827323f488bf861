/*
 * The GraphQL documents of the shops feature, for personal products, editorial content and
 * products by category. Product queries share the ProductItem fragment, so products have the same
 * fields wherever they are shown. The variables tell which queries depend on a store: a placeId
 * with an exclamation mark must be known before the request can be sent, one without may be left
 * out.
 */
import { graphql } from '@/api/schema';

/**
 * The store is mandatory here, unlike in the other three queries for generated products.
 */
export const getGeneratedActionsForYouProductsDocument = graphql(`
  query getGeneratedActionsForYouProducts(
    $placeId: String!
    $ensignCountryCode: EnsignCountryCode!
  ) {
    generatedActionsForYouProducts(placeId: $placeId, ensignCountryCode: $ensignCountryCode) {
      nodes {
        ...ProductItem
      }
    }
  }
`);

/**
 * Works without a store, since placeId is nullable; only the country code is required.
 */
export const getGeneratedLastReceiptProductsDocument = graphql(`
  query getGeneratedLastReceiptProducts($placeId: String, $ensignCountryCode: EnsignCountryCode!) {
    generatedLastReceiptProducts(ensignCountryCode: $ensignCountryCode, placeId: $placeId) {
      nodes {
        ...ProductItem
      }
    }
  }
`);

/**
 * Paged: limit and page go in, and pageInfo returns page, size and total, which lets a caller work
 * out whether more is left.
 */
export const getGeneratedMostBoughtProductsDocument = graphql(`
  query getGeneratedMostBoughtProducts(
    $placeId: String
    $ensignCountryCode: EnsignCountryCode!
    $limit: Int
    $page: Int
  ) {
    generatedMostBoughtProducts(
      ensignCountryCode: $ensignCountryCode
      placeId: $placeId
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
 * The operation says ShoppingList while the field it reads is generatedSmartShoppingProducts, so
 * the data is found under the field's name.
 */
export const getGeneratedSmartShoppingListProductsDocument = graphql(`
  query getGeneratedSmartShoppingListProducts(
    $placeId: String
    $ensignCountryCode: EnsignCountryCode!
  ) {
    generatedSmartShoppingProducts(ensignCountryCode: $ensignCountryCode, placeId: $placeId) {
      nodes {
        ...ProductItem
      }
    }
  }
`);

/**
 * Takes no variables, so neither store nor country is part of the request. The uuid and
 * messageType of a notification are what sorting and hiding closed ones rely on, and recipeIds is
 * what opens a recipe theme.
 */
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

/**
 * Store and country are arguments of the nested products field, not of the themes. Both are
 * required, so the whole query has to wait for a store even though the titles don't depend on it.
 */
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

/**
 * Takes a list of country codes where the other queries take one. The list and its entries may not
 * be null, but the type does allow an empty list. Sorting and paging are optional.
 */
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
