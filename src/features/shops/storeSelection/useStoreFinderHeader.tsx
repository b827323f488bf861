/*
 * Places the search for a store in the navigation header instead of on the page. The search term
 * stays with the caller: it comes in as the field's value, typing and clearing go out through
 * onSearch, and the next render brings the new term back. The button beside the field works the
 * same way with isLocated and toggleLocation.
 */
import { useMemo } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import type { usePlaces } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import type { Brand } from '../brand';

/**
 * Taken from usePlaces, so that its result can be passed on as it is and a change there shows up
 * here.
 */
type Options = Pick<ReturnType<typeof usePlaces>, 'searchTerm' | 'onSearch'> & {
  brand: Brand;
  /**
   * Colours the button and marks it as selected, so that the state doesn't depend on colour alone.
   */
  isLocated: boolean;
  /** Keep it the same while nothing changes. */
  toggleLocation: () => void;
};

/** The search for a store, and beside it the switch for the customer's position. */
export function useStoreFinderHeader({
  brand: { name },
  isLocated,
  toggleLocation,
  searchTerm,
  onSearch,
}: Options) {
  const { t } = useTranslation();
  // Without a connection the search field is disabled; the position button isn't affected by this.
  const { isInternetReachable } = useInternetStatus();
  // Picked out one by one, so that the memo below depends on two colours and not on the whole
  // theme.
  const { colorNeutral900, colorPrimary500 } = useThemedStyles().theme.colors;
  useNavTitle(t(`${name}:Onboarding.PreferredStoreAndList.Start.PrimaryButton`));
  // The header gets a new description only when something in the dependency list has changed. A
  // callback made anew on each render would defeat this and hand over a new header every time.
  // Whatever the header comes to use must be added to the list, or it will show old values.
  useNavHeader(
    useMemo(
      () => ({
        divider: false,
        showTitle: false,
        children: (
          <SearchBarHeader
            placeholder={t(`${name}:Stores.StoreFinder.PlaceholderSearch`)}
            accessibilityLabel={t(`${name}:Stores.StoreFinder.PlaceholderSearch`)}
            autoCorrect={false}
            disabled={!isInternetReachable}
            value={searchTerm}
            onChangeText={(input) => onSearch({ input })}
            onClear={() => onSearch({ input: '' })}
            navigationButtons={[
              {
                icon: 'FunctionalLocate',
                iconColor: isLocated ? colorPrimary500 : colorNeutral900,
                accessibilityState: { selected: isLocated },
                accessibilityLabel: t('accessibility:Stores.Map.UpdateLocationAccessibilityLabel'),
                accessibilityHint: t('accessibility:Stores.Map.UpdateLocationAccessibilityHint'),
                onPress: toggleLocation,
              },
            ]}
          />
        ),
      }),
      [
        colorNeutral900,
        colorPrimary500,
        isInternetReachable,
        isLocated,
        name,
        onSearch,
        searchTerm,
        t,
        toggleLocation,
      ],
    ),
  );
}
