/*
 * Sets a navigation header with a search field and a location button for screens that search
 * places. It keeps no state of its own: the search term, the located flag and their handlers come
 * from the caller, and a press or a typed letter goes straight back to them. The field is disabled
 * while the internet can't be reached.
 */
import { useMemo } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import type { useFuse } from '../data/useFuse';

/**
 * The search half has the shape of what useFuse returns, so its searchTerm and onSearch can be
 * passed on as they are.
 */
type Options = Pick<ReturnType<typeof useFuse>, 'searchTerm' | 'onSearch'> & {
  title: string;
  placeholder: string;
  divider?: boolean;
  /**
   * Decides both the icon's colour and the selected state that screen readers announce, so the two
   * can't disagree.
   */
  isLocated: boolean;
  /** Keep it the same while nothing changes. */
  toggleLocation: () => void;
  locationLabel: string;
  locationHint: string;
};

/** The search for a place, and beside it the switch for the customer's position. */
export function usePlaceSearchHeader({
  title,
  placeholder,
  divider,
  searchTerm,
  onSearch,
  isLocated,
  toggleLocation,
  locationLabel,
  locationHint,
}: Options) {
  const { isInternetReachable } = useInternetStatus();
  const { colorNeutral900, colorPrimary500 } = useThemedStyles().theme.colors;
  const iconColor = isLocated ? colorPrimary500 : colorNeutral900;
  useNavTitle(title);
  // The options are rebuilt only when a dependency changes. Like toggleLocation, onSearch must
  // keep its identity between renders, or each render hands the navigation a new header.
  useNavHeader(
    useMemo(
      () => ({
        divider,
        showTitle: false,
        children: (
          <SearchBarHeader
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            autoCorrect={false}
            disabled={!isInternetReachable}
            value={searchTerm}
            onChangeText={(input) => onSearch({ input })}
            onClear={() => onSearch({ input: '' })}
            navigationButtons={[
              {
                icon: 'FunctionalLocate',
                iconColor,
                accessibilityState: { selected: isLocated },
                accessibilityLabel: locationLabel,
                accessibilityHint: locationHint,
                onPress: toggleLocation,
              },
            ]}
          />
        ),
      }),
      [
        divider,
        iconColor,
        isInternetReachable,
        isLocated,
        locationHint,
        locationLabel,
        onSearch,
        placeholder,
        searchTerm,
        toggleLocation,
      ],
    ),
  );
}
