/*
 * Draws the heading over a group of basket rows, going by the type of the section: a warning for
 * unavailable products, the name of a category, or a shop with its logo. The early returns narrow
 * the type, and what is left is drawn as a shop. A new kind of section therefore needs its own
 * branch before that point.
 */
import { StoreType } from '@/api/schema/enums';
import { View } from 'react-native';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import type { BasketSection } from '../../domain/groupBasketItems';
import { isTerraviShopSelected } from '../../domain/isTerraviShopSelected';

export function PektoBasketSectionHeader({ section }: { section: BasketSection }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  if (section.type === 'unavailable')
    return (
      <SectionHeader
        icon="FunctionalWarningCircle"
        iconColor={theme.colors.errorForeground}
        title={t('pekto:Basket.UnavailableProducts.Title')}
      />
    );
  // A category without a name gets no heading, and its rows follow straight on.
  if (section.type === 'category')
    return section.categoryName ? <SectionHeader title={section.categoryName} /> : null;

  // One check picks both logo and name, so they can't disagree. A shop that isn't recognised as
  // Terravi is shown as Harvel.
  const isTerravi = isTerraviShopSelected(section.shopName);
  return (
    <View style={styles.shop}>
      <Icon
        source={getStoreLogoIcon(isTerravi ? StoreType.Terravi : StoreType.Harvel, 'freeform')}
        color={theme.colors.colorNeutral900}
      />
      <Text.Header5>
        {t(isTerravi ? 'GlobalComponents.Store.Terravi' : 'GlobalComponents.Store.Harvel')}
      </Text.Header5>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
}));
