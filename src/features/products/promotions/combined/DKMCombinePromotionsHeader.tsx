/*
 * Draws the top of a combined promotion: two placeholder rows while loading, then the validity and
 * the steps. The promotion's data comes from the screen as props, but the items on the customer's
 * list are read here and handed to the steps to be counted against each tier.
 */
import { View } from 'react-native';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useCountedItems } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ShopsPromotionSteps } from '../../components/promotions/ShopsPromotionSteps';
import { ShopsPromotionValidityListItem } from '../../components/promotions/ShopsPromotionValidityListItem';
import { ShopsPromotionValidityListItemLoader } from '../../components/promotions/ShopsPromotionValidityListItemLoader';
import type { PromotionLine } from '../../domain/promotionLine';
import { getValidityPeriod } from '../../domain/validityPeriod';

type DKMCombinePromotionsHeaderProps = {
  isLoading: boolean;
  steps: readonly PromotionLine[];
  /**
   * Both dates are missing while the promotion loads, and the server may leave them null.
   */
  startDate?: string | null;
  endDate?: string | null;
};

/** Until when a promotion runs, and how far the customer's list goes towards each of its tiers. */
export function DKMCombinePromotionsHeader({
  isLoading,
  steps,
  startDate,
  endDate,
}: DKMCombinePromotionsHeaderProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The shared empty array keeps the same identity between renders, which a new one wouldn't.
  const lines = useCountedItems(ListSubType.Dkm) ?? EMPTY_ARRAY;
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render.
  if (isLoading) {
    return (
      <View style={COLUMN}>
        <ShopsPromotionValidityListItemLoader />
        <ShopsPromotionValidityListItemLoader />
      </View>
    );
  }
  // One missing date drops both, and the label then appears with empty places for them.
  const period = getValidityPeriod({ startDate, endDate });
  return (
    <StickyHeader stickyHeaderIndex={1} style={styles.header}>
      <ShopsPromotionValidityListItem
        label={t('dkm:Promotions.Combine.ValidUntil', {
          from: period?.startDate ?? '',
          to: period?.endDate ?? '',
        })}
      />
      <ShopsPromotionSteps promoSteps={steps} lines={lines} />
    </StickyHeader>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  header: { backgroundColor: colors.colorNeutral000 },
}));
