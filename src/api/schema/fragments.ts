/*
 * Names reusable selections of fields, each bound to one GraphQL type, so that operations can
 * spread them. The fragments build on each other by name inside the query text, not through the
 * constants: ShoppingList spreads ShoppingListItem, which spreads ProductPromotion, so a document
 * that uses the first needs all three. A fragment can't declare variables, so an operation has to
 * declare those of $placeId, $ensignCountryCode, $sortOption and $sortOrder that its fragments
 * reach, directly or through another spread. Where a field has an alias, the answer carries the
 * name before the colon, and that is the one to read.
 */
import { graphql } from '@/api/schema';

/**
 * The fragments that operations share. Their order here is the order in which the generated
 * documents append them, so new ones go where the server's log is expected to show them.
 */

export const AEMContactDetailsEntryFragment = graphql(`
  fragment AEMContactDetailsEntry on AEMContactDetailsEntry {
    endHourFriday
    endHourMonday
    endHourSaturday
    endHourSunday
    endHourThursday
    endHourTuesday
    endHourWednesday
    enterpriseData
    labelEmail
    labelFaq
    labelFriday
    labelMonday
    labelPhoneNumber
    labelSaturday
    labelSunday
    labelThursday
    labelTuesday
    labelWednesday
    linkEmail
    linkFaq
    phoneNumber
    startHourFriday
    startHourMonday
    startHourSaturday
    startHourSunday
    startHourThursday
    startHourTuesday
    startHourWednesday
    subTitle
    title
  }
`);

/**
 * The two kinds of promotion describe their discount differently. An applied one has separate
 * fields for an amount and a percentage, while a missed one has a single discount that has to be
 * read together with discountType. Both are spelled out here instead of spreading PektoPromo, so a
 * field added there doesn't reach the basket.
 */
export const PektoBasketItemFragment = graphql(`
  fragment PektoBasketItem on PektoBasketItem {
    productId
    childProductId
    commercialArticleNumber
    orderItemId
    thumbnailUrl
    name
    totalPrice
    basePrice
    articlePriceUnit
    quantity
    conversionFactor
    orderUnit
    shopName
    categoryName
    catalogId
    isAvailable
    comment
    isCommentSaved
    promoLine
    serviceCostPromoId
    homeDeliveryCostPromoId
    hasExceededOrderLimit
    technicalArticleNumber
    appliedPromotionsTotalDiscount
    appliedPromotions {
      promotionId
      promotionType
      amountDiscount
      percentageDiscount
    }
    missedPrice2 {
      discountPrice
      minQuantity
      orderItemUnit
      strapLine
      unit
    }
    missedPromotions {
      promotionId
      promotionType
      discount
      minQuantity
      requiredQuantity
      promotionUnit
      discountType
    }
  }
`);

/**
 * Selects from the same type as PektoBasicProduct, but neither contains the other. This one adds
 * childProductId, fullImageUrl, information, ficUrl and isCommentingAllowed, and has no
 * thumbnailUrl. The fields they have in common are written out twice, so a change meant for both
 * has to be made in both. Its document also needs PektoCostActionPromo and PektoPromo.
 */
export const PektoProductDetailsFragment = graphql(`
  fragment PektoProductDetails on PektoProduct {
    id
    childProductId
    name
    volume
    description
    fullImageUrl
    commercialArticleNumber
    information
    ficUrl
    technicalArticleNumber
    price {
      basePrice
      isRedPrice
      measurementPrice
      referencePrice
    }
    unit
    measurementUnit
    orderUnits
    packSize
    brand
    ecoScore {
      label
      url
    }
    nutriScore {
      label
      url
    }
    isAvailable
    isCommentingAllowed
    serviceCostPromotion {
      ...PektoCostActionPromo
    }
    homeDeliveryCostPromotion {
      ...PektoCostActionPromo
    }
    promotions {
      ...PektoPromo
    }
    price2 {
      measurementPrice
      measurementUnit
      minQuantity
      minQuantityInPieces
      price
      unit
    }
    categoryName
    weightConversionFactor
    isAlcoholDrink
  }
`);

