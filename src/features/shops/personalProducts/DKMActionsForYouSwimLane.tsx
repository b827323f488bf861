/*
 * Hands the offers and their loading state to a swimlane that leads on to the overview screen. The
 * hook turns a query without data into an empty list, so the swimlane gets an array in any case,
 * and the profiler counts the lane as interactive once loading has ended.
 */
import { useNavigation } from '@react-navigation/native';
import { DKMProductsSwimlane } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { useDKMActionsForYouProducts } from './personalProducts';

/**
 * Kept outside the component so that the swimlane gets the same tracking object on every render.
 */
const ACTIONS = { list: 'actions for you' };

/** Offers that suit the customer. */
export function DKMActionsForYouSwimLane() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { products, isLoading } = useDKMActionsForYouProducts();
  return (
    <Profiler
      name="DKM_ACTIONS_FOR_YOU_SWIMLANE"
      interactive={!isLoading}
      updateProps={{ products }}
    >
      <DKMProductsSwimlane
        isLoading={isLoading}
        products={products}
        numberOfProducts={6}
        title={t('dkm:Stores.StoreOverview.ActionsForYou.Title')}
        subTitle={t('dkm:Stores.StoreOverview.ActionsForYou.SubTitle')}
        tracking={ACTIONS}
        navigate={() => navigation.navigate('DKM_ACTIONS_FOR_YOU_OVERVIEW_SCREEN')}
      />
    </Profiler>
  );
}
