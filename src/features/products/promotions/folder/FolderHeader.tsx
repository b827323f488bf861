/*
 * Draws the top of a leaflet: its picture, the period in which it is valid, and then either a
 * loader or the title above the results. Picture and period depend on the leaflet alone, so they
 * are there before the items are.
 */
import { View } from 'react-native';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { Text } from '@/ui/text/Text';
import { ProductsListContentLoader } from '../../components/tiles/ProductsListContentLoader';
import { getValidityPeriod } from '../../domain/validityPeriod';
import type { FolderBanner } from '../data/useDKMPromotionsFolderBanners';
import { getResultsTitle } from '../list/resultsTitle';
import { BANNER_ASPECT_RATIO } from './bannerAspectRatio';

type FolderHeaderProps = {
  folderBanner: FolderBanner;
  isLoading: boolean;
  /**
   * Undefined until the query has answered; FolderContent passes its data on as it is.
   */
  items?: readonly object[] | null;
};

export function FolderHeader({ folderBanner, isLoading, items }: FolderHeaderProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { image, validPeriod } = folderBanner;
  // Stays empty when the leaflet has no period, and the strip with the dates is then left out.
  const period = validPeriod && getValidityPeriod(validPeriod);
  // Loader and results title exclude each other. When loading is over and there are no items
  // neither is drawn, so no title counts zero results above the notice of FolderContent.
  return (
    <>
      {isValidString(image) && <Image source={{ uri: image }} style={styles.image} />}
      {period && (
        <View style={styles.validity}>
          <Text.Body>
            {t('dkm:Promotions.Combine.ValidUntil', {
              from: period.startDate,
              to: period.endDate,
            })}
          </Text.Body>
        </View>
      )}
      {isLoading && (
        <View style={styles.loader}>
          <ProductsListContentLoader withHeader={false} />
        </View>
      )}
      {!isLoading && isNonEmptyArray(items) && (
        <UniversalSearchResultsHeader
          title={getResultsTitle(items, items.length)}
          titleTestID="listItemsCountText"
          accessibilityLiveRegion="polite"
        />
      )}
    </>
  );
}

/**
 * A picture from a uri brings no size of its own in React Native, so the height follows from the
 * width: 360 wide gives 360 × 276 / 497, about 200.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  image: { width: '100%', aspectRatio: BANNER_ASPECT_RATIO },
  loader: { backgroundColor: colors.colorNeutral000 },
  validity: { padding: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
