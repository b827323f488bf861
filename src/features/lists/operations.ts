import { graphql } from '@/api/schema';

export const listPriceByProductsDocument = graphql(`
  query listPriceByProducts($placeId: String!, $products: [ListPriceProduct!]!) {
    listPriceByProducts(placeId: $placeId, products: $products) {
      totalPriceExcludingDiscount
      totalPriceIncludingDiscount
      totalDiscount
      requestedItems
      calculatedItems
    }
  }
`);

export const transversalListToDkmListDocument = graphql(`
  query transversalListToDkmList(
    $listId: String!
    $placeId: String!
    $ensignCountryCode: EnsignCountryCode
  ) {
    transversalListToDkmList(listId: $listId, placeId: $placeId) {
      availableItems {
        ...ShoppingListItem
      }
      unavailableItems {
        ...ShoppingListItemWithoutProductDataPromotions
      }
      textItems {
        ...ShoppingListItemWithoutProductData
      }
    }
  }
`);

export const getShoppingListItemsDocument = graphql(`
  query getShoppingListItems($id: String!) {
    listItems(id: $id) {
      ...ShoppingListItemWithoutProductData
    }
  }
`);

export const getShoppingListsDocument = graphql(`
  query getShoppingLists(
    $page: Int
    $limit: Int
    $subType: ListSubType
    $subTypeV2: ListSubTypeV2
  ) {
    lists(page: $page, limit: $limit, subType: $subType, subTypeV2: $subTypeV2) {
      nodes {
        name
        id
        thumbnails
        membersCount
        isShared
        isOwner
        totalUncheckedItems
        totalItems
        subType: subTypeV2
      }
      pageInfo {
        page
        size
        total
      }
    }
  }
`);

export const getShoppingListDocument = graphql(`
  query getShoppingList(
    $id: String!
    $placeId: String
    $ensignCountryCode: EnsignCountryCode
    $sortOption: SortOption
    $sortOrder: SortOrder
  ) {
    list(id: $id) {
      ...ShoppingListSorted
    }
  }
`);

export const getListShareDocument = graphql(`
  query getListShare($listId: String!) {
    listShare(listId: $listId) {
      listId
      owner {
        id
        name
      }
      members {
        id
        name
      }
    }
  }
`);

export const isParticipantLimitReachedDocument = graphql(`
  query isParticipantLimitReached($code: String!) {
    listSharePreview(code: $code) {
      isParticipantLimitReached
    }
  }
`);

export const createShoppingListDocument = graphql(`
  mutation createShoppingList(
    $id: String!
    $name: String!
    $createdAt: DateTime!
    $subType: ListSubType
    $subTypeV2: ListSubTypeV2
    $placeId: String
    $ensignCountryCode: EnsignCountryCode
  ) {
    createList(
      id: $id
      name: $name
      createdAt: $createdAt
      subType: $subType
      subTypeV2: $subTypeV2
    ) {
      ...ShoppingList
    }
  }
`);

export const updateShoppingListDocument = graphql(`
  mutation updateShoppingList(
    $id: String!
    $name: String!
    $updatedAt: DateTime!
    $placeId: String
    $ensignCountryCode: EnsignCountryCode
  ) {
    updateList(id: $id, name: $name, updatedAt: $updatedAt) {
      ...ShoppingList
    }
  }
`);

export const deleteShoppingListDocument = graphql(`
  mutation deleteShoppingList($id: String!) {
    deleteList(id: $id) {
      id
    }
  }
`);

export const removeAllListItemsDocument = graphql(`
  mutation removeAllListItems($id: String!, $completedOnly: Boolean!) {
    removeAllListItems(listId: $id, completedOnly: $completedOnly) {
      listId
      completedOnly
    }
  }
`);

export const createShoppingListItemDocument = graphql(`
  mutation createShoppingListItem(
    $listId: String!
    $id: String!
    $completedAt: DateTime
    $createdAt: DateTime!
    $description: String!
    $product: ListItemProductInput
  ) {
    createListItem(
      listId: $listId
      id: $id
      completedAt: $completedAt
      createdAt: $createdAt
      description: $description
      product: $product
    ) {
      listId
      listItem {
        ...ShoppingListItemWithoutProductData
      }
    }
  }
`);

export const updateShoppingListItemDocument = graphql(`
  mutation updateShoppingListItem(
    $listId: String!
    $id: String!
    $createdAt: DateTime!
    $completedAt: DateTime
    $updatedAt: DateTime!
    $description: String!
    $product: ListItemProductInput
  ) {
    updateListItem(
      listId: $listId
      id: $id
      createdAt: $createdAt
      completedAt: $completedAt
      updatedAt: $updatedAt
      description: $description
      product: $product
    ) {
      ...ShoppingListItemWithoutProductData
    }
  }
`);

export const deleteShoppingListItemDocument = graphql(`
  mutation deleteShoppingListItem($listId: String!, $id: String!) {
    deleteListItem(listId: $listId, id: $id) {
      id
      listId
    }
  }
`);

export const completeAllShoppingListItemsDocument = graphql(`
  mutation completeAllShoppingListItems($listId: String!, $reset: Boolean!) {
    completeAllListItems(listId: $listId, reset: $reset) {
      listId
    }
  }
`);

export const createListShareURLDocument = graphql(`
  mutation createListShareURL($listId: String!) {
    createListShareURL(listId: $listId) {
      url
    }
  }
`);

export const removeListShareDocument = graphql(`
  mutation removeListShare($listId: String!) {
    removeListShare(listId: $listId) {
      listId
    }
  }
`);

export const acceptListShareUrlDocument = graphql(`
  mutation acceptListShareUrl($code: String!) {
    acceptListShare(code: $code) {
      list {
        name
        id
        thumbnails
        membersCount
        isShared
        isOwner
        totalUncheckedItems
        totalItems
        subType: subTypeV2
      }
    }
  }
`);

export const removeListMemberDocument = graphql(`
  mutation removeListMember($listId: String!, $memberId: String!) {
    removeListMember(listId: $listId, memberId: $memberId) {
      listId
      memberId
    }
  }
`);

export const createOrUpdateListItemsDocument = graphql(`
  mutation createOrUpdateListItems(
    $listId: String!
    $items: [CreateOrUpdateListItemsItem!]!
    $placeId: String!
    $ensignCountryCode: EnsignCountryCode!
    $ignoreExistingQuantity: Boolean
  ) {
    createOrUpdateListItems(
      listId: $listId
      items: $items
      ensignCountryCode: $ensignCountryCode
      placeId: $placeId
      ignoreExistingQuantity: $ignoreExistingQuantity
    ) {
      items {
        ...ShoppingListItem
      }
      unprocessedItems {
        technicalArticleNumber
      }
    }
  }
`);