/**
 * The selection that PektoPromotionsForYou takes for each of its nodes, so a field added here is
 * fetched once for every product on a page. It has thumbnailUrl but not fullImageUrl: code that is
 * handed a product from a list can't count on the large image, and has to get it through
 * PektoProductDetails.
 */
export const PektoBasicProductFragment = graphql(`
  fragment PektoBasicProduct on PektoProduct {
    id
    name
    volume
    description
    commercialArticleNumber
    thumbnailUrl
    technicalArticleNumber
    categoryName
    price {
      basePrice
      isRedPrice
      measurementPrice
      referencePrice
    }
    unit
    packSize
    measurementUnit
    orderUnits
    brand
    ecoScore {
      label
      url
    }
    nutriScore {
      label
      url
    }
    isAvailable
    serviceCostPromotion {
      ...PektoCostActionPromo
    }
    homeDeliveryCostPromotion {
      ...PektoCostActionPromo
    }
    promotions {
      ...PektoPromo
    }
    price2 {
      measurementPrice
      measurementUnit
      minQuantity
      minQuantityInPieces
      price
      unit
    }
    weightConversionFactor
    isAlcoholDrink
  }
`);

/**
 * Both product fragments spread this twice, under serviceCostPromotion and under
 * homeDeliveryCostPromotion. It is on the same type as PektoPromo but leaves out discount, limits
 * and dates, so code that needs those for a cost promotion won't find them in the result.
 */
export const PektoCostActionPromoFragment = graphql(`
  fragment PektoCostActionPromo on PektoProductPromo {
    promotionId
    version
    shopName
  }
`);

/**
 * The fuller selection of a product's promotion, and the one that both product fragments use for
 * their promotions. The threshold comes twice, as minQuantity and as minQuantityInPieces; the
 * first is to be read with promotionUnit, the second is already in pieces.
 */
export const PektoPromoFragment = graphql(`
  fragment PektoPromo on PektoProductPromo {
    promotionId
    promotionType
    isOnlineOnly
    minQuantity
    minQuantityInPieces
    promotionUnit
    discount
    hasMultipleProducts
    discountType
    version
    shopName
    startDate
    endDate
  }
`);

/**
 * The name speaks of promotions, but the type is the result of a product search, so this fits only
 * fields that return that connection. Paging goes by page, size and total, without a cursor. The
 * nodes bring in PektoBasicProduct and, through it, PektoCostActionPromo and PektoPromo, which the
 * document must hold as well.
 */
export const PektoPromotionsForYouFragment = graphql(`
  fragment PektoPromotionsForYou on QueryPektoProductSearchBySearchTermConnection {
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
`);

/**
 * The same fields as PektoPromo except startDate and endDate. A promotion that was read through
 * this fragment can't be tested for its period.
 */
export const PektoStepPromoFragment = graphql(`
  fragment PektoStepPromo on PektoProductPromo {
    promotionId
    promotionType
    isOnlineOnly
    minQuantity
    minQuantityInPieces
    promotionUnit
    discount
    hasMultipleProducts
    discountType
    version
    shopName
  }
`);

/**
 * Is on ServiceCostAction, whereas PektoCostActionPromo is on PektoProductPromo, so the two can't
 * stand in for each other in spite of their names. This one has the texts, the image and the
 * period; promotionId, version and shopName are what both select.
 */
export const PektoCostActionFragment = graphql(`
  fragment PektoCostAction on ServiceCostAction {
    description
    shopName
    image
    title
    promotionId
    version
    brand
    minQuantity
    startDate
    endDate
  }
`);

/**
 * Whether a device is the one in use comes from the server as isCurrentDevice, so a list of
 * devices needs no comparison of deviceId in the app.
 */
export const DeviceInfoFragment = graphql(`
  fragment DeviceInfo on DeviceInfoModel {
    isCurrentDevice
    deviceIP
    deviceName
    deviceOs
    osVersionCode
    deviceId
    lastActivity
  }
`);

/**
 * Selects no deviceId, so an enrolment can't be matched to a DeviceInfo by these fields alone.
 */
