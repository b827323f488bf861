import { graphql } from '@/api/schema';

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

export const getGeneratedLastReceiptProductsDocument = graphql(`
  query getGeneratedLastReceiptProducts($placeId: String, $ensignCountryCode: EnsignCountryCode!) {
    generatedLastReceiptProducts(ensignCountryCode: $ensignCountryCode, placeId: $placeId) {
      nodes {
        ...ProductItem
      }
    }
  }
`);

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
