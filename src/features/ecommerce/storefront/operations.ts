/*
 * Declares the GraphQL queries with which the storefront reads categories, products, promotions,
 * cost actions and editorial content. Product lists select the PektoBasicProduct fragment, so
 * their items have one shape whichever query they came from. Where a query takes size and page,
 * the caller asks for one page at a time and can compare what it has with the total in pageInfo.
 * The result sits under the name of the root field, which is not in every case the name of the
 * operation.
 */
import { graphql } from '@/api/schema';

/**
 * The tree comes as a flat list: parentIdsV2 and subCategoriesIds link the categories by id, and a
 * caller that needs levels has to join them itself. parentCategoryId may be left out, catalogId
 * may not.
 */
export const pektoCategoriesFlatDocument = graphql(`
  query pektoCategoriesFlat($catalogId: String!, $parentCategoryId: String) {
    pektoCategoriesFlat(catalogId: $catalogId, parentCategoryId: $parentCategoryId) {
      categoryName
      id
      parentIdsV2
      subCategoriesIds
    }
  }
`);

/**
 * The caller has to know beforehand whether the category is an intermediate one, as that flag is
 * required. Sorting, filters, paging and handover are optional. Besides the products,
 * availableFilters returns the filter values with a count for each entry, so the filter choices
 * arrive in the same answer as the list.
 */
