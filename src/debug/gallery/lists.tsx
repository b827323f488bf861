/*
 * Shows the same list row in two settings: as an entry on a shopping list, with a checkbox and a
 * quantity, and as a search result that can be added to a list. Each component gathers the common
 * props in a row object and spreads it over two products, a short one with a picture and a long
 * one without. Apart from the checkbox, the handlers do nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Unit } from '@/api/schema/enums';

import { type ShoppingListItem, TransversalListItem } from '@/features/lists';
import { FavoriteButton } from '@/ui/buttons/FavoriteButton';
import { Text } from '@/ui/text/Text';

/**
 * The drawing has to be encoded, because a bare # in a data address starts a fragment: the fill
 * #4a90c2 becomes %234a90c2.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 90"><path fill="#4a90c2" d="M20 0h20v20l15 15v55H5V35l15-15Z"/></svg>',
)}`;
const MILK = {
  technicalArticleNumber: '1',
  longName: 'Halfvolle melk 1 l',
  image: { thumbnail: PICTURE },
};
/**
 * The opposite of MILK: a name long enough to test wrapping, and null where the picture would be.
 */
const LONG = {
  technicalArticleNumber: '2',
  longName: 'Driehoekssandwich met gerookte zalm, roomkaas, dille en een heel lange naam 2 × 180 g',
  image: null,
};

/**
 * Builds only the fields shown here and casts the rest away, so any other field of the item reads
 * as undefined. For example, itemOf(0.5, Unit.Kilogram) gives an open item, with completedAt null,
 * of half a kilogram.
 */
const itemOf = (quantity: number, unitCode: Unit) =>
  ({ completedAt: null, product: { quantity, unitCode } }) as ShoppingListItem;

const ignore = () => {};
const shops = <Text.Label>Harvel · Pikwell</Text.Label>;

export function TransversalListItemOnAList() {
  // Shared by both rows, so checking one checks the other.
  const [isChecked, setIsChecked] = useState(false);
  const row = {
    checkboxChecked: isChecked,
    onPressCheckbox: () => setIsChecked(!isChecked),
    onPressListItem: ignore,
    onPressActionInfoButton: ignore,
    availabilityChannels: shops,
    favoriteButton: <FavoriteButton isFavorite accessibilityLabel="Favourite" onPress={ignore} />,
  };
  return (
    <View>
      <TransversalListItem {...row} product={MILK} transversalListItem={itemOf(2, Unit.Piece)} />
      <TransversalListItem
        {...row}
        product={LONG}
        transversalListItem={itemOf(0.5, Unit.Kilogram)}
        disabledActionInfoButton
      />
    </View>
  );
}

export function TransversalListItemOfASearch() {
  // Without transversalListItem and the checkbox props; onPressAddToList takes their place.
  const row = {
    onPressListItem: ignore,
    onPressAddToList: ignore,
    favoriteButton: (
      <FavoriteButton isFavorite={false} accessibilityLabel="Favourite" onPress={ignore} />
    ),
  };
  return (
    <View>
      <TransversalListItem {...row} product={MILK} badge={{ text: 'Recently purchased' }} />
      <TransversalListItem {...row} product={LONG} availabilityChannels={shops} />
    </View>
  );
}
