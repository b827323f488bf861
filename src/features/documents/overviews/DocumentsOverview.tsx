/*
 * Lays out an overview with a digital and a manual page and a control to switch between them. Who
 * the customer is decides which page opens, and a choice made by hand goes before that until the
 * default changes. The resulting page also decides whether the header gets a filter button, which
 * opens the filter screen with the filters from the route.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useIsEmailConfirmed } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useKeptState } from '@/navigation/useKeptState';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';
import { type DocumentFilter, FilterType, getNumberOfFilters } from '../digital/documentFilter';

/** The pages of an overview, in their order: what the shops sent, and what the customer keeps. */
const Section = { Digital: 0, Manual: 1 };

/**
 * `as const` keeps the labels and ids as literal types instead of plain strings.
 */
const KINDS = {
  [FilterType.RECEIPTS]: {
    filterLabel: 'accessibility:Profile.Receipts.Overview.NavButton.AccessibilityLabel',
    filterTestID: 'receiptsFilterIcon',
    controlTestID: 'receiptsOverviewSegmentedControl',
  },
  [FilterType.WARRANTIES]: {
    filterLabel: 'accessibility:Profile.Warranties.Overview.NavButton.AccessibilityLabel',
    filterTestID: 'warrantiesFilterIcon',
    controlTestID: 'WarrantiesOverviewSegmentedControl',
  },
} as const;

type DocumentsOverviewProps = {
  kind: FilterType;
  hasDigital: boolean;
  /**
   * Not enough by itself: the button also needs the digital page to be open and the customer to be
   * registered.
   */
  hasFilter: boolean;
  /**
   * A function, because the page needs a callback to return to the customer's default page when
   * its guard is closed. A guest who opened the digital page lands on the manual one again.
   */
  renderDigital: (onCloseGuard: () => void) => ReactNode;
  manual: ReactNode;
};

/** Receipts or warranties: those that the shops have sent, and those that the customer keeps by hand. */
export function DocumentsOverview({
  kind,
  hasDigital,
  hasFilter,
  renderDigital,
  manual,
}: DocumentsOverviewProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  const ownSection =
    hasDigital && isRegistered && isEmailConfirmed ? Section.Digital : Section.Manual;
  const [section, setSection] = useSectionFrom(ownSection);
  // `hasDigital` is checked again because a kept choice can outlive it. A guest's choice `{
  // ownSection: 1, section: 0 }` still gives section 0 once the feature is off, and the manual
  // page has to show then.
  const isDigital = hasDigital && section === Section.Digital;

  useFilterButton(kind, isDigital && isRegistered && hasFilter);
  return (
    <View style={styles.screen}>
      {hasDigital && (
        <SegmentedControl
          values={[
            t('Profile.Receipts.Overview.ReceiptsToggle.Digital'),
            t('Profile.Receipts.Overview.ReceiptsToggle.Manual'),
          ]}
          selectedIndex={section}
          onChange={({ nativeEvent }) => setSection(nativeEvent.selectedSegmentIndex)}
          containerStyle={styles.control}
          testID={makeTestID(KINDS[kind].controlTestID)}
        />
      )}
      {isDigital ? renderDigital(() => setSection(ownSection)) : manual}
    </View>
  );
}

type Choice = { ownSection: number; section: number };

/** The customer's choice, until who they are decides anew: they sign in, or confirm their address. */
function useSectionFrom(ownSection: number) {
  const [choice, setChoice] = useKeptState<Choice | null>('section', null);
  // A choice counts only under the default it was made with. A guest who settled on Manual has `{
  // ownSection: 1, section: 1 }`; once registered and confirmed the default is 0, the choice no
  // longer matches and Digital opens.
  const section = choice?.ownSection === ownSection ? choice.section : ownSection;
  return [section, (chosen: number) => setChoice({ ownSection, section: chosen })] as const;
}

/**
 * The type names the receipts route, but `useRoute` returns the route being rendered, so the
 * warranties overview reads its own parameters.
 */
const useOverviewParameters = () =>
  useRoute<RouteProp<RouteParameters, 'RECEIPTS_OVERVIEW'>>().params;

/**
 * One shared object, so that missing filters don't look like new ones to the memo below on each
 * render.
 */
const NO_FILTERS: DocumentFilter = {};

function useFilterButton(kind: FilterType, isShown: boolean) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const filters = useOverviewParameters()?.filters ?? NO_FILTERS;
  useNavButtons(
    useMemo(() => {
      // An empty list instead of an early return from the hook, so the hooks run in the same order
      // whether or not there is a button.
      if (!isShown) return [];
      const { filterLabel, filterTestID } = KINDS[kind];
      return [
        {
          icon: 'FunctionalFilter',
          accessibilityLabel: t(filterLabel),
          testID: makeTestID(filterTestID),
          badgeValue: getNumberOfFilters(filters),
          action: () =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_FILTER_NAVIGATOR',
              params: { screen: 'DIGITAL_FILTER', params: { filters, filterType: kind } },
            }),
        },
      ];
    }, [filters, isShown, kind, navigation, t]),
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  control: { paddingVertical: spacing.m },
}));