export const DeviceEnrollmentFragment = graphql(`
  fragment DeviceEnrollment on DeviceCertificateEnrolmentIdModel {
    deviceEnrollmentId
    enrolmentType
    enrolledDateTime
  }
`);

export const InboxMessageFragment = graphql(`
  fragment InboxMessage on InboxMessageModel {
    messageId
    isRead
    categoryName
    notificationName
    title
    body
    createdAt
  }
`);

/**
 * The first four fields are there for every meal; the inline fragments add recipe only to a
 * RecipeMeal and textItem only to a TextItemMeal. A reader therefore has to check which of them is
 * present before using it, and be ready for neither, as a meal of any further type would bring
 * just the common fields. No __typename is asked for here to tell them apart.
 */
export const MealplanItemFragment = graphql(`
  fragment MealplanItem on Meal {
    id
    calendarDateTime
    servings
    warehouses
    ... on RecipeMeal {
      recipe {
        id
        imageUrl
        url
        name
        duration
        images
      }
    }
    ... on TextItemMeal {
      textItem {
        title
      }
    }
  }
`);

/**
 * Each pending change has its own flag and its own date, so several can be told apart at once
 * instead of being folded into one status. During a change of IBAN, maskedIban and
 * pendingIbanChangeMaskedIban are separate values and shouldn't be shown for one another. The
 * explicit __typename lets the caller tell this model from others a field might return.
 */
export const PaymentFunctionStatusFragment = graphql(`
  fragment PaymentFunctionStatus on FuelingPaymentFunctionStatusModel {
    active
    activePromoCode
    busy
    exists
    maskedIban
    paymentFunctionId
    pendingCancel
    pendingCancelDate
    pendingIbanChange
    pendingIbanChangeDate
    pendingIbanChangeMaskedIban
    pendingResendPin
    pendingResendPinDate
    pincodeCbhId
    pincodeOwnerName
    temporarilyBlocked
    __typename
  }
`);

/**
 * The app sees safeRequestId under the name requestId. An operation that spreads this can't also
 * select the plain requestId on the same object, because GraphQL refuses two different fields
 * under one response name. The storeType within place is the unversioned field, while Place and
 * RecipeSummary fill the same name from storeTypeV3, so their values shouldn't be assumed to be
 * interchangeable.
 */
export const SeamlessPayTransactionFragment = graphql(`
  fragment SeamlessPayTransaction on SeamlessPayTransactionModel {
    requestId: safeRequestId
    status
    appInstanceId
    authorizedAt
    amount
    currency
    place {
      placeType {
        id
      }
      storeType
    }
    createdAt
    updatedAt
  }
`);

/**
 * Has a confirmMessage but no mandateId, unlike the two mandate fragments without IBAN below, so
 * code that handles all three can rely only on eMandateUrl.
 */
export const PaymentFunctionMandateFragment = graphql(`
  fragment PaymentFunctionMandate on PaymentFunctionRequestResultModel {
    confirmMessage
    eMandateUrl
    __typename
  }
`);

/**
 * Creating and changing a mandate return different types, and a fragment fits only its own type,
 * hence a separate one for each although the data is nearly the same.
 */
export const PaymentMandateWithoutIbanFragment = graphql(`
  fragment PaymentMandateWithoutIban on CreatePaymentMandateWithoutIbanResponseModel {
    eMandateUrl
    mandateId
    __typename
  }
`);

/**
 * Differs from PaymentMandateWithoutIban in its type and in not asking for __typename, so shared
 * code shouldn't branch on that field unless the operation adds it.
 */
export const ChangePaymentMandateWithoutIbanFragment = graphql(`
  fragment ChangePaymentMandateWithoutIban on ChangePaymentMandateWithoutIbanResponseModel {
    eMandateUrl
    mandateId
  }
`);

/**
 * The alias keeps the app on the name commerceId while the value comes from commerceIdV2. Moving
 * to another version of the field means changing only the part after the colon, provided that the
 * type of the value stays the same.
 */
