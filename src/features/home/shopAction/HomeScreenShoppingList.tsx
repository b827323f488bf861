/*
 * Previews one of the customer's shopping lists, or draws a loader, a failure with a retry, or an
 * invitation. toAnswer turns the request into a single state, and the states without a usable list
 * are dealt with first.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { ListSubTypeV2 as ListSubType } from '@/api/schema/enums';
import { toAnswer } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { ShoppingListPreview, type ShoppingListSummary, useShoppingLists } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeScreenShopActionFailure } from './HomeScreenShopActionFailure';
import { HomeScreenShoppingListCTA } from './HomeScreenShoppingListCTA';
import { HomeScreenShoppingListLoader } from './HomeScreenShoppingListLoader';

/** The first list that the customer can use, or the way to one. */
export const HomeScreenShoppingList = memo(function HomeScreenShoppingList() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasDkm = useFeatureFlag('dkm');
  const hasRilo = useFeatureFlag('rilo');
  const lists = toAnswer(useShoppingLists());
  if (lists.is === 'unknown') return <HomeScreenShoppingListLoader />;
  if (lists.is === 'failed') return <HomeScreenShopActionFailure onRetry={lists.retry} />;

  // Takes the first match in the order of the answer. Transversal lists count whatever the flags
  // say, the other two kinds only with their own flag on. Given a Rilo list and then a Transversal
  // one, with rilo off, the second is chosen.
  const list = (lists.is === 'some' ? lists.value : []).find(
    ({ subType }) =>
      subType === ListSubType.Transversal ||
      (subType === ListSubType.Rilo && hasRilo) ||
      (subType === ListSubType.Dkm && hasDkm),
  );
  // Reached without any lists, but also when there are lists and none is of a usable kind.
  if (!list) {
    return (
      <HomeScreenShoppingListCTA
        title={t('Home.FeatureCard.ShoppingList.Title')}
        description={t('Home.FeatureCard.ShoppingList.Description')}
        icon="FunctionalListEmpty"
        buttonTitle={t('Home.FeatureCard.ShoppingList.PrimaryButton')}
        onPress={() => navigation.navigate('SHOPPING_LIST_NAVIGATOR')}
      />
    );
  }
  return (
    <ShoppingListPreview
      isCard
      shoppingList={list}
      onPress={() => navigation.navigate('SHOPPING_LIST_NAVIGATOR', getScreen(list))}
    />
  );
});

/**
 * Only the transversal screen is told which list to open. It is also the fallback, so a kind newly
 * admitted by the filter above needs a line here too, or it opens as transversal.
 */
function getScreen({ id, subType }: ShoppingListSummary) {
  if (subType === ListSubType.Dkm) return { screen: 'DKM_SHOPPING_LIST_ITEMS_SCREEN' } as const;
  if (subType === ListSubType.Rilo) return { screen: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' } as const;
  return { screen: 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN', params: { listId: id } } as const;
}
