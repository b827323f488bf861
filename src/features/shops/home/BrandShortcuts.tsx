import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { ShopShortcuts } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { Brand } from '../brand';

type Props = {
  brand: Brand['name'];
  openAssortment: () => void;
  openFavorites: () => void;
  openPromotions: () => void;
  openRecipes: () => void;
};

/** The four ways into a brand's shop. */
export function BrandShortcuts({ brand, ...open }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasFavorites = useFeatureFlag('favorites');
  const hasRecipes = useFeatureFlag('recipes');
  return (
    <View style={styles.shortcuts}>
      <ShopShortcuts
        shortcuts={[
          {
            title: t(`${brand}:Stores.StoreOverview.shortcuts.assortment`),
            iconSource: 'ToolsAssortment',
            testID: makeTestID('AssortmentShortcut'),
            onPress: open.openAssortment,
          },
          hasFavorites && {
            title: t(`${brand}:Stores.StoreOverview.shortcuts.favorites`),
            iconSource: 'ToolsFavouriteInactive',
            testID: makeTestID('FavoritesShortcut'),
            onPress: open.openFavorites,
          },
          {
            title: t(`${brand}:Stores.StoreOverview.shortcuts.promos`),
            iconSource: 'ToolsPromotions',
            testID: makeTestID('PromotionsShortcut'),
            onPress: open.openPromotions,
          },
          hasRecipes && {
            title: t(`${brand}:Stores.StoreOverview.shortcuts.recipes`),
            iconSource: 'ToolsRecipes',
            testID: makeTestID('RecipesShortcut'),
            onPress: open.openRecipes,
          },
        ]}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  shortcuts: { paddingHorizontal: spacing.s, paddingBottom: spacing.l },
}));
