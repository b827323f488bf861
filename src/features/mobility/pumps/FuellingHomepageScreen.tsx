/*
 * Decides which step of fuelling the customer sees. One hook supplies the state of the set-up and
 * the history, another says whether a session is still loading, and the first check that applies
 * picks the screen. The overview comes last. Its button sets a parameter on the current route,
 * which makes this same screen render again and choose the transaction.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { FABFlatList } from '@/ui/lists/FABFlatList';
import { MenuItem } from '@/ui/lists/MenuItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { EmptyList } from '../history/EmptyList';
import { getDiscountScreen } from './discount/useFuelDiscount';
import { FuellingHistoryItem, getFuellingKey } from './history/FuellingHistoryItem';
import { FuellingSetUpScreen } from './setUp/FuellingSetUpScreen';
import { FuellingTransactionScreen } from './transaction/FuellingTransactionScreen';
import { useFuellingStatus } from './useFuellingStatus';
import { useRedirectToTransactionEffect } from './useRedirectToTransactionEffect';

/** Where fuelling begins: with what is missing for it, with the pumps, or with what was fuelled before. */
export function FuellingHomepageScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'FUELLING_HOMEPAGE_SCREEN'>>();
  const status = useFuellingStatus();
  // While this is true the spinner stays, so neither the set-up nor the overview appears before
  // the session is known.
  const isLoadingSession = useRedirectToTransactionEffect();
  const { isLoadingFuelStatus, isErrorStatus, hasFuellingSetup, retryStatus } = status;
  // During loading the title assumes that the set-up is done, so it doesn't change for customers
  // who have one. The set-up title appears when loading has ended without a set-up, which includes
  // a failed status.
  useNavTitle(
    t(
      `Profile.Fuelling.${hasFuellingSetup || isLoadingFuelStatus ? 'Overview' : 'SetUp'}.FeatureTitle`,
    ),
  );

  // The order of these checks matters. With a failed or unfinished status `hasFuellingSetup` can't
  // be relied on, so both cases are handled before it is read; otherwise a customer who is set up
  // could be sent through the set-up again.
  if (isErrorStatus) return <FailureState onRetry={retryStatus} />;
  if (isLoadingFuelStatus || isLoadingSession) return <ActivityIndicator />;
  // Comes before the route parameter, so `startFuelling` can't skip a missing set-up.
  if (!hasFuellingSetup) return <FuellingSetUpScreen />;
  // Comes before the history check, so starting to fuel doesn't wait for the history to load. The
  // parameters may be absent, hence the `?.`.
  if (params?.startFuelling) return <FuellingTransactionScreen />;
  if (status.isLoadingHistory) {
    return <ListContentLoaders testID={makeTestID('fuellingHomepageScreenContentLoaders')} />;
  }
  return <Overview {...status} />;
}

/**
 * The props have the type of the hook's result, so the screen can spread its whole status and a
 * change in the hook shows up here as a type error.
 */
function Overview({
  recentHistory,
  isError,
  retryHistory,
  isEnrolled,
  discount,
}: ReturnType<typeof useFuellingStatus>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Header and footer are there for an empty list too, so device security and discount can still
  // be reached when the history fails. With no rows, `isError` picks both the text and whether
  // there is a retry. The link to the full history needs at least one row. `isEnrolled` decides
  // whether the security item shows the existing protection or starts securing the device.
  return (
    <FABFlatList
      contentContainerStyle={COLUMN}
      data={recentHistory}
      keyExtractor={getFuellingKey}
      renderItem={({ item }) => <FuellingHistoryItem item={item} />}
      ListHeaderComponent={
        <SectionHeader title={t('Profile.Fuelling.Overview.SectionBreak.LastRefuelling')} />
      }
      ListEmptyComponent={
        <EmptyList
          text={
            isError
              ? t('errors:Profile.Fuelling.History.HeroMessage')
              : t('Profile.Fuelling.History.NoFuellingData')
          }
          onRetry={isError ? retryHistory : undefined}
        />
      }
      ListFooterComponent={
        <>
          {recentHistory.length > 0 && (
            <MenuItem
              title={t('Profile.Fuelling.Overview.MenuCardTitle.History')}
              onPress={() => navigation.navigate('FUELLING_HISTORY_SCREEN')}
            />
          )}
          <SectionHeader title={t('Profile.Fuelling.Overview.SectionBreak.Settings')} />
          <MenuItem
            title={t('Profile.Fuelling.Overview.SecureDevice.Title')}
            subtitle={t('Profile.Fuelling.Overview.SecureDevice.Subtitle')}
            onPress={() =>
              navigation.navigate(
                isEnrolled ? 'FUELLING_SHOW_DEVICE_SECURITY' : 'FUELLING_SECURE_YOUR_DEVICE',
              )
            }
          />
          <MenuItem
            title={t('Profile.Fuelling.Overview.Discount.Title')}
            onPress={() => navigation.navigate(getDiscountScreen(discount))}
          />
        </>
      }
      fabPermanentExpanded
      fabText={t('Profile.Fuelling.Overview.FloatingButton')}
      fabOnPress={() => navigation.setParams({ startFuelling: true })}
      testID={makeTestID('fuelRecentHistoryList')}
    />
  );
}
