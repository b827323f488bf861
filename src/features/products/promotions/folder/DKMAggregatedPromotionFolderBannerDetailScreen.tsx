/*
 * Shows one leaflet, which arrives whole as a route parameter, and wires its conditions into the
 * header and the content. The title is turned into plain text for the header. When there are
 * conditions, an info button in the header opens them in a bottom sheet, and FolderContent gets
 * the same function for its own link.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { isObject } from '@/app/helpers/values';
import { richTextToPlainText } from '@/app/text/richTextToPlainText';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Offline } from '@/ui/states/Offline';
import { PromotionsFrame } from '../PromotionsFrame';
import { usePromotionsNavHeader } from '../usePromotionsNavHeader';
import { FolderContent } from './FolderContent';
import { useDisclaimerBottomSheet } from './useDisclaimerBottomSheet';

/** A leaflet of the main brand: its promotions and products for the customer's store. */
export const DKMAggregatedPromotionFolderBannerDetailScreen = () => (
  <PromotionsFrame>
    <Folder />
  </PromotionsFrame>
);

type FolderRoute = RouteProp<
  RouteParameters,
  'DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN'
>;

/**
 * A component of its own, so that its hooks run inside PromotionsFrame rather than around it.
 */
function Folder() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { folderBanner } = useRoute<FolderRoute>().params;
  const { title, disclaimer } = folderBanner;
  const showDisclaimer = useDisclaimerBottomSheet(disclaimer);
  // useDisclaimerBottomSheet returns a new function on each render. As a dependency of the memo
  // below it would make new header options every time; the ref keeps it out of there.
  const latestShowDisclaimer = useRef(showDisclaimer);
  // Without a dependency list this runs after each commit, so the header button opens the sheet
  // with the latest disclaimer.
  useLayoutEffect(() => {
    latestShowDisclaimer.current = showDisclaimer;
  });

  // A disclaimer whose content is an empty list counts as none, which hides both the header button
  // and the link.
  const hasDisclaimer = isObject(disclaimer) && isNonEmptyArray(disclaimer.content);
  usePromotionsNavHeader(
    useMemo(
      () => ({
        title: richTextToPlainText(title),
        navButtons: hasDisclaimer
          ? [
              {
                icon: 'FunctionalInfoCircle' as const,
                iconColor: theme.colors.white,
                accessibilityLabel: t('dkm:Stores.PromotionsLanding.Disclaimer.ButtonText'),
                action: () => latestShowDisclaimer.current(),
              },
            ]
          : undefined,
      }),
      [hasDisclaimer, t, theme, title],
    ),
  );
  return (
    <View style={styles.screen}>
      <Offline.State>
        <FolderContent
          folderBanner={folderBanner}
          onPressDisclaimer={hasDisclaimer ? showDisclaimer : undefined}
        />
      </Offline.State>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