export const pektoProductsByCategoryIdDocument = graphql(`
  query pektoProductsByCategoryId(
    $catalogId: String!
    $categoryId: String!
    $isIntermediateCategory: Boolean!
    $orderBy: PektoOrderBy
    $filterBy: [PektoFilterBy!]
    $filterByPromoType: [PektoFilterByPromoType!]
    $size: Int
    $page: Int
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductsByCategoryId(
      catalogId: $catalogId
      categoryId: $categoryId
      isIntermediateCategory: $isIntermediateCategory
      orderBy: $orderBy
      filterBy: $filterBy
      filterByPromoType: $filterByPromoType
      size: $size
      page: $page
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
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

/**
 * Takes no catalogId, unlike the query by category; size and page are its sole variables.
 */
export const pektoFrequentlyPurchasedProductsDocument = graphql(`
  query pektoFrequentlyPurchasedProducts($size: Int, $page: Int) {
    pektoFrequentlyPurchasedProducts(size: $size, page: $page) {
      nodes {
        ...PektoBasicProduct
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
 * Looks up given articles, so there is no page to ask for: the query has no size or page variable,
 * and pageInfo leaves out the page. Both lists are required and may not contain null.
 */
export const pektoProductsByCommercialArticleNumbersDocument = graphql(`
  query pektoProductsByCommercialArticleNumbers(
    $catalogId: String!
    $commercialArticleNumbers: [String!]!
    $ensignCountryCodes: [EnsignCountryCode!]!
  ) {
    pektoProductsByCommercialArticleNumbers(
      catalogId: $catalogId
      commercialArticleNumbers: $commercialArticleNumbers
      ensignCountryCodes: $ensignCountryCodes
    ) {
      nodes {
        ...PektoBasicProduct
      }
      pageInfo {
        total
        size
      }
    }
  }
`);

/**
 * A product search with the term fixed to "*" and the promotion type to Yelto. The answer is
 * therefore under pektoProductSearchBySearchTerm, not under the operation's name. The free
 * products and all promotions queries below have the same variables and fragment and differ in the
 * promotion type, so a new variable usually belongs in all three.
 */
export const pektoActionsForYouDocument = graphql(`
  query pektoActionsForYou(
    $catalogId: String!
    $orderBy: PektoOrderBy
    $size: Int
    $page: Int
    $filterBy: [PektoFilterBy!]
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductSearchBySearchTerm(
      catalogId: $catalogId
      searchTerm: "*"
      orderBy: $orderBy
      filterBy: $filterBy
      filterByPromoType: Yelto
      size: $size
      page: $page
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      ...PektoPromotionsForYou
    }
  }
`);

/**
 * The single value FreeProduct stands where a list is accepted; GraphQL reads it as a list of one,
 * just like the bracketed form in the next query.
 */
export const pektoFreeProductsForYouDocument = graphql(`
  query pektoFreeProductsForYou(
    $catalogId: String!
    $orderBy: PektoOrderBy
    $size: Int
    $page: Int
    $filterBy: [PektoFilterBy!]
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductSearchBySearchTerm(
      catalogId: $catalogId
      searchTerm: "*"
      orderBy: $orderBy
      filterBy: $filterBy
      filterByPromoType: FreeProduct
      size: $size
      page: $page
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      ...PektoPromotionsForYou
    }
  }
`);

export const pektoAllPromotionsForYouDocument = graphql(`
  query pektoAllPromotionsForYou(
    $catalogId: String!
    $orderBy: PektoOrderBy
    $size: Int
    $page: Int
    $filterBy: [PektoFilterBy!]
    $handoverDate: String
    $serviceType: String
  ) {
    pektoProductSearchBySearchTerm(
      catalogId: $catalogId
      searchTerm: "*"
      orderBy: $orderBy
      filterBy: $filterBy
      filterByPromoType: [All]
      size: $size
      page: $page
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      ...PektoPromotionsForYou
    }
  }
`);

/**
 * limit and page belong to the nested products field, so a next page brings more products while
 * the promotion's dates and steps are simply read again. productIds stands outside that field and
 * is not cut by limit. Note that the page size goes in as limit but comes back as size.
 */
export const pektoPromotionByIdDocument = graphql(`
  query pektoPromotionById(
    $promotionId: String!
    $version: String!
    $catalogId: String!
    $shopName: PektoShopName!
    $limit: Int
    $page: Int
    $handoverDate: String
    $serviceType: String
  ) {
    pektoPromotionById(
      promotionId: $promotionId
      version: $version
      catalogId: $catalogId
      shopName: $shopName
      handoverDate: $handoverDate
      serviceType: $serviceType
    ) {
      productIds
      startDate
      endDate
      steps {
        ...PektoStepPromo
      }
      products(limit: $limit, page: $page) {
        nodes {
          ...PektoBasicProduct
        }
        pageInfo {
          page
          size
          total
        }
      }
    }
  }
`);

/**
 * This and the next two queries return the same PektoCostAction fragment for a catalog, each under
 * its own root field, so their results can be handled alike once that field is read.
 */
export const pektoServiceCostActionsDocument = graphql(`
  query pektoServiceCostActions($catalogId: String!) {
    pektoServiceCostActions(catalogId: $catalogId) {
      ...PektoCostAction
    }
  }
`);

export const pektoYeltoServiceCostActionsDocument = graphql(`
  query pektoYeltoServiceCostActions($catalogId: String!) {
    pektoYeltoServiceCostActions(catalogId: $catalogId) {
      ...PektoCostAction
    }
  }
`);

export const pektoHomeDeliveryCostActionsDocument = graphql(`
  query pektoHomeDeliveryCostActions($catalogId: String!) {
    pektoHomeDeliveryCostActions(catalogId: $catalogId) {
      ...PektoCostAction
    }
  }
`);

/**
 * Chosen by shop name, not by catalog.
 */
export const pektoHomeScreenBannersYeltoDocument = graphql(`
  query pektoHomeScreenBannersYelto($shopName: PektoShopName!) {
    pektoHomeScreenBannersYelto(shopName: $shopName) {
      shopName
      id
      image
      title
      subtitle
      link
      startDate
      endDate
    }
  }
`);

export const pektoStoriesDocument = graphql(`
  query pektoStories {
    pektoStories {
      id
      logo
      name
      items {
        id
        image
        link
        title
        cta
      }
    }
  }
`);

/**
 * Gives the ids of the recipes, not the recipes; showing them takes a further lookup.
 */
export const pektoThematicRecipesDocument = graphql(`
  query pektoThematicRecipes($shopName: PektoShopName!) {
    pektoThematicRecipes(shopName: $shopName) {
      imageUrl
      title
      recipeIds
    }
  }
`);

/**
 * Has the same variables and selection as pektoFrequentlyPurchasedProducts; a change to the paging
 * of one probably concerns the other.
 */
export const pektoLastOrderProductsDocument = graphql(`
  query pektoLastOrderProducts($size: Int, $page: Int) {
    pektoLastOrderProducts(size: $size, page: $page) {
      nodes {
        ...PektoBasicProduct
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
 * The products of each list come without pageInfo, and the field takes no paging arguments. The
 * length of nodes is thus the one count there is.
 */
export const pektoMarketingListsDocument = graphql(`
  query pektoMarketingLists {
    pektoMarketingLists {
      listName
      listType
      products {
        nodes {
          ...PektoBasicProduct
        }
      }
    }
  }
`);
