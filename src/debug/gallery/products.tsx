/*
 * Shows products in rows that scroll sideways, as small previews with a limit on their number, and
 * as single pictures in three sizes. One drawing stands for each product, so the samples need no
 * network. How many previews fit depends on the device and is settled once, when the module loads.
 */
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { PreviewItems } from '@/ui/products/PreviewItems';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { Swimlane } from '@/ui/products/Swimlane';
import { Text } from '@/ui/text/Text';

const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 90"><path fill="#e8a33d" d="M20 0h20v20l15 15v55H5V35l15-15Z"/></svg>',
)}`;
/**
 * Repeats the same address, so pictures(4) gives four equal strings; these can't serve as unique
 * keys.
 */
const pictures = (count: number) => Array.from({ length: count }, () => PICTURE);

/**
 * The names count from 1, so they run from Product 1 to Product 12.
 */
const TILES = Array.from({ length: 12 }, (_, index) => `Product ${index + 1}`);

/**
 * Has the role of a button but no onPress, so a press leads nowhere.
 */
function Tile({ name }: { name: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Pressable accessibilityRole="button" style={styles.tile}>
      <ProductImage source={{ uri: PICTURE }} size={64} />
      <Text.Subtext>{name}</Text.Subtext>
    </Pressable>
  );
}

/**
 * Stands outside the component, so both swimlanes get the same function at each render and don't
 * see a changed renderItem.
 */
const renderTile = ({ item }: { item: string }) => <Tile name={item} />;

export function Swimlanes() {
  const { styles } = useThemedStyles(themedStyles);
  // Common to both swimlanes; what differs is the heading, where the second has an icon, a
  // subtitle and a title too long for one line.
  const strip = { data: TILES, renderItem: renderTile, scrollContainerStyle: styles.strip };
  return (
    <View style={styles.list}>
      <Swimlane {...strip} title="Offers of the week" buttonTitle="Show all" onPress={() => {}} />
      <Swimlane
        {...strip}
        icon="ToolsFavouriteActive"
        title="A title that is much longer than any telephone is wide"
        subTitle="With a subtitle"
        buttonTitle="Show all"
        onPress={() => {}}
      />
    </View>
  );
}

/** As many as callers show on a phone and on a tablet. */
const PLACES = isPhone ? 6 : 11;

/**
 * Goes through the cases of a preview. The first has more items than places and one picture fewer
 * than places: on a phone that is 5 pictures in 6 places, with 15 of the 20 items left over. The
 * second has fewer items than places, the third has none and passes no pictures, and the last has
 * a limit and a picture size of its own, with 36 of its 40 items left over.
 */
export function PreviewItemsAndMore() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.list, styles.inset]}>
      <PreviewItems maxItems={PLACES} itemCount={20} images={pictures(PLACES - 1)} />
      <PreviewItems maxItems={PLACES} itemCount={3} images={[PICTURE, '', PICTURE]} />
      <PreviewItems maxItems={PLACES} itemCount={0} />
      <PreviewItems maxItems={5} itemCount={40} images={pictures(4)} imageSize={48} />
    </View>
  );
}

export function ProductImages() {
  const { styles } = useThemedStyles(themedStyles);
  // Two sources times three sizes make six pictures. Without an address the source itself is
  // undefined, not an object with an empty field. The key joins size and address, so a size that
  // comes back in the second group still gets a different key.
  return (
    <View style={styles.images}>
      {[PICTURE, undefined].map((uri) =>
        [ProductIconSize.Small, ProductIconSize.Medium, ProductIconSize.Large].map((size) => (
          <ProductImage key={`${size} ${uri}`} source={uri ? { uri } : undefined} size={size} />
        )),
      )}
    </View>
  );
}

/**
 * The lists pad themselves above and below only, so a swimlane can scroll to the edge of the
 * screen; its strip brings the padding at the sides. The previews don't scroll and get theirs from
 * inset.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  list: { gap: spacing.l, paddingVertical: spacing.m },
  strip: { gap: spacing.s, paddingHorizontal: spacing.m },
  tile: {
    alignItems: 'center',
    width: 120,
    padding: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
  inset: { paddingHorizontal: spacing.m },
  images: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
  },
}));
