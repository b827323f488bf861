import { useNavigation } from '@react-navigation/native';
import { useDKMFavorites } from '@/features/favorites';
import { DKMProductsSwimlane } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { useDKMThematicSwimlanes } from './useDKMThematicSwimlanes';
import { useOpenFavorites } from './useOpenFavorites';

const FAVORITES = { list: 'favorites' };

/** The newest of the customer's favourites. */
export function DKMHomeFavoritesSwimLane() {
  const { t } = useTranslation();
  const openFavorites = useOpenFavorites('dkm');
  const { favorites } = useDKMFavorites({ limit: 5 });
  if (favorites.length === 0) return null;
  return (
    <Profiler name="DKM_HOME_FAVORITES_SWIMLANE" updateProps={{ favorites }}>
      <DKMProductsSwimlane
        isLoading={false}
        products={favorites}
        icon="ToolsFavouriteInactive"
        title={t('dkm:Stores.StoreOverview.Favorites.Title')}
        tracking={FAVORITES}
        navigate={openFavorites}
      />
    </Profiler>
  );
}

const THEMATIC = { list: 'thematic swimlane' };

/** What the editors have put together, at the prices of the customer's store. */
export function DKMHomeThematicSwimlanes() {
  const navigation = useNavigation();
  const { thematicSwimlanes, isLoading } = useDKMThematicSwimlanes();
  return (
    <Profiler
      name="DKM_HOME_ACTIONS_FOR_YOU_SWIMLANE"
      interactive={!isLoading}
      updateProps={{ thematicSwimlanes, isLoading }}
    >
      {thematicSwimlanes.map(({ assortmentTitle, subTitle, products }, index) => (
        <DKMProductsSwimlane
          key={assortmentTitle}
          isLoading={isLoading}
          products={products ?? []}
          title={assortmentTitle ?? ''}
          subTitle={subTitle ?? undefined}
          tracking={THEMATIC}
          navigate={() => navigation.navigate('DKM_THEMATIC_PRODUCTS_SCREEN', { index })}
        />
      ))}
    </Profiler>
  );
}