export const PaymentTransactionFragment = graphql(`
  fragment PaymentTransaction on TransactionModel {
    location
    date
    commerceId: commerceIdV2
    currency
    amountTotal
  }
`);

/**
 * The name isClosed occurs on two levels: once for placeOpeningHours as a whole and once for each
 * day in openingHoursList, where isClosedPeriod goes one level deeper still, to the hours
 * themselves. Reading the wrong one confuses the state of the place with that of a single day. As
 * in RecipeSummary, storeType is filled from storeTypeV3.
 */
export const PlaceFragment = graphql(`
  fragment Place on PlaceDetail {
    branchId
    placeId
    storeType: storeTypeV3
    commercialName
    address {
      line1
      line2
    }
    telephones {
      number
      id
    }
    sellingPartners
    placeOpeningHours {
      isCurrentlyOpen
      isToBeOpened
      isClosed
      openingHoursList {
        date
        dayName
        isHoliday
        isToday
        isClosed
        consolidatedType
        consolidatedOpeningHours {
          openHour
          closeHour
          isClosedPeriod
        }
      }
    }
    image {
      url
      text
    }
    isActive
    placeType {
      id
      longName
      placeTypeDescription
    }
    messages {
      messageType {
        id
        techDescription
        description
      }
      messageText
    }
    distance
    features {
      id
      description
      placeFeatureType
    }
    geoCoordinates {
      latitude
      longitude
    }
  }
`);

/**
 * Needs $placeId, because promotions are asked for one place; without that variable the operation
 * is invalid, even if it never reads the promotions. It doesn't need $ensignCountryCode, which the
 * product data in the shopping list fragments does. Both price and price2 are fetched: the first
 * has the unit prices and the reference price, the second has a price with the limit from which it
 * counts.
 */
export const ProductItemFragment = graphql(`
  fragment ProductItem on Product {
    ageRestrictionAttributes {
      ageRestrictionUnit
      minimumAge
      maximumAge
    }
    allergenAttributes {
      contains {
        allergen
        isUserAllergy
      }
      mayContain {
        allergen
        isUserAllergy
      }
    }
    brand
    channelAvailabilityV2
    commercialArticleNumber
    content
    description
    ecoScoreLabel
    ficCode
    isAvailable
    isAlcoholDrink
    isPriceAvailable
    isPrivateLabel
    isWeightArticle
    weightConversionFactor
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
    ecoScoreValue
    ecoScoreUrl
    nutriScoreUrl
    agribalyseUrl
    ficUrl
    GTIN
    image {
      thumbnail
      original
    }
    isInPromo
    isPreferred
    isFood
    lifestyle {
      lifestyle
      isUserLifestyle
    }
    longName
    matchesUserPreferences
    name
    nutriScoreLabel
    orderUnit
    technicalArticleNumber
    walkRouteSequenceNumber
    topCategoryId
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
`);

/**
 * Takes no variables itself: the fragments that spread it pass placeId to the promotions field
 * around it. The benefits are fetched in two versions with the same nine fields, so a reader has
 * to choose one list and not add them up. The active dates and the publication dates are separate
 * periods, and a check of whether a promotion counts today has to use the right pair.
 */
export const ProductPromotionFragment = graphql(`
  fragment ProductPromotion on ProductPromo {
    hasMultipleProducts
    activeEndDate
    activeStartDate
    benefits {
      benefitPercentage
      benefitAmount
      defaultListUnit
      minLimit
      minLimitInUnits
      minLimitInKilos
      maxLimit
      limitUnit
      sequence
    }
    benefitsV2 {
      benefitPercentage
      benefitAmount
      defaultListUnit
      minLimit
      minLimitInUnits
      minLimitInKilos
      maxLimit
      limitUnit
      sequence
    }
    isPersonalized
    maxTimes
    promotionId
    promotionKind
    promotionType
    publicationEndDate
    publicationStartDate
    totalLinkedProducts
  }
`);

/**
 * The document and the sum each come in two forms: file beside fileInfo, and total beside
 * totalPrice. Warranty selects the same pairs, so code that shows either kind can share its
 * handling of them.
 */
