/*
 * Holds the GraphQL queries and mutations for web shop orders, handover and contact persons as
 * constants that callers send with their own variables. The documents are tied together by ids: a
 * handoverPointId found by address fits the queries for details and windows as well as the
 * mutations that select a point and reserve or validate a window. An orderId from the history fits
 * the detail query and the mutations that amend, cancel or set the carrier type. Most mutations
 * answer with little more than an id, so callers have to get changed data in another way.
 */
import { graphql } from '@/api/schema';

/**
 * Takes no variables, so a caller can't ask for a page or a size. The product fields come from the
 * PektoBasicProduct fragment, which has to be known by that name or the query isn't valid.
 */
export const getPektoForgottenFavoritesDocument = graphql(`
  query getPektoForgottenFavorites {
    pektoForgottenFavorites {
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
 * The nickName in the answer is the key that the update and delete mutations ask for, so it has to
 * be kept even where it isn't shown.
 */
export const pektoContactPersonDocument = graphql(`
  query pektoContactPerson {
    pektoContactPerson {
      nickName
      defaultHandoverPointId
      deliveryFloorLevel
      phone
      isPrimary
      serviceType
      address {
        addressLines
        city
        country
        id
        zipCode
      }
    }
  }
`);

/**
 * The answer holds branchId and placeId but doesn't repeat the handoverPointId that was asked for.
 * A caller that needs it later has to keep its own variable.
 */
export const pektoHandoverPointDetailsDocument = graphql(`
  query pektoHandoverPointDetails($handoverPointId: String!) {
    pektoHandoverPointDetails(handoverPointId: $handoverPointId) {
      branchId
      commercialName
      isActive
      canHandleNonFoodPackages
      placeId
      messages {
        type {
          id
          description
        }
        text
      }
    }
  }
`);

/**
 * Yields nothing but the id. Name, messages and whether the point is active take a second request,
 * pektoHandoverPointDetails, with that id.
 */
export const pektoHandoverPointByAddressDocument = graphql(`
  query pektoHandoverPointByAddress($postalCode: String!, $countryCode: String!) {
    pektoHandoverPointByAddress(postalCode: $postalCode, countryCode: $countryCode) {
      handoverPointId
    }
  }
`);

/**
 * A slot calls its times start and end, while the reserve and validate mutations want them as
 * startTime and endTime, so they have to be renamed on the way. The service fee differs in name
 * too: serviceCostFee in a slot, serviceFee in the feeSummary of the day. zipCode is the one
 * variable that may be left out.
 */
export const pektoGetAvailableHandoverWindowsDocument = graphql(`
  query pektoGetAvailableHandoverWindows(
    $catalogId: String!
    $handoverPointId: String!
    $serviceType: ServiceType!
    $zipCode: String
  ) {
    pektoGetAvailableHandoverWindows(
      catalogId: $catalogId
      handoverPointId: $handoverPointId
      serviceType: $serviceType
      zipCode: $zipCode
    ) {
      date
      timeSlots {
        start
        end
        available
        serviceCostFee
        deliveryFee
        colorCode
        minimumOrderValue
      }
      feeSummary {
        colorCode
        serviceFee
        deliveryFee
      }
    }
  }
`);

export const pektoLandingPageHomeDeliveryDocument = graphql(`
  query pektoLandingPageHomeDelivery {
    pektoLandingPageHomeDelivery {
      id
      title
      subtitle
      link
      startDate
      endDate
      image
      shopName
      homedelivery
    }
  }
`);

/**
 * The filter may be left out as a whole. Items, comment and phone number aren't part of the list:
 * whoever needs them asks pektoOrderDetail for the single order.
 */
export const pektoOrderByStatusDocument = graphql(`
  query pektoOrderByStatus($filter: PektoOrderHistoryFilter) {
    pektoOrderByStatus(filter: $filter) {
      nodes {
        orderId
        totalPrice
        status
        isAmendable
        totalPriceWithoutDiscounts
        totalDiscount
        serviceCost
        serviceType
        amendableUntil {
          date
          time
        }
        handoverPoint {
          id
          name
          timeSlotDate
          timeSlotStart
          timeSlotEnd
        }
        deliveryAddress {
          zipCode
          city
          addressLines
        }
      }
      pageInfo {
        total
      }
    }
  }
`);

/**
 * Discounts and service cost are in the history query but not here, so a screen can't take this
 * answer as a full replacement for a history entry. The items rely on the PektoBasketItem fragment
 * being known by that name.
 */
export const pektoOrderDetailDocument = graphql(`
  query pektoOrderDetail($orderId: String!) {
    pektoOrderDetail(orderId: $orderId) {
      orderId
      isAmendable
      status
      totalPrice
      amendableUntil {
        date
        time
      }
      handoverPoint {
        id
        name
        timeSlotDate
        timeSlotStart
        timeSlotEnd
      }
      deliveryAddress {
        zipCode
        city
        addressLines
      }
      items {
        ...PektoBasketItem
      }
      comment
      phoneNumber
      serviceType
      isCalculationEngineDown
      deliveryCarrierType
    }
  }
`);

/**
 * The answer belongs to one serviceType, so whatever keeps it has to keep it per type.
 */
export const pektoYComRegCarrierTypeDocument = graphql(`
  query pektoYComRegCarrierType($serviceType: ServiceType!) {
    pektoYComRegCarrierType(serviceType: $serviceType) {
      pektoDeliveryCarrierTypes
    }
  }
`);

/**
 * Works the other way round from the carrier type query: it takes no service type but returns
 * serviceTypes, and the caller looks up its own among them.
 */
export const pektoYComRegDeliveryFeeNotApplicableDocument = graphql(`
  query pektoYComRegDeliveryFeeNotApplicable {
    pektoYComRegDeliveryFeeNotApplicable {
      serviceTypes
    }
  }
`);

/**
 * The answer has the orderId but not the new carrier type. Whatever shows the type has to fetch it
 * again or fill it in from the variables.
 */
export const pektoSetDeliveryCarrierTypeDocument = graphql(`
  mutation pektoSetDeliveryCarrierType(
    $orderId: String!
    $deliveryCarrierType: PektoDeliveryCarrierType!
  ) {
    pektoSetDeliveryCarrierType(orderId: $orderId, deliveryCarrierType: $deliveryCarrierType) {
      orderId
    }
  }
`);

/**
 * Only technicalContext is required. The lists may be left out, but a null inside them is refused
 * by their [String!] and [PektoCheckoutOrderNonFoodOrders!] types.
 */
export const pektoCheckoutOrderDocument = graphql(`
  mutation pektoCheckoutOrder(
    $technicalContext: TechnicalContext!
    $nonFoodOrders: [PektoCheckoutOrderNonFoodOrders!]
    $orderItemsToDelete: [String!]
    $comment: String
    $phoneNumber: String
  ) {
    pektoCheckoutOrder(
      technicalContext: $technicalContext
      nonFoodOrders: $nonFoodOrders
      orderItemsToDelete: $orderItemsToDelete
      comment: $comment
      phoneNumber: $phoneNumber
    ) {
      orderId
    }
  }
`);

/**
 * All variables are required, deliveryFloorLevel and handoverPointId included, so a contact person
 * can't be created with half an address. There is no phone or isPrimary here; the update mutation
 * takes both.
 */
export const pektoCreateContactPersonDocument = graphql(`
  mutation pektoCreateContactPerson(
    $zipCode: String!
    $city: String!
    $country: String!
    $addressLines: [String!]!
    $deliveryFloorLevel: DeliveryFloorLevel!
    $handoverPointId: String!
    $nickName: String!
  ) {
    pektoCreateContactPerson(
      zipCode: $zipCode
      city: $city
      country: $country
      addressLines: $addressLines
      nickName: $nickName
      handoverPointId: $handoverPointId
      deliveryFloorLevel: $deliveryFloorLevel
    ) {
      addressId
    }
  }
`);

/**
 * nickName finds the contact person, so it can't serve to rename one. Of the other variables just
 * isPrimary is required and has to be sent with each update, even one that only changes the phone.
 * In GraphQL a variable left out isn't the same as one sent as null, so leave out what isn't meant
 * to change.
 */
export const pektoUpdateContactPersonByNicknameDocument = graphql(`
  mutation pektoUpdateContactPersonByNickname(
    $nickName: String!
    $zipCode: String
    $city: String
    $country: String
    $addressLines: [String]
    $deliveryFloorLevel: DeliveryFloorLevel
    $handoverPointId: String
    $phone: String
    $isPrimary: Boolean!
  ) {
    pektoUpdateContactPersonByNickname(
      nickName: $nickName
      zipCode: $zipCode
      city: $city
      country: $country
      addressLines: $addressLines
      handoverPointId: $handoverPointId
      phone: $phone
      isPrimary: $isPrimary
      deliveryFloorLevel: $deliveryFloorLevel
    ) {
      addressId
    }
  }
`);

export const pektoDeleteContactPersonByNicknameDocument = graphql(`
  mutation pektoDeleteContactPersonByNickname($nickName: String!) {
    pektoDeleteContactPersonByNickname(nickName: $nickName) {
      addressId
    }
  }
`);

/**
 * The service goes by handoverPointService here, not serviceType as in the window documents, and
 * contactNickname is spelled with a small n in the middle. Variables can't be copied over from the
 * neighbours unchanged.
 */
export const pektoSelectHandoverPointDocument = graphql(`
  mutation pektoSelectHandoverPoint(
    $catalogId: String!
    $handoverPointId: String!
    $handoverPointService: ServiceType!
    $contactNickname: ContactNickName
    $orderItemsToDelete: [String!]
    $shouldCheckHOWAvailability: Boolean
  ) {
    pektoSelectHandoverPoint(
      catalogId: $catalogId
      handoverPointId: $handoverPointId
      handoverPointService: $handoverPointService
      contactNickname: $contactNickname
      orderItemsToDelete: $orderItemsToDelete
      shouldCheckHOWAvailability: $shouldCheckHOWAvailability
    ) {
      handoverPointId
    }
  }
`);

/**
 * Date and times are plain strings to GraphQL, so a wrong format passes the type check. The answer
 * names the times start and end again, as the available slots do.
 */
export const pektoReserveHandoverWindowDocument = graphql(`
  mutation pektoReserveHandoverWindow(
    $handoverPointId: String!
    $date: String!
    $startTime: String!
    $endTime: String!
    $serviceType: ServiceType!
    $shouldCheckBasketPromotions: Boolean
  ) {
    pektoReserveHandoverWindow(
      handoverPointId: $handoverPointId
      date: $date
      startTime: $startTime
      endTime: $endTime
      serviceType: $serviceType
      shouldCheckBasketPromotions: $shouldCheckBasketPromotions
    ) {
      date
      start
      end
    }
  }
`);

/**
 * Declared as a mutation, so it isn't to be treated as a plain read. Beyond what reserving takes,
 * it accepts orderItemsToDelete and zipCode, and its answer has longer names:
 * handoverWindowStartTime where reserving gives start.
 */
export const pektoValidateHandoverWindowDocument = graphql(`
  mutation pektoValidateHandoverWindow(
    $handoverPointId: String!
    $date: String!
    $startTime: String!
    $endTime: String!
    $serviceType: ServiceType!
    $orderItemsToDelete: [String!]
    $shouldCheckBasketPromotions: Boolean
    $zipCode: String
  ) {
    pektoValidateHandoverWindow(
      handoverPointId: $handoverPointId
      date: $date
      startTime: $startTime
      endTime: $endTime
      serviceType: $serviceType
      orderItemsToDelete: $orderItemsToDelete
      shouldCheckBasketPromotions: $shouldCheckBasketPromotions
      zipCode: $zipCode
    ) {
      handoverPointId
      handoverWindowDate
      handoverWindowStartTime
      handoverWindowEndTime
    }
  }
`);

/**
 * Returns no status, so a history or detail already loaded still shows the old one until it is
 * fetched again.
 */
export const pektoCancelOrderDocument = graphql(`
  mutation pektoCancelOrder($orderId: String!) {
    pektoCancelOrder(orderId: $orderId) {
      orderId
    }
  }
`);

export const pektoAmendOrderDocument = graphql(`
  mutation pektoAmendOrder($orderId: String!) {
    pektoAmendOrder(orderId: $orderId) {
      orderId
    }
  }
`);

/**
 * Each kind of content has its own fragment, and a kind without one comes back without any of
 * these fields. The fields present tell the kinds apart: text alone is a text, link with text is a
 * call to action, image with link is an image. GraphQL demands that text and link have matching
 * types wherever they share a name.
 */
export const pektoLandingPageDocument = graphql(`
  query pektoLandingPage($landingPageId: String!) {
    pektoLandingPage(landingPageId: $landingPageId) {
      id
      type
      title
      content {
        ... on LandingPageTextContent {
          text
        }
        ... on LandingPageImageContent {
          image
          link
        }
        ... on LandingPageCTAContent {
          link
          text
        }
        ... on LandingPageProductsContent {
          commercialProductIds
        }
        ... on LandingPageRecipesContent {
          recipeIds
        }
        ... on LandingPageMultiImagesContent {
          items {
            image
            id
            link
            text
          }
        }
      }
    }
  }
`);
