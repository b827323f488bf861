import type { StyleProp, ViewStyle } from 'react-native';
import type { Unit } from '@/api/schema';
import type { ChangeMethod, ProductBadgeProps } from '@/features/products';
import type { ListableProduct } from '../domain/listableProduct';
import type { ShoppingListItem } from '../domain/listTypes';

export type CreateLine = {
  product: ListableProduct;
  quantity?: number | null;
  unit?: Unit | null;
};
export type UpdateLine = {
  tracking: { list_method: ChangeMethod };
  variables: { item: ShoppingListItem; quantity: number; unit: Unit };
};
export type DeleteLine = { item: ShoppingListItem; isSwipeAction: boolean };

/** What the tiles of both store brands understand. */
export type StoreBrandTileProps = {
  product: ListableProduct;
  /** Also for an item that is ticked off: the host takes the tick away. */
  onCreate: (line: CreateLine) => void;
  onUpdate: (change: UpdateLine) => void;
  onDelete: (line: DeleteLine) => void;
  direction?: 'horizontal' | 'vertical';
  /** Of the quantity sheet. */
  rounded?: boolean;
  /** Of the card; a row has no use for it. */
  containerStyle?: StyleProp<ViewStyle>;
  badge?: ProductBadgeProps;
  isFavorite?: boolean;
  onFavorite?: () => void;
  onPress?: () => void;
  /** The list button then swaps instead of adding. */
  onSwapButtonPress?: () => void;
  /** Shows "Find alternative" under the name. */
  onPressFindAlternatives?: () => void;
  /** Of the swap button. */
  isActionButtonDisabled?: boolean;
  showEcoScoreLabel?: boolean;
  showNutriScoreLabel?: boolean;
  showAvailabilityChannels?: boolean;
  isPromotionClickable?: boolean;
  /** `null`, not stated: without list button, but with its price. */
  isAvailableProduct?: boolean;
  /** Where the tile stands in its list, so that the keyboard doesn't cover it. */
  scrollIndex?: number;
  showPrice?: boolean;
  showCombineText?: boolean;
};