export const ReceiptFragment = graphql(`
  fragment Receipt on Receipt {
    id
    storeName
    receiptDate
    file
    fileInfo {
      url
      type
      name
    }
    total {
      amount
      currency
    }
    totalPrice {
      amount
      currency
    }
    updatedAt
    createdAt
  }
`);

/**
 * Asks for images but not for imageUrl or url, which the recipe within MealplanItem does have.
 * Code that takes recipes from both sources can rely on id, name, images and duration.
 */
export const RecipeSummaryFragment = graphql(`
  fragment RecipeSummary on Recipe {
    id
    name
    images
    course
    duration
    storeType: storeTypeV3
  }
`);

/**
 * Name and unit come in singular and plural, which leaves the choice of the form to the code that
 * knows the amount to show, for instance after a change in the number of servings.
 */
export const RecipeIngredientFragment = graphql(`
  fragment RecipeIngredient on RecipeIngredient {
    id
    amount
    name {
      plural
      singular
    }
    unit {
      plural
      singular
    }
  }
`);

/**
 * Stops at what the list itself knows of a product, its number, quantity and units, and leaves out
 * the data field. That is why it needs no variables and suits operations that have no place or
 * country at hand.
 */
export const ShoppingListItemWithoutProductDataFragment = graphql(`
  fragment ShoppingListItemWithoutProductData on ListItem {
    id
    completedAt
    createdAt
    description
    updatedAt
    product {
      technicalArticleNumber
      quantity
      unitCode
      orderUnit
    }
  }
`);

/**
 * Does fetch the product data, in spite of how the name may read: what it lacks compared with
 * ShoppingListItem is the promotions. It still needs $placeId and $ensignCountryCode, as the data
 * field takes both. The other fields are the same in the two fragments, and have to be kept so by
 * hand.
 */
export const ShoppingListItemWithoutProductDataPromotionsFragment = graphql(`
  fragment ShoppingListItemWithoutProductDataPromotions on ListItem {
    completedAt
    createdAt
    description
    id
    updatedAt
    product {
      quantity
      unitCode
      technicalArticleNumber
      orderUnit
      data(placeId: $placeId, ensignCountryCode: $ensignCountryCode) {
        name
        GTIN
        ficCode
        isAlcoholDrink
        isAvailable
        isDiscontinued
        isBio
        isInPromo
        isNew
        isPriceAvailable
        isPrivateLabel
        isWeightArticle
        orderUnit
        longName
        technicalArticleNumber
        topCategoryId
        topCategoryName
        walkRouteSequenceNumber
        weightConversionFactor
        alcoholVolume
        categories {
          id
          name
        }
        commercialArticleNumber
        brand
        content
        image {
          thumbnail
        }
        isFood
        nutriScoreLabel
        ecoScoreLabel
        ecoScoreUrl
        nutriScoreUrl
        agribalyseUrl
        price {
          isRedPrice
          measurementUnit
          measurementUnitPrice
          measurementUnitQuantityPrice
          quantityPrice
          quantityPriceQuantity
          recommendedQuantity
          referencePrice
          unit
          unitPrice
        }
        channelAvailabilityV2
        isPreferred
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
      }
    }
  }
`);

/**
 * The quantity and unitCode on product belong to the entry in the list, while data describes the
 * article. Two names, technicalArticleNumber and orderUnit, exist on both levels, so a reader has
 * to mind which one it takes. $placeId is used twice, for the data and again for the promotions
 * within it.
 */
export const ShoppingListItemFragment = graphql(`
  fragment ShoppingListItem on ListItem {
    completedAt
    createdAt
    description
    id
    updatedAt
    product {
      quantity
      unitCode
      technicalArticleNumber
      orderUnit
      data(placeId: $placeId, ensignCountryCode: $ensignCountryCode) {
        name
        GTIN
        ficCode
        isAlcoholDrink
        isAvailable
        isDiscontinued
        isBio
        isInPromo
        isNew
        isPriceAvailable
        isPrivateLabel
        isWeightArticle
        orderUnit
        longName
        technicalArticleNumber
        topCategoryId
        topCategoryName
        walkRouteSequenceNumber
        weightConversionFactor
        alcoholVolume
        isFood
        categories {
          id
          name
        }
        commercialArticleNumber
        brand
        content
        image {
          thumbnail
        }
        nutriScoreLabel
        ecoScoreLabel
        ecoScoreUrl
        nutriScoreUrl
        agribalyseUrl
        price {
          isRedPrice
          measurementUnit
          measurementUnitPrice
          measurementUnitQuantityPrice
          quantityPrice
          quantityPriceQuantity
          recommendedQuantity
          referencePrice
          unit
          unitPrice
        }
        channelAvailabilityV2
        isPreferred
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
    }
  }
`);

