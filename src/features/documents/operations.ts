/*
 * Holds the GraphQL queries and mutations for gift cards, receipts, warranties and purchase
 * statistics. The queries and the saving mutations for receipts and for warranties spread the same
 * fragment, so a saved document comes back with the fields a query would give and can take its
 * place in the cache. Callers read an answer by its root field or alias, so renaming one of those
 * here changes what they have to read.
 */
import { graphql } from '@/api/schema';

/**
 * Returns one flat list, in which `isBlocked` and `isArchived` tell the cards apart, while
 * `getAllGiftCards` receives them already split into valid and invalid.
 */
export const getGiftCardListDocument = graphql(`
  query getGiftCardList {
    giftCardList {
      giftCardId
      referenceNumber
      languageDetails {
        name
        shortDescription
      }
      originalBudget
      availableBudget
      validFrom
      validUntil
      daysUntilExpiration
      isBlocked
      isArchived
    }
  }
`);

export const getAllGiftCardsDocument = graphql(`
  query getAllGiftCards {
    allGiftCards {
      validGiftCards {
        ...giftCardItem
      }
      invalidGiftCards {
        ...giftCardItem
      }
    }
  }
`);

/**
 * The fields are named differently from those in the list: `id`, `name` and `originalAmount` here,
 * `giftCardId`, `languageDetails.name` and `originalBudget` there. One answer can't stand in for
 * the other without a conversion.
 */
export const getGiftCardDetailsDocument = graphql(`
  query getGiftCardDetails($giftCardId: String!, $sortOrder: SortOrder!) {
    giftCardDetails(giftCardId: $giftCardId, sortOrder: $sortOrder) {
      id
      referenceNumber
      name
      description
      originalAmount
      availableAmount
      validFrom
      validUntil
      daysUntilExpiration
      status
      transactions {
        action
        amount
        date
        storeName
      }
    }
  }
`);

/**
 * The statistics arrive as a flat list, where `parentId` and `level` carry the hierarchy. The
 * alias makes `totalV2` readable as `total` on each entry, next to the separate `total` of the
 * whole answer.
 */
export const getPurchaseStatisticsDocument = graphql(`
  query getPurchaseStatistics {
    purchaseStatistics {
      statistics {
        id
        parentId
        level
        category {
          description
        }
        total: totalV2 {
          amount
          count
          currency
        }
      }
      total {
        amount
        count
        currency
      }
    }
  }
`);

export const getPurchaseStatisticsActivationStatusDocument = graphql(`
  query getPurchaseStatisticsActivationStatus {
    purchaseStatisticsActivationStatus
  }
`);

/**
 * Each variable may be left out, so the same query serves a filtered and an unfiltered list.
 */
export const getDigitalReceiptsDocument = graphql(`
  query getDigitalReceipts(
    $fromDate: String
    $toDate: String
    $minAmount: Float
    $maxAmount: Float
    $includeWarranties: Boolean
  ) {
    digitalReceipts(
      fromDate: $fromDate
      toDate: $toDate
      minAmount: $minAmount
      maxAmount: $maxAmount
      includeWarranties: $includeWarranties
    ) {
      id
      receiptDate
      totalPrice
      totalDiscount
      place {
        commercialName
        storeType: storeTypeV3
      }
      pdfDownloadLink
    }
  }
`);

/**
 * The order is fixed in the query, newest receipt first, so callers choose the page and its size
 * but not the sorting.
 */
