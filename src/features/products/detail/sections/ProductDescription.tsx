import { View, type StyleProp, type ViewStyle } from 'react-native';
import { AgeRestrictionUnit } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { YeltoBasicProduct } from '../../domain/product';

type ProductDescriptionProps = {
  description?: string | null;
  ageRestrictionAttributes?: YeltoBasicProduct['ageRestrictionAttributes'];
  containerStyle?: StyleProp<ViewStyle>;
};

export function ProductDescription({
  description,
  ageRestrictionAttributes,
  containerStyle,
}: ProductDescriptionProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { minimumAge, ageRestrictionUnit } = ageRestrictionAttributes ?? {};
  // The text speaks of years. From so many months on holds for toys and baby food, which anybody may buy.
  const isRestricted = Boolean(minimumAge) && ageRestrictionUnit !== AgeRestrictionUnit.Month;
  if (!description && !isRestricted) return null;
  return (
    <View style={[styles.block, containerStyle]}>
      {isRestricted && (
        <View style={styles.pill}>
          <Text.Subtext medium style={styles.age}>
            {t('ProductDetail.ProductDescription.AgeRestriction.Title', { minimumAge })}
          </Text.Subtext>
        </View>
      )}
      {Boolean(description) && <Text.Body>{description}</Text.Body>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  block: { gap: spacing.s, padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  pill: {
    alignSelf: 'flex-start',
    padding: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
  age: { color: colors.colorNeutral600 },
}));
