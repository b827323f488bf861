/*
 * Draws previews of shopping lists in the states that change their look: empty, partly or fully
 * checked, shared, and of another subtype, as rows and as cards. Each case names only the fields
 * that differ, and draw fills in the rest from one base list.
 */
import { View } from 'react-native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { ShoppingListPreview, type ShoppingListSummary } from '@/features/lists';

/**
 * The base case: 5 items of which 2 are unchecked, so 3 are done.
 */
const LIST: ShoppingListSummary = {
  id: 'list',
  name: 'Weekend',
  subType: ListSubTypeV2.Transversal,
  thumbnails: [],
  isShared: false,
  isOwner: true,
  membersCount: 0,
  totalItems: 5,
  totalUncheckedItems: 2,
};
const BRAND = { ...LIST, subType: ListSubTypeV2.Dkm, totalItems: 12, totalUncheckedItems: 9 };

/**
 * The fields of a case are spread over LIST and win. The index is the key because the cases all
 * keep the same id.
 */
const draw = (lists: Partial<ShoppingListSummary>[], isCard = false) =>
  lists.map((list, index) => (
    <ShoppingListPreview
      key={index}
      shoppingList={{ ...LIST, ...list }}
      isCard={isCard}
      onPress={() => undefined}
    />
  ));

/**
 * The second and third case both have nothing unchecked; only totalItems, 0 against 5, separates
 * an empty list from a finished one.
 */
export const ShoppingListPreviews = () =>
  draw([
    {},
    { totalItems: 0, totalUncheckedItems: 0 },
    { totalUncheckedItems: 0 },
    { isShared: true, membersCount: 3, name: 'Everything for the birthday of grandmother' },
    { ...BRAND, thumbnails: ['', '', '', '', ''] },
    { ...BRAND, totalUncheckedItems: 2, thumbnails: ['', ''] },
    { ...BRAND, totalUncheckedItems: 0 },
  ]);

export const ShoppingListPreviewOnAHomeScreen = () => (
  <View style={{ padding: 16, gap: 16 }}>
    {draw([{}, { ...BRAND, thumbnails: ['', '', '', '', ''] }], true)}
  </View>
);
