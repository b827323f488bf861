/*
 * Builds the list of badges for a product from its promotions, its availability and the purchase
 * history. Each condition is tested on its own and appends at most one badge, so the order of the
 * tests is the order on screen. A gift's badge can also open a bottom sheet with the period of the
 * offer.
 */
import { useMemo } from 'react';
import type { ServiceType } from '@/api/schema';
import { isHomeDeliveryService } from '@/features/ecommerce/basket';
import { isFalseBoolean, type ProductBadgeProps, type PromotionLine } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { containsOnlineOnlyPromo, findFreeProductPromo } from '../domain/promotionFinders';
import { PektoFreeProductDescription } from './PektoFreeProductDescription';

type BadgeOptions = {
  promotions?: readonly PromotionLine[] | null;
  hasPreviouslyBoughtProduct?: boolean;
  /** Only `false` says that it can't be had; what isn't stated says nothing. */
  showAsAvailable?: boolean | null;
  /** A gift can be asked about. */
  withFreeProductBottomSheet?: boolean;
  /** Of the customer's handover point. */
  serviceType?: ServiceType | null;
};

/** What is worth saying about a product of the web shop, the most important first. */
export function useProductBadges({
  promotions,
  hasPreviouslyBoughtProduct = false,
  showAsAvailable,
  withFreeProductBottomSheet = false,
  serviceType,
}: BadgeOptions): ProductBadgeProps[] {
  const { t } = useTranslation();
  const { colorPrimary200, colorPrimary500 } = useThemedStyles().theme.colors;
  const { showBottomSheet } = useBottomSheetActions();
  // Recomputed only when an input changes. The promotions count by identity, so a caller that
  // builds a new array at each render gets new badges each time.
  return useMemo(() => {
    const badges: ProductBadgeProps[] = [];
    // Shared by the two promotion badges; the others bring no colours of their own.
    const highlighted = { backgroundColor: colorPrimary200, color: colorPrimary500 };
    const gift = findFreeProductPromo(promotions);
    if (gift) {
      const { startDate, endDate } = gift;
      badges.push({
        ...highlighted,
        text: t('pekto:ProductTile.Labels.FreeProduct'),
        ...(withFreeProductBottomSheet && {
          pressableIcon: 'FunctionalQuestionCircle',
          // The dates are those of the gift found above, so the sheet explains the same promotion
          // as the badge. When the sheet isn't asked for, the spread of false adds neither icon
          // nor handler.
          onIconPressed: () =>
            showBottomSheet({
              component: <PektoFreeProductDescription startDate={startDate} endDate={endDate} />,
              props: { withHandle: false },
            }),
        }),
      });
    }
    // The service type only chooses the wording here; it doesn't make a product unavailable. Null
    // and undefined give no badge.
    if (isFalseBoolean(showAsAvailable)) {
      badges.push({
        text: t(
          isHomeDeliveryService(serviceType)
            ? 'pekto:ProductTile.Labels.HomeDeliveryNotAvailable'
            : 'pekto:ProductTile.Labels.HandoverPointNotAvailable',
        ),
      });
    }
    if (hasPreviouslyBoughtProduct)
      badges.push({ text: t('pekto:ProductTile.Labels.PreviouslyBought') });
    if (containsOnlineOnlyPromo(promotions))
      badges.push({ ...highlighted, text: t('pekto:ProductTile.Labels.OnlinePromo') });
    // A gift that is unavailable and was bought before gives three badges, in that order; with
    // nothing to say the list is empty.
    return badges;
  }, [
    colorPrimary200,
    colorPrimary500,
    hasPreviouslyBoughtProduct,
    promotions,
    serviceType,
    showAsAvailable,
    showBottomSheet,
    t,
    withFreeProductBottomSheet,
  ]);
}
