import { View } from 'react-native';
import { PektoPromotionCodeType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { PektoBasket } from '../../domain/basketLine';
import { PektoPromotionCodeBadge } from './PektoPromotionCodeBadge';
import { PriceRow } from './PriceRow';
import { TitleWithQuestion } from './TitleWithQuestion';

type PromotionCodeRowsProps = {
  promotionCode: PektoBasket['promotionCode'];
  onEnterCode: () => void;
  onExplain: () => void;
};

/** What a promotion code saves. Without one that counts: the way to enter it. */
export function PromotionCodeRows({
  promotionCode,
  onEnterCode,
  onExplain,
}: PromotionCodeRowsProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasPromotionCodes = useFeatureFlag('pektoPromotionCodes');
  if (!promotionCode?.isValid || !promotionCode.code) {
    return (
      <ListItem
        bottomDivider
        testID={makeTestID('doYouHaveAPromoCode')}
        onPress={onEnterCode}
        containerStyle={styles.question}
      >
        <ListItem.Content>
          <Text.Body medium>
            {t('pekto:Checkout.Summary.Price.PromoCodeText.ListItem.Title')}
          </Text.Body>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    );
  }
  if (!hasPromotionCodes) return null;
  return (
    <View style={styles.applied}>
      <PriceRow
        accessible={false}
        title={
          <TitleWithQuestion
            title={t('pekto:Checkout.Summary.Price.PromotionCode.ListItem.Title')}
            onPress={onExplain}
          />
        }
      >
        <Text.Body style={styles.saved}>
          {promotionCode.type === PektoPromotionCodeType.Gadget
            ? `+ ${t('pekto:Checkout.Summary.Price.PromotionCode.ListItem.Gadget')}`
            : `- ${formatPriceAmount({ amount: promotionCode.discount ?? 0 })}`}
        </Text.Body>
      </PriceRow>
      <PektoPromotionCodeBadge promotionCode={promotionCode.code} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  // Stands on white in a sheet, on grey in the checkout.
  question: { paddingHorizontal: 0, paddingVertical: spacing.s, backgroundColor: 'transparent' },
  applied: {
    paddingBottom: spacing.s,
    borderBottomWidth: 1,
    borderColor: colors.colorNeutral200,
  },
  saved: { color: getReadableSuccess(colors, isDark) },
}));
