/*
 * Shows the customer's preferred store of one brand as a pressable row over a picture. The caller
 * supplies the store, and the brand name selects the texts, the picture, the test ID and the
 * target of the press. Nothing is drawn for a customer without a preferred store.
 */
import { ImageBackground } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageDkmPreferredStoreBanner,
  imageRiloPreferredStoreBanner,
} from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import type { Brand } from '../brand';
import { useStoreNavigation } from '../storeSelection/useStoreNavigation';

type Props = {
  brand: Brand['name'];
  /**
   * Only two fields are asked for, so a caller can pass the whole result of its store hook and a
   * test needs just these two.
   */
  preferredStore: Pick<Brand['preferredStore'], 'hasPreferredStore' | 'preferredStoreName'>;
};

/** The customer's store, and the way to another one. */
export function StoreSelectionBanner({ brand, preferredStore }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { openInfo } = useStoreNavigation({ name: brand });
  const { hasPreferredStore, preferredStoreName } = preferredStore;
  // Comes after all the hooks, which have to run in the same order on every render. Moving it up
  // would break that once a store is chosen.
  if (!hasPreferredStore) return null;
  // The key is put together from the brand, so both the dkm and the rilo texts must hold this
  // path.
  const title = t(`${brand}:Stores.StoreFinder.PreferredStore.Title`);
  // The name can be missing although there is a store. The label then drops it together with the
  // comma: a title 'My store' with the name 'Centre' reads 'My store, Centre', and without a name
  // just 'My store'. The subtitle is left out in the same case.
  return (
    <ImageBackground
      source={brand === 'dkm' ? imageDkmPreferredStoreBanner : imageRiloPreferredStoreBanner}
      resizeMode="cover"
      style={styles.banner}
      imageStyle={styles.picture}
    >
      <ListItem
        accessibilityLabel={[title, preferredStoreName].filter(Boolean).join(', ')}
        testID={
          brand === 'dkm' ? 'DKMStoreSelectionBanner' : makeTestID('RiloStoreSelectionBanner')
        }
        onPress={openInfo}
        containerStyle={styles.row}
      >
        <ListItem.Icon source="FunctionalShops" color={theme.colors.white} />
        <ListItem.Content>
          <ListItem.Title style={styles.text}>{title}</ListItem.Title>
          {preferredStoreName && (
            <ListItem.Subtitle style={styles.text}>{preferredStoreName}</ListItem.Subtitle>
          )}
        </ListItem.Content>
        <ListItem.Icon source="FunctionalChevronRight" color={theme.colors.white} />
      </ListItem>
    </ImageBackground>
  );
}

/**
 * The row is transparent because it lies on top of the picture; a background of its own would
 * cover it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  // Its words are white, and the picture may come later or never.
  banner: { backgroundColor: colors.colorPrimary700 },
  // In a browser it would be as high as it was drawn.
  picture: { width: '100%', height: '100%' },
  row: { paddingVertical: spacing.l, backgroundColor: 'transparent' },
  text: { color: colors.white },
}));
