/*
 * Chooses what stands below the header of a leaflet: its intro when it names no products, a notice
 * when nothing can be shown, or else the list of promotions and products. The ids come from the
 * leaflet, the items from the query by ids, and the same header element serves all three cases.
 */
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { isEmptyArray } from '@/app/helpers/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { useDKMAggregatedPromotionsAndProductsByIds } from '../data/useDKMAggregatedPromotionsAndProductsByIds';
import type { FolderBanner } from '../data/useDKMPromotionsFolderBanners';
import { PromotionsList } from '../list/PromotionsList';
import { NoPromotions } from '../NoPromotions';
import { FolderHeader } from './FolderHeader';
import { RichText } from './RichText';

type FolderContentProps = {
  folderBanner: FolderBanner;
  /** None where the leaflet has no conditions. */
  onPressDisclaimer?: () => void;
};

export function FolderContent({ folderBanner, onPressDisclaimer }: FolderContentProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { intro, productIds } = folderBanner;
  // Repeated ids are asked for once: ['a', 'b', 'a'] becomes ['a', 'b']. Null or undefined
  // productIds give an empty list, as Set accepts both.
  const ids = useMemo(() => [...new Set(productIds)], [productIds]);
  // Has to stand above the returns, as a hook must run on each render; with no ids the query is
  // disabled.
  const { data, isLoading, isError, refetch } = useDKMAggregatedPromotionsAndProductsByIds(ids);
  const header = <FolderHeader folderBanner={folderBanner} isLoading={isLoading} items={data} />;

  if (isEmptyArray(ids)) {
    return (
      <ScrollView>
        {header}
        <View style={styles.intro}>
          <RichText document={intro} />
          {onPressDisclaimer && (
            <Text.Body accessibilityRole="button" onPress={onPressDisclaimer} style={styles.link}>
              {t('dkm:Stores.PromotionsLanding.Disclaimer.ButtonText')}
            </Text.Body>
          )}
        </View>
      </ScrollView>
    );
  }
  // What is there stays when a later answer fails.
  const isMissing = isError && !data;
  // An empty answer isn't a missing one: with data [] isMissing is false even if a later request
  // failed, so the notice isn't shown as an error.
  if (isMissing || data?.length === 0) {
    return (
      <>
        {header}
        <NoPromotions isError={isMissing} onRetry={refetch} />
      </>
    );
  }
  // Also reached during the first load, with data undefined; the header then shows the loader.
  return (
    <PromotionsList
      data={data}
      ListHeaderComponent={header}
      testID="folderBannerProductsAndPromotions"
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  intro: { padding: spacing.m },
  link: {
    marginTop: spacing.m,
    color: colors.colorNeutral800,
    textDecorationLine: 'underline',
  },
}));
