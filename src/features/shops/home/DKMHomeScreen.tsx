/*
 * Lays out the main brand's home as a fixed header above one lazily loaded scroll of sections. The
 * screen fetches nothing itself: it registers one focus handler, picks the order of the sections
 * and passes on styles. The announcement, the shopping list preview and the contact row are small
 * local components, so their hooks run there and a change in their data renders that section again
 * and not the whole page. The order of the JSX is the order on the page.
 */
import { useNavigation } from '@react-navigation/native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import {
  ContactShopListItem,
  MediaSellingBanner,
  PublicServiceAnnouncement,
  useHomeCmsNotificationContent,
} from '@/features/home';
import { ShoppingListPreview, useDkmList } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { Profiler } from '@/identity/tracing/Profiler';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { LazyLoadChildren } from '@/ui/lists/LazyLoadChildren';
import { DKMActionsForYouSwimLane } from '../personalProducts/DKMActionsForYouSwimLane';
import { DKMHomeHeader } from './BrandHeader';
import { DKMHomeActionBanners, DKMHomeAemNotifications } from './DKMHomeEditorial';
import { DKMHomeFavoritesSwimLane, DKMHomeThematicSwimlanes } from './DKMHomeProducts';
import { DKMHomeThematicRecipes, DKMHomeWeeklyMenuRecipesSwimlane } from './DKMHomeRecipes';
import { DKMHomeSearchBar, DKMHomeStoreShortcuts } from './DKMHomeShortcuts';
import { DKMHomeCrowdIndicator, DKMStoreSelectionBanner } from './DKMHomeStore';

/**
 * All that belongs to the customer's store of the main brand, on one page. Each section reads its own data, and is
 * not there when it has nothing to show.
 */
export function DKMHomeScreen() {
  // The function itself is handed over, not its result, so it runs on the focus event and not
  // during render. One registration here covers the page, and the sections in this file need none
  // of their own.
  useScreenFocusEvent(refetchFailed);
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <DKMHomeHeader />
      <BannerTrackingProvider
        Component={LazyLoadChildren}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <DKMHomeSearchBar />
        <DKMHomeStoreShortcuts />
        <DKMPublicServiceAnnouncement />
        <DKMHomeAemNotifications />
        <DKMHomeShoppingListPreview />
        <FeatureFlag flag="dkmHomeMediaSellingBanner">
          <MediaSellingBanner
            mboxName="homepage_dkm_mediabanner"
            containerStyle={styles.advertisement}
          />
        </FeatureFlag>
        <DKMHomeFavoritesSwimLane />
        <DKMActionsForYouSwimLane />
        <DKMStoreSelectionBanner />
        <DKMHomeCrowdIndicator />
        <DKMHomeWeeklyMenuRecipesSwimlane />
        <DKMHomeThematicRecipes />
        <DKMHomeThematicSwimlanes />
        <DKMHomeActionBanners />
        <DKMHomeContactShop />
      </BannerTrackingProvider>
    </>
  );
}

/**
 * Calls the notification hook while building the props. It runs on each render without a
 * condition, as hooks must, and its result goes on unchanged: what to do without a notification is
 * left to PublicServiceAnnouncement.
 */
function DKMPublicServiceAnnouncement() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PublicServiceAnnouncement
      notification={useHomeCmsNotificationContent()}
      testID="dkmPublicServiceAnnouncement"
      closeTestID="dkmPublicServiceAnnouncementCloseButton"
      containerStyle={styles.announcement}
    />
  );
}

/**
 * The list is read above the feature flag, so the hook runs whether the flag is on or off; the
 * flag governs only what is drawn.
 */
function DKMHomeShoppingListPreview() {
  const navigation = useNavigation();
  const { data: list } = useDkmList();
  // The Profiler stays mounted while the list is absent and so sees it arrive: interactive goes
  // from false to true at that moment. Moving the condition around the Profiler would lose that
  // change. A list object without items is truthy too, and counts as arrived.
  return (
    <FeatureFlag flag="lists">
      <Profiler
        name="DKM_HOME_SHOPPING_LIST_PREVIEW"
        interactive={Boolean(list)}
        updateProps={{ list }}
      >
        {list && (
          <ShoppingListPreview
            shoppingList={list}
            onPress={() => navigation.navigate('DKM_SHOPPING_LIST_ITEMS_SCREEN')}
          />
        )}
      </Profiler>
    </FeatureFlag>
  );
}

/**
 * The route gets the brand as 'harvel', not as the 'dkm' that the shortcuts and translation keys
 * use.
 */
function DKMHomeContactShop() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ContactShopListItem
      title={t('dkm:Stores.StoreOverview.ContactHarvel.Title')}
      subtitle={t('dkm:Stores.StoreOverview.ContactHarvel.Subtitle')}
      onPress={() => navigation.navigate('CUSTOMER_SERVICES_CONTACTUS', { storeType: 'harvel' })}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { paddingBottom: spacing.l },
  announcement: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  advertisement: { marginVertical: spacing.l },
}));
