/*
 * Shows what the web shop finds for one term, with sorting, filters and tracking around the list.
 * The chosen sorting and the active filters go into the search, and its result is split up:
 * firstPage serves the tracking, autoCorrectedTo the line on top, and the rest goes straight to
 * PektoProductList. Pressing the line about a corrected term calls onClear, and the empty state
 * has a button to the assortment.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { PektoFilterByPromoType } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import {
  PektoProductList,
  transformFilters,
  useFreshFilters,
  usePektoProductActiveFilters,
} from '@/features/ecommerce/storefront';
import { RichTranslation } from '@/i18n/RichTranslation';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { type SearchTracking, useTrackProductSearch } from '../results/useTrackProductSearch';
import { usePektoSearchProductBySearchTerm } from './usePektoSearchProductBySearchTerm';
import { usePektoSortOrderBottomSheet } from './usePektoSortOrderBottomSheet';

type PektoProductSearchResultsViewProps = SearchTracking & {
  searchTerm: string;
  /**
   * Counts twice: it goes into the search itself, and it decides whether useFreshFilters gets All
   * or undefined.
   */
  showPromotionsOnly?: boolean;
  /** The search came with a link that counts itself. */
  shouldDisableTrackEvent?: boolean;
  /** Leads back to an empty field. */
  onClear: () => void;
};

/** What the web shop has found. */
export function PektoProductSearchResultsView({
  searchTerm,
  showPromotionsOnly = false,
  shouldDisableTrackEvent = false,
  onClear,
  ...tracking
}: PektoProductSearchResultsViewProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  useFreshFilters(showPromotionsOnly ? PektoFilterByPromoType.All : undefined);
  const sorting = usePektoSortOrderBottomSheet();
  const activeFilters = usePektoProductActiveFilters();
  // The filters are transformed again only when activeFilters changes, so the search gets the same
  // object on other drawings.
  const { firstPage, autoCorrectedTo, ...list } = usePektoSearchProductBySearchTerm({
    searchTerm,
    showPromotionsOnly,
    orderBy: sorting.selectedSort.sortOption,
    filterBy: useMemo(() => transformFilters(activeFilters), [activeFilters]),
  });
  // Gets the first page alone, as an array of one, or nothing while that page is missing. The memo
  // keeps the array the same until the page changes.
  useTrackProductSearch({
    searchTerm,
    total: list.total,
    pages: useMemo(() => firstPage && [firstPage], [firstPage]),
    tracking,
    enabled: !shouldDisableTrackEvent,
    isOnce: true,
  });
  // Both spreads on the list stand before the props written out, so emptyState and
  // trackedProductList win over anything of the same name in them.
  return (
    <View style={styles.page}>
      {autoCorrectedTo && (
        <Pressable accessibilityRole="button" onPress={onClear} style={styles.correction}>
          <Text.Subtext>
            <RichTranslation
              textKey="pekto:ProductSearch.Autocorrect.Body"
              values={{ searchTerm, autoCorrectedTo }}
              slots={UNDO}
            />
          </Text.Subtext>
        </Pressable>
      )}
      <PektoProductList
        {...list}
        {...sorting}
        emptyState={{
          icon: 'FunctionalSearchQuestion',
          title: t('pekto:ProductSearch.EmptyState.Title'),
          body: t('pekto:ProductSearch.EmptyState.Body'),
          button: (
            <Button.Tertiary
              title={t('pekto:ProductSearch.EmptyState.SearchAssortmentButton')}
              testID={makeTestID('searchAssortmentButton')}
              onPress={() =>
                navigation.navigate('MODAL_NAVIGATOR', {
                  screen: 'MODAL_PEKTO_ASSORTMENT_NAVIGATOR',
                  params: {
                    screen: 'PEKTO_ASSORTMENT_SCREEN',
                    params: { trackingName: 'PEKTO_ASSORTMENT_SCREEN' },
                  },
                })
              }
            />
          ),
        }}
        trackedProductList="search results"
      />
    </View>
  );
}

/** Only the English text has words to press. It leaves the quotation before them open. */
const Undo = ({ children }: { children?: string }) => (
  <>
    {"' "}
    <Text.Subtext medium>{children}</Text.Subtext>
  </>
);
/**
 * Built once outside the component, so that RichTranslation gets the same slots on each drawing.
 * React wants the key because the element sits in an array.
 */
const UNDO = [<Undo key="undo" />];

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  correction: { padding: spacing.m },
}));
