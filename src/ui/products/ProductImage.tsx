/*
 * Draws a product's picture, or a placeholder sign when there is no address or the load has
 * failed. The choice is made anew in each render by comparing the current attempt with the one
 * that failed, so nothing has to be reset when the props change.
 */
import { useState } from 'react';
import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '../media/Image';

export const ProductIconSize = {
  Small: 40,
  Medium: 64,
  Large: 88,
  ExtraLarge: 112,
  ExtraExtraLarge: 256,
} as const;

export type ProductImageProps = {
  source?: { uri?: string };
  size?: number;
  /** Fills its parent in place of a square of `size`. */
  dynamicSize?: boolean;
  /**
   * Goes to picture and placeholder alike, after the box of the picture, so a width given here
   * wins over `size`.
   */
  style?: StyleProp<ImageStyle>;
  placeholderContainerStyle?: StyleProp<ViewStyle>;
};

/** A product whole, never cut. Its name stands beside it, so screen readers skip the picture. */
export function ProductImage({
  source,
  size = ProductIconSize.Small,
  dynamicSize = false,
  style,
  placeholderContainerStyle,
}: ProductImageProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  // Worth another try as soon as the connection has changed.
  const attempt = `${isInternetReachable} ${source?.uri}`;
  // Holds which attempt failed, not just that one did. After "true bread.png" has failed, "true
  // milk.png" or "false bread.png" is a different string and is tried at once.
  const [failed, setFailed] = useState<string>();
  if (source?.uri && failed !== attempt) {
    const box = dynamicSize ? styles.filling : { width: size, height: size };
    return (
      <Image
        source={source}
        resizeMode="contain"
        onError={() => setFailed(attempt)}
        style={[box, style]}
      />
    );
  }
  // With `dynamicSize` only the box fills the parent. The sign keeps `size`, which is 40 when none
  // is given.
  return (
    <View
      style={[
        styles.placeholder,
        dynamicSize && styles.filling,
        style as StyleProp<ViewStyle>,
        placeholderContainerStyle,
      ]}
    >
      <Icon source="CategoryPlaceholder" color={theme.colors.colorNeutral300} size={size} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  filling: { width: '100%', height: '100%' },
  placeholder: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
}));
