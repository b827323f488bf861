/*
 * Lays out the landing page of the promotions: an invitation card behind a feature flag, a search
 * bar that sticks to the top, a link to the full list, then folder banners and a swim lane. Two
 * loading flags decide how much of it is shown. The first holds back the whole page, the second
 * just the part below the link. The header is set outside Offline.State, so it doesn't depend on
 * the connection.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import {
  CustomerPreferencePromotionActionCard,
  useCustomerPreferenceHasPromotionAction,
} from '@/features/privacy';
import { DKMActionsForYouSwimLane } from '@/features/shops';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { useDKMPromotionsFolderBanners } from '../data/useDKMPromotionsFolderBanners';
import { PromotionsFrame } from '../PromotionsFrame';
import { usePromotionsNavHeader } from '../usePromotionsNavHeader';
import { FolderBanners } from './FolderBanners';

/** The ways into the promotions of the main brand. */
export const DKMAggregatedPromotionsOverviewScreen = () => (
  <PromotionsFrame>
    <Overview />
  </PromotionsFrame>
);

function Overview() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const title = t('dkm:Stores.PromotionsOverview.ScreenTitle');
  // The title is a string and compared by value, so the header gets a new record only when the
  // text itself changes, as with another language.
  usePromotionsNavHeader(useMemo(() => ({ title }), [title]));
  return (
    <View style={styles.screen}>
      <Offline.State>
        <Ways />
      </Offline.State>
    </View>
  );
}

/**
 * Reads nothing but the loading flags. FolderBanners calls the same hook again for the banners
 * themselves.
 */
function Ways() {
  const { isLoading: isInvitationLoading } = useCustomerPreferenceHasPromotionAction();
  const { isLoading: areFoldersLoading } = useDKMPromotionsFolderBanners();
  // What may be there or not would push the rest down under the customer's finger: only what lies below it waits.
  if (isInvitationLoading) return <ActivityIndicator />;
  // With "handled", a button still gets its tap while the keyboard is open, instead of the tap
  // just closing it.
  return (
    <ScrollView stickyHeaderIndices={SEARCH_BAR} keyboardShouldPersistTaps="handled">
      <FeatureFlag flag="newNotificationsScreen">
        <CustomerPreferencePromotionActionCard />
      </FeatureFlag>
      <PromotionSearchBar />
      <ViewAll />
      {areFoldersLoading ? (
        <ActivityIndicator />
      ) : (
        <>
          <FolderBanners />
          <DKMActionsForYouSwimLane />
        </>
      )}
    </ScrollView>
  );
}

/**
 * Position of the search bar among the direct children of the ScrollView, counted from 0. The
 * feature flag element is child 0 even when it renders nothing, so the bar remains 1. A child
 * added above it means raising this number. Kept outside the component so that the array stays the
 * same between renders.
 */
const SEARCH_BAR = [1];

/**
 * Nothing is typed here: a press opens the search screen, and inActions tells that screen where
 * the customer came from.
 */
function PromotionSearchBar() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.searchBar}>
      <ProductSearchButton
        isBarcodeScanningAllowed={false}
        placeholder={t('dkm:Stores.PromotionsOverview.SearchBar.Placeholder')}
        onPress={() => navigation.navigate('DKM_PRODUCT_SEARCH_SCREEN', { inActions: true })}
      />
    </View>
  );
}

/**
 * Stands above the part that waits for the folders, so the full list can be opened while they are
 * still loading.
 */
function ViewAll() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  return (
    <ListItem
      topDivider
      bottomDivider
      onPress={() => navigation.navigate('DKM_AGGREGATED_PROMOTIONS_SCREEN')}
    >
      <ListItem.Icon source="ToolsPromotions" color={theme.colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title style={styles.viewAll}>
          {t('dkm:Stores.PromotionsOverview.ViewAll')}
        </ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * The search bar needs a background of its own, since the rows scroll underneath once it sticks.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  searchBar: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  viewAll: { color: colors.colorPrimary500 },
}));
