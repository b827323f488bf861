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

/** The customer's store, and the way to another one. */
export function StoreSelectionBanner({ brand }: { brand: Brand }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { openInfo } = useStoreNavigation(brand);
  const { hasPreferredStore, preferredStoreName } = brand.preferredStore;
  if (!hasPreferredStore) return null;
  const title = t(`${brand.name}:Stores.StoreFinder.PreferredStore.Title`);
  return (
    <ImageBackground
      source={brand.name === 'dkm' ? imageDkmPreferredStoreBanner : imageRiloPreferredStoreBanner}
      resizeMode="cover"
    >
      <ListItem
        accessibilityLabel={[title, preferredStoreName].filter(Boolean).join(', ')}
        testID={makeTestID('StoreSelectionBanner')}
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

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { paddingVertical: spacing.l, backgroundColor: 'transparent' },
  text: { color: colors.white },
}));