/**
 * Each entry brings its full product data and promotions, so this is a heavy choice where only
 * names and counts are shown. Through ShoppingListItem the operation has to declare $placeId and
 * $ensignCountryCode. The subType is filled from subTypeV2.
 */
export const ShoppingListFragment = graphql(`
  fragment ShoppingList on List {
    id
    name
    updatedAt
    createdAt
    totalItems
    isShared
    isOwner
    membersCount
    subType: subTypeV2
    thumbnails
    totalUncheckedItems
    items {
      ...ShoppingListItem
    }
  }
`);

/**
 * Selects what ShoppingList does, but has the server sort the items, for which the operation also
 * declares $sortOption and $sortOrder. The two can't be spread on the same list, because GraphQL
 * refuses items with and without arguments under one response name. The entries are written out
 * instead of spreading ShoppingListItem, so a field added there has to be added here too.
 */
export const ShoppingListSortedFragment = graphql(`
  fragment ShoppingListSorted on List {
    id
    name
    updatedAt
    createdAt
    totalItems
    isShared
    membersCount
    isOwner
    subType: subTypeV2
    thumbnails
    totalUncheckedItems
    items(sortOption: $sortOption, sortOrder: $sortOrder) {
      completedAt
      createdAt
      description
      id
      updatedAt
      product {
        quantity
        unitCode
        technicalArticleNumber
        orderUnit
        data(placeId: $placeId, ensignCountryCode: $ensignCountryCode) {
          name
          GTIN
          ficCode
          isAlcoholDrink
          isAvailable
          isDiscontinued
          isBio
          isInPromo
          isNew
          isPriceAvailable
          isPrivateLabel
          isWeightArticle
          orderUnit
          longName
          technicalArticleNumber
          topCategoryId
          topCategoryName
          walkRouteSequenceNumber
          weightConversionFactor
          alcoholVolume
          categories {
            id
            name
          }
          commercialArticleNumber
          brand
          content
          image {
            thumbnail
          }
          nutriScoreLabel
          ecoScoreLabel
          ecoScoreUrl
          nutriScoreUrl
          agribalyseUrl
          price {
            isRedPrice
            measurementUnit
            measurementUnitPrice
            measurementUnitQuantityPrice
            quantityPrice
            quantityPriceQuantity
            recommendedQuantity
            referencePrice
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
          isFood
          channelAvailabilityV2
          isPreferred
          ecoScoreUrl
          nutriScoreUrl
          agribalyseUrl
          promotions(placeId: $placeId) {
            ...ProductPromotion
          }
        }
      }
    }
  }
`);

/**
 * Compared with Receipt it has purchasedAt instead of receiptDate, and adds the product, its
 * serial number and validBefore.
 */
export const WarrantyFragment = graphql(`
  fragment Warranty on Warranty {
    id
    storeName
    productName
    brand
    serialNumber
    validBefore
    purchasedAt
    file
    fileInfo {
      url
      type
      name
    }
    total {
      amount
      currency
    }
    totalPrice {
      amount
      currency
    }
    updatedAt
    createdAt
  }
`);

/**
 * The fragment's own name starts with a small letter, unlike the others. GraphQL names are
 * case-sensitive, so it has to be spread as giftCardItem.
 */
export const GiftCardItemFragment = graphql(`
  fragment giftCardItem on AllGiftCardModel {
    id
    name
    availableAmount
    validUntil
    daysUntilExpiration
    status
  }
`);
