import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { ShopShortcuts } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { getPageName } from '@/navigation/pageName';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** The ways into the web shop that customers take most. */
export const PektoShopShortcuts = memo(function PektoShopShortcuts({
  isLoading,
}: {
  isLoading: boolean;
}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasFavorites = useFeatureFlag('favorites');
  const hasRecipes = useFeatureFlag('recipes');
  if (isLoading) return <PektoShortcutsLoader />;
  return (
    <ShopShortcuts
      shortcuts={[
        {
          title: t('pekto:Home.Shortcuts.Assortment'),
          iconSource: 'ToolsAssortment',
          onPress: () =>
            navigation.navigate('PEKTO_ASSORTMENT_SCREEN', {
              trackingName: getPageName(
                'PEKTO_ASSORTMENT_SCREEN',
                t('pekto:Assortment.FeatureTitle'),
              ),
            }),
        },
        hasFavorites && {
          title: t('pekto:Home.Shortcuts.Favorites'),
          iconSource: 'ToolsFavouriteInactive',
          onPress: () =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_FAVORITES_NAVIGATOR',
              params: {
                screen: 'FAVORITES_OVERVIEW_SCREEN',
                params: { shop: 'pekto', presentation: 'modal', themeName: 'pekto' },
              },
            }),
        },
        {
          title: t('pekto:Home.Shortcuts.Promos'),
          iconSource: 'ToolsPromotions',
          onPress: () =>
            navigation.navigate('PEKTO_PROMOTIONS_SCREEN', {
              trackingName: getPageName(
                'PEKTO_PROMOTIONS_SCREEN',
                t('pekto:Promotions.FeatureTitle'),
              ),
            }),
        },
        hasRecipes && {
          title: t('pekto:Home.Shortcuts.Recipes'),
          iconSource: 'ToolsRecipes',
          onPress: () => navigation.navigate('PEKTO_RECIPES_NAVIGATOR'),
        },
      ]}
    />
  );
});

function PektoShortcutsLoader() {
  return (
    <View
      {...accessibilityProps({ accessibilityState: { busy: true } })}
      style={{ marginHorizontal: DIMENSIONS.spacing.m }}
    >
      <Skeleton width={WIDTH} height={HEIGHT} shapes={SHAPES} />
    </View>
  );
}

const WIDTH = Metrics.width - 2 * DIMENSIONS.spacing.m;
const HALF = WIDTH / 2 - DIMENSIONS.spacing.s;
const HEIGHT = 6 * Metrics.gridSize;
const SHAPES = [
  { x: 0, y: 0, width: HALF, height: HEIGHT, radius: 10 },
  { x: WIDTH - HALF, y: 0, width: HALF, height: HEIGHT, radius: 10 },
];
