/*
 * Draws a picture in a frame of fixed height, in one of three states: failed, ready or still
 * loading. It fetches nothing itself; the caller owns the picture's state, and an error while
 * drawing is reported back to it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Picture } from '@/app/files/usePicture';
import { COLUMN_WIDTH } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';

/** A photo as wide as the page. Who draws it says what it is. */
export function AttachedPicture({
  picture: { source, hasFailed, onError },
  style,
}: {
  /**
   * A failure outranks a source: if both are set, the placeholder icon is drawn and not the image.
   */
  picture: Picture;
  style?: StyleProp<ViewStyle>;
}) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.frame, style]}>
      {hasFailed ? (
        <Icon source="CategoryPlaceholder" size={56} color={theme.colors.colorNeutral400} />
      ) : source ? (
        <Image source={source} resizeMode="cover" onError={onError} style={styles.image} />
      ) : (
        <ActivityIndicator />
      )}
    </View>
  );
}

/**
 * The height is known before the picture is, so the page doesn't jump when it arrives. For
 * example, a column of 400 with a spacing of 40 would give (400 - 40) * 0.7 = 252.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  frame: {
    height: (COLUMN_WIDTH - spacing.xl) * 0.7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.colorNeutral100,
  },
  image: { width: '100%', height: '100%' },
}));
