/*
 * Holds the GraphQL documents with which the basket, its context and its changes are asked of the
 * server. The two reading hooks pass theirs to the query cache, and the types of the answers come
 * from the same schema module. Documents that return basket lines share the `PektoBasketItem`
 * fragment, the type on which the domain functions work. The changes differ in how much they
 * answer: some return a whole basket, others a few fields, and then the rest has to come from
 * another query.
 */
import { graphql } from '@/api/schema';

/**
 * It takes no variables, so one cache key is enough for it. A field added to the lines belongs in
 * the fragment, which also reaches the two promotion code changes below.
 */
export const getPektoBasketDocument = graphql(`
  query getPektoBasket {
    pektoBasket {
      orderId
      totalPrice
      totalPriceWithoutDiscounts
      totalDiscount
      deliveryCost
      deliveryCostDiscount
      serviceCost
      serviceCostDiscount
      hasItemWithMissedPromotion
      hasItemWithMissedPrice2
      isCalculationEngineDown
      deliveryCarrierType
      warnings {
        message
        code
      }
      promotionCode {
        code
        isValid
        type
        discount
      }
      items {
        ...PektoBasketItem
      }
    }
  }
`);

/**
 * Though `removedItems` sounds like a change, this is sent as a query, and it needs the `orderId`
 * that the basket query returns.
 */
export const pektoValidateBasketDocument = graphql(`
  query pektoValidateBasket($orderId: String!) {
    pektoValidateBasket(orderId: $orderId) {
      valid
      removedItems
    }
  }
`);

/**
 * Outside the inline fragment stand the fields that every kind of context has. The others exist
 * only on an initialised one, so code must narrow the type before it reads `catalogId` or the
 * handover. `basketItemsCount` gives the size of the basket without loading its lines, and
 * `addressLines` is what `formatHomeDeliveryAddress` reads by place.
 */
export const getBasketContextDocument = graphql(`
  query getBasketContext {
    pektoBasketContext {
      __typename
      shopName
      previouslyBoughtProducts
      ... on InitialisedPektoBasketContext {
        catalogId
        dkmCatalogId
        terraviCatalogId
        shopsInBasket
        availableShops
        isAmendingOrder
        amendableUntil
        orderableUntil
        amendableOrderIds
        basketItemsCount
        basketItemsProductImages
        memberSegments
        minimumOrderValue
        handoverPoint {
          id
          name
          timeSlotDate
          timeSlotStart
          timeSlotEnd
          serviceType
        }
        deliveryAddress {
          zipCode
          city
          addressLines
        }
      }
    }
  }
`);

/**
 * Both lists have the same shape, so one mapping can serve what is available and what isn't. Each
 * entry keeps its `listItem` beside the product, which ties the result back to the shopping list
 * it came from.
 */
export const listToPektoListDocument = graphql(`
  query listToPektoList($id: String!, $catalogId: String!, $serviceType: String) {
    listToPektoList(id: $id, catalogId: $catalogId, serviceType: $serviceType) {
      pektoProducts {
        quantity
        orderUnit
        pektoProduct {
          ...PektoBasicProduct
        }
        listItem {
          ...ShoppingListItemWithoutProductData
        }
      }
      unavailableProducts {
        quantity
        orderUnit
        pektoProduct {
          ...PektoBasicProduct
        }
        listItem {
          ...ShoppingListItemWithoutProductData
        }
      }
    }
  }
`);

/**
 * The products of an order are asked for within a catalogue that the caller names. `quantity` and
 * `orderUnit` stand beside the product, because they belong to the order and not to the article.
 */
export const pektoOrderProductsDocument = graphql(`
  query pektoOrderProducts($orderId: String!, $catalogId: String!) {
    pektoOrderProducts(orderId: $orderId, catalogId: $catalogId) {
      products {
        product {
          ...PektoBasicProduct
          topCategoryName
        }
        quantity
        orderUnit
      }
    }
  }
`);

