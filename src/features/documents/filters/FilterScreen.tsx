/*
 * Lets the customer edit a draft of the filter and hands it to the list at the press of a button.
 * `useFilter` starts the draft from the route's parameters, the fields send partial changes that
 * are merged into it, and each render derives the errors, the count in the header and the filters
 * for analytics from it. While there is an error the button is disabled. The shop is chosen on
 * another screen, which receives the whole draft and sends it back with the shop.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { FilterStoreListItem } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { returnBelow } from '@/navigation/returnBelow';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormPage } from '@/ui/forms/FormPage';
import { type DocumentFilter, FilterType, getNumberOfFilters } from '../digital/documentFilter';
import { readTypedAmount } from '../typedAmount';
import { AmountFilter } from './AmountFilter';
import { DateFilter } from './DateFilter';
import { getFilterErrors } from './filterRules';
import { useReceiptsAndWarrantiesFiltersToTrack } from './useReceiptsAndWarrantiesFiltersToTrack';

/** What the customer looks for among the digital documents. Nothing changes in the list until they want the results. */
export function FilterScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { filters, filterType } = useRoute<RouteProp<RouteParameters, 'DIGITAL_FILTER'>>().params;
  const [filter, setFilter] = useFilter(filters);
  // Merges into the latest state rather than the `filter` of this render, so two changes in a row
  // don't undo each other. A field passed as undefined is cleared.
  const change = (values: DocumentFilter) => setFilter((before) => ({ ...before, ...values }));
  const errors = getFilterErrors(filter, filterType);
  const isForReceipts = filterType === FilterType.RECEIPTS;

  // Part of the memo's dependencies below, so the header gets new options when the number changes,
  // not at every typed digit.
  const count = getNumberOfFilters(filter);
  useNavHeader(
    useMemo(
      () => ({
        title: t('Profile.Receipts.Overview.Digital.Filter.NavHeader'),
        backButtonIcon: 'FunctionalClose',
        navButtons: [
          {
            label: t(
              'Profile.Receipts.Overview.Digital.Filter.NavButton.ClearFilters.NumberOfFilters',
              { count },
            ),
            // Clears the draft alone. The list keeps its filter until the results are asked for.
            action: () => setFilter(NO_FILTER),
          },
        ],
      }),
      [count, setFilter, t],
    ),
  );

  const filtersToTrack = useReceiptsAndWarrantiesFiltersToTrack(filter);
  // State keeps the value of the first render, which makes this the filters the screen was opened
  // with, to compare with those at the end.
  const [filtersAtFirst] = useState(filtersToTrack);
  // Fewer filters than at first count as a removal: from 3 to 2 sends 'list filter removal', while
  // 2 that merely got other values send 'list filter'.
  const showResults = () => {
    Keyboard.dismiss();
    Analytics.trackEvent({
      event_name:
        filtersAtFirst.length > filtersToTrack.length ? 'list filter removal' : 'list filter',
      list_name: isForReceipts ? 'receipt list' : 'warranty list',
      list_filters: filtersToTrack,
      active_list_filters: filtersAtFirst,
    });
    returnBelow(isForReceipts ? 'RECEIPTS_OVERVIEW' : 'WARRANTIES_OVERVIEW', { filters: filter });
  };

  // `useFeatureFlag` stands first in its condition and so runs on every render, as a hook must.
  // Put behind another `&&`, it could be skipped.
  return (
    <FormPage testID="receiptsFilterScreen">
      {useFeatureFlag('nonIntegratedPartnerShops') && (
        <FilterStoreListItem
          storeType={filter.storeType}
          sectionHeader={t('Profile.DigitalReceiptsAndWarranties.Filter.Shop.SectionHeader')}
          emptyStoreTypeLabel={t('Profile.DigitalReceiptsAndWarranties.Filter.Shop.Title')}
          onPress={() =>
            navigation.navigate('DIGITAL_FILTER_SHOPS', { filters: filter, filterType })
          }
        />
      )}
      <DateFilter filter={filter} error={errors.toDate} onChange={change} />
      {isForReceipts && (
        <AmountFilter
          filter={filter}
          error={errors.minAmount ?? errors.maxAmount}
          onChange={change}
        />
      )}
      <View style={styles.button}>
        <Button.Primary
          title={t('Profile.Receipts.Overview.Digital.Filter.PrimaryButton')}
          disabled={Object.keys(errors).length > 0}
          onPress={showResults}
          testID={makeTestID('showResultsButton')}
        />
      </View>
    </FormPage>
  );
}

/**
 * Names the fields one by one, so that a draft begun from a partial filter still has them all.
 */
const NO_FILTER: DocumentFilter = {
  storeType: undefined,
  fromDate: undefined,
  toDate: undefined,
  startDate: undefined,
  endDate: undefined,
  minAmount: undefined,
  maxAmount: undefined,
};

/** Begins with the filter of the list. Whatever the choice of a shop brings back counts, with all that was typed before. */
function useFilter(given: DocumentFilter) {
  const [known, setKnown] = useState(given);
  // Amounts from the list are read into numbers here, '9,50' into 9.5. An empty text or 0 counts
  // as no amount.
  const [filter, setFilter] = useState<DocumentFilter>({
    ...NO_FILTER,
    ...given,
    minAmount: given.minAmount ? readTypedAmount(given.minAmount) : undefined,
    maxAmount: given.maxAmount ? readTypedAmount(given.maxAmount) : undefined,
  });
  // Compares by identity: a new object in the route's parameters replaces the draft during this
  // render. Setting `known` as well ends it, since otherwise the condition would stay true and
  // React would render without end.
  if (given !== known) {
    setKnown(given);
    // Replaces instead of merging, which loses nothing because the shop screen spreads the draft
    // it was given. Amounts stay as typed.
    setFilter(given);
  }
  return [filter, setFilter] as const;
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({ button: { margin: spacing.m } }));
