/*
 * Shows the current promotion folders as a carousel that moves on every six seconds and opens a
 * folder's detail screen on a tap. The card width depends on whether there is a next card to hint
 * at.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPhone, windowWidth } from '@/app/device/windowSize';
import { isNonEmptyArray } from '@/app/helpers/lists';
import { DIMENSIONS } from '@/theme/metrics';
import { BannerCarousel } from '@/ui/carousels/BannerCarousel';
import {
  useDKMPromotionsFolderBanners,
  type FolderBanner,
} from '../data/useDKMPromotionsFolderBanners';
import { FolderCard } from './FolderCard';

const MARGIN = 2 * DIMENSIONS.metrics.gridSize;
/** What can be seen of the next one. */
const PEEKING = 4 * DIMENSIONS.metrics.gridSize;
/**
 * One banner per window width on a phone, two on anything wider, less a margin on both sides. With
 * a grid size of 8 and a phone 390 wide: 390 - 32 = 358.
 */
const BANNER_SIZE = windowWidth / (isPhone ? 1 : 2) - 2 * MARGIN;

/** The leaflets of the moment; nothing while there are none. */
export function FolderBanners() {
  const navigation = useNavigation();
  const { folderBanners } = useDKMPromotionsFolderBanners();
  // A lone card takes the full size. With more, each gives up the peeking strip: 358 - 32 = 326 in
  // the same example.
  const width = (folderBanners?.length ?? 0) > 1 ? BANNER_SIZE - PEEKING : BANNER_SIZE;
  const renderBanner = useCallback(
    ({ item: folderBanner }: { item: FolderBanner }) => (
      <FolderCard
        {...folderBanner}
        width={width}
        onPress={() =>
          navigation.navigate('DKM_AGGREGATED_PROMOTION_FOLDER_BANNER_DETAIL_SCREEN', {
            folderBanner,
          })
        }
      />
    ),
    [navigation, width],
  );
  // Comes after the hooks, which have to run on each render. It covers both undefined and an empty
  // list.
  if (!isNonEmptyArray(folderBanners)) return null;
  return (
    <View style={styles.carousel}>
      <BannerCarousel
        data={folderBanners}
        renderItem={renderBanner}
        bannerSize={BANNER_SIZE}
        bannerMargin={MARGIN}
        autoScollInterval={6000}
      />
    </View>
  );
}

const styles = StyleSheet.create({ carousel: { marginBottom: DIMENSIONS.spacing.m } });