/**
 * The answer tells the page size, the total and the filters there are, but the query itself
 * accepts neither a page nor a filter. `$serviceType` may be left out; the catalogue and the
 * product may not.
 */
export const pektoProductAlternativesDocument = graphql(`
  query pektoProductAlternatives($catalogId: String!, $productId: String!, $serviceType: String) {
    pektoProductAlternatives(
      catalogId: $catalogId
      productId: $productId
      serviceType: $serviceType
    ) {
      nodes {
        ...PektoBasicProduct
      }
      pageInfo {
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
 * `$quantity` is a `Float` because weight is ordered in fractions, such as 0.5. The answer brings
 * the `orderItemId` that later changes to the line need, but no prices: those must come from the
 * basket. An exceeded limit can be reported in `orderLimit` of a successful answer, so the absence
 * of an error doesn't mean that it fits.
 */
export const pektoAddProductToBasketDocument = graphql(`
  mutation pektoAddProductToBasket(
    $catalogId: String!
    $productId: String!
    $orderUnit: OrderUnit!
    $quantity: Float!
  ) {
    pektoAddProductToBasket(
      catalogId: $catalogId
      productId: $productId
      orderUnit: $orderUnit
      quantity: $quantity
    ) {
      productId
      orderItemId
      quantity
      conversionFactor
      comment
      orderLimit {
        hasExceeded
        warnings {
          code
          message
        }
      }
    }
  }
`);

/**
 * Some products can fail while others are added: success of the request alone doesn't tell, so
 * `productsNotProcessed` has to be read as well.
 */
export const pektoAddProductsToBasketDocument = graphql(`
  mutation pektoAddProductsToBasket(
    $catalogId: String!
    $products: [PektoAddProductsToBasketProduct!]!
  ) {
    pektoAddProductsToBasket(catalogId: $catalogId, products: $products) {
      products {
        productId
        orderItemId
      }
      productsNotProcessed {
        productId
      }
    }
  }
`);

/**
 * The answer is one of two types, told apart by `__typename`. Without price changes its items hold
 * only ids; with them they bring new prices and amounts. When such an item is laid over an old
 * line with `mapUpdatedBasketItemToBasketItem`, a missing `totalPrice` is estimated, and fields
 * that aren't asked for here, such as `missedPromotions`, keep their old value. The argument
 * `shouldCheckPrinceIncrease` is spelled as the schema has it, so correcting it here alone would
 * break the request.
 */
export const pektoUpdateProductFromBasketDocument = graphql(`
  mutation pektoUpdateProductFromBasket(
    $catalogId: String!
    $calculateBasket: Boolean!
    $orderId: String!
    $orderItemId: String!
    $orderUnit: OrderUnit!
    $productId: String!
    $quantity: Float!
    $shouldCheckPrinceIncrease: Boolean!
    $isProductAvailable: Boolean
  ) {
    pektoUpdateProductFromBasket(
      catalogId: $catalogId
      calculateBasket: $calculateBasket
      orderId: $orderId
      orderItemId: $orderItemId
      orderUnit: $orderUnit
      productId: $productId
      quantity: $quantity
      shouldCheckPrinceIncrease: $shouldCheckPrinceIncrease
      isProductAvailable: $isProductAvailable
    ) {
      orderId
      orderLimit {
        hasExceeded
        technicalArticleNumbers
        warnings {
          code
          message
        }
      }
      promotionCode {
        code
        isValid
        type
        discount
      }
      __typename
      ... on PektoUpdatedBasketWithoutPriceChanges {
        items {
          orderItemId
          productId
        }
      }
      ... on PektoUpdatedBasketWithPriceChanges {
        totalPrice
        totalDiscount
        totalPriceWithoutDiscounts
        deliveryCost
        deliveryCostDiscount
        serviceCost
        serviceCostDiscount
        items {
          orderItemId
          productId
          totalPrice
          basePrice
          articlePriceUnit
          quantity
          conversionFactor
          orderUnit
          appliedPromotions {
            promotionId
            promotionType
            amountDiscount
            percentageDiscount
          }
          appliedPromotionsTotalDiscount
          missedPrice2 {
            discountPrice
            minQuantity
            orderItemUnit
            strapLine
            unit
          }
        }
      }
    }
  }
`);

/**
 * It names no order, and `orderItemsNotDeleted` tells what stayed behind, so the basket may not be
 * empty afterwards.
 */
export const pektoEmptyBasketDocument = graphql(`
  mutation pektoEmptyBasket {
    pektoEmptyBasket {
      totalPrice
      totalPriceWithoutDiscounts
      totalDiscount
      orderItemsNotDeleted
    }
  }
`);

/**
 * Unlike the one above it needs the `orderId`, and its answer has totals only, without a list of
 * what wasn't deleted.
 */
export const pektoEmptyBasketV2Document = graphql(`
  mutation pektoEmptyBasketV2($orderId: String!) {
    pektoEmptyBasketV2(orderId: $orderId) {
      totalPrice
      totalPriceWithoutDiscounts
      totalDiscount
    }
  }
`);

/**
 * The comment hangs on a line of the order, hence `orderItemId` beside the product. Only the
 * comment comes back, so the line has to be updated with it or fetched again.
 */
export const pektoAddCommentToProductFromBasketDocument = graphql(`
  mutation pektoAddCommentToProductFromBasket(
    $orderItemId: String!
    $productId: String!
    $catalogId: String!
    $comment: String!
    $remember: Boolean!
  ) {
    pektoAddCommentToProductFromBasket(
      orderItemId: $orderItemId
      productId: $productId
      catalogId: $catalogId
      comment: $comment
      remember: $remember
    ) {
      comment
    }
  }
`);

/**
 * A code can change the price of any line, so the whole basket comes back. It has the fields of
 * `getPektoBasket` except `deliveryCarrierType`: a cached basket replaced by this answer, instead
 * of merged with it, would lose that one.
 */
export const pektoApplyPromotionCodeDocument = graphql(`
  mutation pektoApplyPromotionCode($orderId: String!, $promotionCode: String!) {
    pektoApplyPromotionCode(orderId: $orderId, promotionCode: $promotionCode) {
      orderId
      totalPrice
      totalPriceWithoutDiscounts
      totalDiscount
      deliveryCost
      deliveryCostDiscount
      serviceCost
      serviceCostDiscount
      hasItemWithMissedPromotion
      hasItemWithMissedPrice2
      isCalculationEngineDown
      warnings {
        message
        code
      }
      promotionCode {
        code
        isValid
        type
        discount
      }
      items {
        ...PektoBasketItem
      }
    }
  }
`);

/**
 * No code is passed, as the order is enough to tell which one goes. The answer has the same fields
 * as after applying one, so both can be handled alike, again without `deliveryCarrierType`.
 */
export const pektoDeletePromotionCodeDocument = graphql(`
  mutation pektoDeletePromotionCode($orderId: String!) {
    pektoDeletePromotionCode(orderId: $orderId) {
      orderId
      totalPrice
      totalPriceWithoutDiscounts
      totalDiscount
      deliveryCost
      deliveryCostDiscount
      serviceCost
      serviceCostDiscount
      hasItemWithMissedPromotion
      hasItemWithMissedPrice2
      isCalculationEngineDown
      warnings {
        message
        code
      }
      promotionCode {
        code
        isValid
        type
        discount
      }
      items {
        ...PektoBasketItem
      }
    }
  }
`);

/**
 * `$shopName` is required, so a choice can be replaced but not cleared this way. Only the name
 * comes back; the catalogue and handover that go with it are read from the basket context.
 */
export const pektoSetSelectedShopDocument = graphql(`
  mutation pektoSetSelectedShop($shopName: PektoShopName!) {
    pektoSetSelectedShop(shopName: $shopName) {
      shopName
    }
  }
`);