export const getReceiptsDocument = graphql(`
  query getReceipts($limit: Int, $page: Int) {
    receipts(limit: $limit, page: $page, sort: { receiptDate: DESC }) {
      nodes {
        ...Receipt
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

export const getReceiptDocument = graphql(`
  query getReceipt($id: String!) {
    receipt(id: $id) {
      ...Receipt
    }
  }
`);

/**
 * Takes two separate pairs of optional dates. They are distinct arguments to the server, so a
 * value for `fromDate` must not be passed as `startDate`.
 */
export const getDigitalWarrantiesDocument = graphql(`
  query getDigitalWarranties(
    $fromDate: String
    $toDate: String
    $startDate: String
    $endDate: String
  ) {
    digitalWarranties(
      fromDate: $fromDate
      toDate: $toDate
      startDate: $startDate
      endDate: $endDate
    ) {
      id
      receiptIdentifier
      articlePrice
      commercialArticleIdentifier
      warrantyStartDate
      warrantyEndDate
      place {
        commercialName
        storeType: storeTypeV3
      }
      pdfDownloadLink
    }
  }
`);

/**
 * The server sorts by end, latest first, so each further page brings earlier ends.
 * `groupWarranties` puts the soonest end first among the valid ones, which is why the whole list
 * is grouped again when a page arrives.
 */
export const getWarrantiesDocument = graphql(`
  query getWarranties($limit: Int, $page: Int) {
    warranties(limit: $limit, page: $page, sort: { validBefore: DESC }) {
      nodes {
        ...Warranty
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
 * `useManualWarranty` and `saveWarranty` build this answer by hand as `{ warranty }`, for the
 * placeholder and for the cache. A change to the root field has to be made there too.
 */
export const getWarrantyDocument = graphql(`
  query getWarranty($id: String!) {
    warranty(id: $id) {
      ...Warranty
    }
  }
`);

/**
 * Unlike `getGiftCardList`, the answer has no `shortDescription`, so an added card is not a
 * complete entry for that list.
 */
export const addGiftCardDocument = graphql(`
  mutation addGiftCard($physicalGiftCardNumber: String!, $securityCode: String!) {
    addGiftCard(physicalGiftCardNumber: $physicalGiftCardNumber, securityCode: $securityCode) {
      giftCardId
      referenceNumber
      languageDetails {
        name
      }
      originalBudget
      availableBudget
      validFrom
      validUntil
      daysUntilExpiration
      isBlocked
      isArchived
    }
  }
`);

/**
 * The flat variables are put together into `profile` here. `technicalContext` stands beside the
 * profile and may be omitted, while `updatedAt` has to come from the caller.
 */
export const updateIsPrivacyDocument = graphql(`
  mutation updateIsPrivacy(
    $isPrivacyUser: Boolean!
    $updatedAt: DateTime!
    $technicalContext: TechnicalContext
  ) {
    updateProfile(
      profile: { isPrivacyUser: $isPrivacyUser, updatedAt: $updatedAt }
      technicalContext: $technicalContext
    ) {
      isPrivacyUser
      updatedAt
      createdAt
    }
  }
`);

/**
 * Answers with a bare value and no statistics; those have to be asked for with
 * `getPurchaseStatistics`.
 */
export const activatePurchaseStatisticsDocument = graphql(`
  mutation activatePurchaseStatistics {
    activatePurchaseStatistics
  }
`);

/**
 * Amount and currency are separate variables, joined into `totalPrice` here. The upload has a flag
 * of its own, so a caller can tell a saved receipt from a saved file.
 */
export const createReceiptDocument = graphql(`
  mutation createReceipt(
    $storeName: String!
    $receiptDate: DateTime!
    $amount: Float!
    $currency: String!
    $createdAt: DateTime!
    $file: Upload
  ) {
    createReceiptV2(
      storeName: $storeName
      receiptDate: $receiptDate
      file: $file
      totalPrice: { amount: $amount, currency: $currency }
      createdAt: $createdAt
    ) {
      receipt {
        ...Receipt
      }
      isFileUploadSuccessful
    }
  }
`);

/**
 * `isFileDelete` is required, so it must be sent even when the file stays as it is. The answer
 * sits under `updateReceiptV2`, not under the name of the operation.
 */
export const updateReceiptDocument = graphql(`
  mutation updateReceipt(
    $id: String!
    $storeName: String!
    $receiptDate: DateTime!
    $amount: Float!
    $currency: String!
    $file: Upload
    $isFileDelete: Boolean!
    $updatedAt: DateTime!
  ) {
    updateReceiptV2(
      id: $id
      file: $file
      storeName: $storeName
      receiptDate: $receiptDate
      totalPrice: { amount: $amount, currency: $currency }
      isFileDelete: $isFileDelete
      updatedAt: $updatedAt
    ) {
      receipt {
        ...Receipt
      }
      isFileUploadSuccessful
      isFileDeleteSuccessful
    }
  }
`);

/**
 * Only the id comes back, which is enough to find the receipt in a cached list but not to show it
 * again.
 */
export const deleteReceiptDocument = graphql(`
  mutation deleteReceipt($id: String!) {
    deleteReceipt(id: $id) {
      id
    }
  }
`);

/**
 * Brand, serial number and file may be missing; an end date may not, so `validBefore` must be
 * known before this is sent.
 */
export const createWarrantyDocument = graphql(`
  mutation createWarranty(
    $storeName: String!
    $productName: String!
    $brand: String
    $serialNumber: String
    $validBefore: DateTime!
    $purchasedAt: DateTime!
    $amount: Float!
    $currency: String!
    $file: Upload
    $createdAt: DateTime!
  ) {
    createWarrantyV2(
      storeName: $storeName
      productName: $productName
      brand: $brand
      serialNumber: $serialNumber
      validBefore: $validBefore
      purchasedAt: $purchasedAt
      totalPrice: { amount: $amount, currency: $currency }
      file: $file
      createdAt: $createdAt
    ) {
      warranty {
        ...Warranty
      }
      isFileUploadSuccessful
    }
  }
`);

/**
 * Store, product, dates and price are required here as well, so a change to one of them still
 * means sending the others along. `updatedAt` takes the place of the `createdAt` used on creation.
 */
export const updateWarrantyDocument = graphql(`
  mutation updateWarranty(
    $id: String!
    $storeName: String!
    $productName: String!
    $brand: String
    $serialNumber: String
    $validBefore: DateTime!
    $purchasedAt: DateTime!
    $amount: Float!
    $currency: String!
    $file: Upload
    $isFileDelete: Boolean!
    $updatedAt: DateTime!
  ) {
    updateWarrantyV2(
      id: $id
      storeName: $storeName
      productName: $productName
      brand: $brand
      serialNumber: $serialNumber
      validBefore: $validBefore
      purchasedAt: $purchasedAt
      totalPrice: { amount: $amount, currency: $currency }
      file: $file
      isFileDelete: $isFileDelete
      updatedAt: $updatedAt
    ) {
      warranty {
        ...Warranty
      }
      isFileUploadSuccessful
      isFileDeleteSuccessful
    }
  }
`);

export const deleteWarrantyDocument = graphql(`
  mutation deleteWarranty($id: String!) {
    deleteWarranty(id: $id) {
      id
    }
  }
`);
