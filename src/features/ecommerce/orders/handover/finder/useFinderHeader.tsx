import { useMemo } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import { SearchBarHeader } from '@/ui/search/SearchBarHeader';
import type { usePektoHandoverPoints } from './usePektoHandoverPoints';

type Options = Pick<ReturnType<typeof usePektoHandoverPoints>, 'searchTerm' | 'onSearch'> & {
  locationEnabled: boolean;
  toggleLocation: () => void;
};

/** The search for a pick-up point, and beside it the switch for the customer's position. */
export function useFinderHeader({
  searchTerm,
  onSearch,
  locationEnabled,
  toggleLocation,
}: Options) {
  const { t } = useTranslation();
  const { isInternetReachable } = useInternetStatus();
  const { colorNeutral900, colorPrimary500 } = useThemedStyles().theme.colors;
  const header = useMemo(
    () => ({
      showTitle: false,
      children: (
        <SearchBarHeader
          placeholder={t('pekto:HandoverPoints.PlaceholderSearch')}
          accessibilityLabel={t('pekto:HandoverPoints.PlaceholderSearch')}
          autoCorrect={false}
          disabled={!isInternetReachable}
          value={searchTerm}
          onChangeText={(input) => onSearch({ input })}
          onClear={() => onSearch({ input: '' })}
          navigationButtons={[
            {
              icon: 'FunctionalLocate',
              iconColor: locationEnabled ? colorPrimary500 : colorNeutral900,
              accessibilityState: { selected: locationEnabled },
              accessibilityLabel: t(
                'accessibility:Shops.Pekto.HandoverPoints.UpdateLocationAccessibilityLabel',
              ),
              accessibilityHint: t(
                'accessibility:Shops.Pekto.HandoverPoints.UpdateLocationAccessibilityHint',
              ),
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
      locationEnabled,
      onSearch,
      searchTerm,
      t,
      toggleLocation,
    ],
  );
  useNavTitle(t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.Title'));
  useNavHeader(header);
}
