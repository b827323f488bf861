/*
 * Fills the space behind the login screen with a picture. The app's own image is drawn first,
 * while the remote one is mounted unseen at opacity 0 and reports through `onLoad`. That stores
 * its URI, and once the stored URI equals the current prop the two images change places. If
 * loading fails, or `imageURI` is no valid string, the app's own picture simply stays.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isValidString } from '@/app/text/isString';
import { makeTestID } from '@/app/testing/testId';
import { imageLoginImage } from '@/theme/illustrations/pictures';
import { DIMENSIONS } from '@/theme/metrics';
import { useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';

/** The app's own picture is there at once. The one of the day covers it when it has arrived. */
export function LoginScreenImage({ imageURI }: { imageURI?: string | null }) {
  const { colors } = useThemedStyles().theme;
  const { top } = useSafeAreaInsets();
  // Keeps the URI and not a mere flag, so a new `imageURI` counts as not loaded without a reset:
  // after A has loaded, a change to B makes `isCovered` false until B reports for itself.
  const [shownURI, setShownURI] = useState<string>();
  const isCovered = isValidString(imageURI) && shownURI === imageURI;
  /** The picture reaches twice as far below the window as its middle moves down. */
  const downwards = top + DIMENSIONS.spacing.xl;
  return (
    <View
      {...HIDDEN_FROM_SCREEN_READERS}
      testID={makeTestID('aemWelcomeImage')}
      style={[styles.window, { backgroundColor: colors.colorPrimary100 }]}
    >
      <View style={[StyleSheet.absoluteFill, { bottom: -2 * downwards }]}>
        {!isCovered && <Image source={imageLoginImage} resizeMode="cover" style={styles.picture} />}
        {isValidString(imageURI) && (
          <Image
            key={imageURI}
            source={{ uri: imageURI }}
            resizeMode="cover"
            onLoad={() => setShownURI(imageURI)}
            style={[styles.picture, !isCovered && styles.unseen]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The negative `bottom` lets the picture hang out below, and `overflow: 'hidden'` cuts that part
 * off.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  unseen: { opacity: 0 },
});
