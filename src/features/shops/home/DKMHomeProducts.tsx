import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useDKMFavorites } from '@/features/favorites';
import { DKMProductsSwimlane } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { DKMActionsForYouSwimLane } from '../personalProducts/DKMActionsForYouSwimLane';
import { useDKMThematicSwimlanes } from './useDKMThematicSwimlanes';

/** Strips of products: the customer's own, or those of the editors. */
export const DKMHomeProducts = ({ part }: { part: 'personal' | 'thematic' }) =>
  part === 'personal' ? (
    <>
      <Favorites />
      <DKMActionsForYouSwimLane />
    </>
  ) : (
    <ThematicSwimlanes />
  );

const FAVORITES = { list: 'favorites' };

function Favorites() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isOn = useFeatureFlag('favorites');
  const { favorites } = useDKMFavorites({ limit: 5, enabled: isOn });
  if (!isOn || favorites.length === 0) return null;
  return (
    <DKMProductsSwimlane
      isLoading={false}
      products={favorites}
      icon="ToolsFavouriteInactive"
      title={t('dkm:Stores.StoreOverview.Favorites.Title')}
      tracking={FAVORITES}
      navigate={() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_FAVORITES_NAVIGATOR',
          params: {
            screen: 'FAVORITES_OVERVIEW_SCREEN',
            params: { shop: 'dkm', presentation: 'modal', themeName: 'dkm' },
          },
        })
      }
    />
  );
}

const THEMATIC = { list: 'thematic swimlane' };

function ThematicSwimlanes() {
  const navigation = useNavigation();
  const { thematicSwimlanes, isLoading } = useDKMThematicSwimlanes();
  return thematicSwimlanes.map(({ assortmentTitle, subTitle, products }, index) => (
    <DKMProductsSwimlane
      key={assortmentTitle}
      isLoading={isLoading}
      products={products ?? []}
      title={assortmentTitle ?? ''}
      subTitle={subTitle ?? undefined}
      tracking={THEMATIC}
      navigate={() => navigation.navigate('DKM_THEMATIC_PRODUCTS_SCREEN', { index })}
    />
  ));
}
