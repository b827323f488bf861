import type { ReactNode } from 'react';
import type { NutriScore, EcoScore } from '@/api/schema';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProductPrice, ProductPrice2 } from '../../domain/product';
import type { PromotionLine } from '../../domain/promotionLine';
import type { ProductBadgeProps } from '../images/ProductBadge';

/** What both tiles understand. Without `onPressFavorite` there is no heart. */
export type ProductTileProps = {
  productName?: string | null;
  imageUrl?: string | null;
  price?: ProductPrice | null;
  price2?: ProductPrice2 | null;
  promotions?: PromotionLine[] | null;
  badge?: ProductBadgeProps;
  /** `false` hides the price; what isn't stated (`null`) only dims the picture. */
  isAvailable?: boolean | null;
  showPrice?: boolean;
  isFavorite?: boolean;
  onPressFavorite?: () => void;
  onPress?: () => void;
  /** Gets the promotion's id. Without it promotions can't be pressed. */
  onPressPromotion?: (promotionId: string) => void;
  showCombineText?: boolean;
  /** What the sheet covers is then hidden from screen readers. */
  hasQuantityPickerOpen?: boolean;
  renderTopLeftIcon?: ReactNode;
  renderBottomLeftIcon?: ReactNode;
  /** Beside the price. */
  renderButtonComponent?: ReactNode;
  /** The open `ShopsProductActionSheet`; it covers the tile. */
  renderActionsheetComponent?: ReactNode;
};

export type HorizontalProductTileProps = ProductTileProps & {
  nutriScoreLabel?: NutriScore | null;
  /** Shown where there is no nutri-score. */
  ecoScoreLabel?: EcoScore | null;
  onPressDisabled?: boolean;
  /** Under the name. */
  renderSubheaderComponent?: ReactNode;
  /** Under the price. */
  renderSubFooterComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export type VerticalProductTileProps = ProductTileProps & { containerStyle?: StyleProp<ViewStyle> };
