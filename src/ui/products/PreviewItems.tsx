import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import { ProductImage } from './ProductImage';

type PreviewItemsProps = {
  /** Addresses; an empty one gets a placeholder. */
  images?: readonly (string | null | undefined)[];
  /** How many items the preview stands for. */
  itemCount: number;
  /** How many tiles there are in the row. */
  maxItems: number;
  /** Without it the tiles share the row. */
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a list or a basket holds, at a glance: some pictures, and how many more there are. */
export function PreviewItems({
  images = [],
  itemCount,
  maxItems,
  imageSize,
  containerStyle,
}: PreviewItemsProps) {
  const { styles } = useThemedStyles(themedStyles);
  const hasCounter = itemCount > images.length && itemCount >= maxItems;
  const numberOfEmpty = Math.max(0, maxItems - images.length - (hasCounter ? 1 : 0));
  const size = imageSize ? { width: imageSize, height: imageSize } : styles.sharing;

  const renderEmpty = (key?: number, content?: ReactNode) => (
    <View key={key} style={[styles.tile, styles.emptyTile, size]}>
      {content}
    </View>
  );
  return (
    <View style={[styles.row, containerStyle]}>
      {images.map((uri, index) => (
        <View key={index} style={[styles.tile, !uri && styles.withoutPicture, size]}>
          <ProductImage
            source={uri ? { uri } : undefined}
            // A sign that fills its tile would outweigh the pictures beside it.
            size={uri ? imageSize : imageSize && imageSize * 0.7}
            dynamicSize={!imageSize}
          />
        </View>
      ))}
      {Array.from({ length: numberOfEmpty }, (_, index) => renderEmpty(index))}
      {hasCounter &&
        renderEmpty(
          undefined,
          <Text.Body
            medium
            // The tile doesn't grow along: larger digits would be cut off.
            maxFontSizeMultiplier={1.3}
            style={styles.count}
          >
            +{itemCount - images.length}
          </Text.Body>,
        )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'stretch',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    height: '100%',
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius.m,
  },
  /** As wide as its share, and as high as wide: stretched, a browser would forget the second. */
  sharing: { flexGrow: 1, flexBasis: isPhone ? 1 : 50, alignSelf: 'center', aspectRatio: 1 },
  withoutPicture: { backgroundColor: colors.colorNeutral100 },
  emptyTile: {
    borderWidth: 1,
    borderColor: colors.colorNeutral000,
    backgroundColor: colors.colorNeutral100,
  },
  count: { color: colors.colorNeutral500 },
}));
