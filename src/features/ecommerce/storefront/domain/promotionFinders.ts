import { PromotionType } from '@/api/schema/enums';
import type { PromotionLine } from '@/features/products';

type Promotions = readonly PromotionLine[] | null | undefined;

export const findFreeProductPromo = (promotions: Promotions) =>
  promotions?.find(({ promotionType }) => promotionType === PromotionType.FreeProduct);

export const containsOnlineOnlyPromo = (promotions: Promotions): boolean =>
  promotions?.some(({ isOnlineOnly }) => isOnlineOnly) ?? false;
