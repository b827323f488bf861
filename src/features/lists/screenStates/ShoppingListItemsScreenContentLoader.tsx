/*
 * Draws placeholders in the shape of a list's screen: two product rows, a section header and two
 * muted rows. The outer component only looks up the header's two texts and passes them to
 * `ShoppingListSkeletonLoader`, which takes them as props and does the layout.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN, COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ListItemContentLoader } from '@/ui/loaders/ListItemContentLoader';
import { mapColumnWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';

/** A list that is on its way. */
export function ShoppingListItemsScreenContentLoader() {
  const { t } = useTranslation();
  return (
    <ShoppingListSkeletonLoader
      title={t('ShoppingLists.AddList.SectionBreak.Title')}
      subTitle={t('ShoppingLists.AddList.SectionBreak.ClearButton')}
    />
  );
}

/** Some products, and below a section header some that are done with. */
export function ShoppingListSkeletonLoader({
  title,
  subTitle,
}: {
  title: string;
  subTitle: string;
}) {
  const { styles } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  // The page is one accessible element that is announced as loading and busy, so a screen reader
  // doesn't have to go through the placeholders one by one.
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: t('accessibility:Global.Loading'),
        accessibilityState: { busy: true },
      })}
      style={styles.page}
    >
      <ProductListItemContentLoader />
      <ProductListItemContentLoader />
      <SectionHeader title={title} subtitle={subTitle} />
      <ListItemContentLoader containerStyle={styles.muted} />
      <ListItemContentLoader containerStyle={styles.muted} />
    </View>
  );
}

/** The row of a product with a check box. */
export function ProductListItemContentLoader() {
  return (
    <ListItem bottomDivider>
      <Skeleton width={COLUMN_WIDTH} height={120} shapes={BOX_PICTURE_NAME_AMOUNT} />
    </ListItem>
  );
}

/**
 * Measured within the row's height of 120, around its middle at 60: the box runs from 48 to 72,
 * the picture from 36 to 84, name and amount together from 32 to 88. Across, gaps of 20 part the
 * box (0 to 24), the picture (44 to 92) and the texts (from 112).
 */
const BOX_PICTURE_NAME_AMOUNT = [
  { x: 0, y: 48, width: 24, height: 24, radius: 6 },
  { x: 44, y: 36, width: 48, height: 48, radius: 6 },
  { x: 112, y: 32, width: mapColumnWidth(176), height: 16, radius: 4 },
  { x: 112, y: 64, width: 48, height: 24, radius: 4 },
];

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { ...COLUMN, flex: 1, overflow: 'hidden' },
  muted: { backgroundColor: colors.colorNeutral100 },
}));
