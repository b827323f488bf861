import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isValidString } from '@/app/text/isString';
import { makeTestID } from '@/app/testing/testId';
import { imageLoginImage } from '@/theme/illustrations/pictures';
import { DIMENSIONS } from '@/theme/metrics';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';

/** The app's own picture is there at once. The one of the day covers it when it has arrived. */
export function LoginScreenImage({ imageURI }: { imageURI?: string | null }) {
  const { top } = useSafeAreaInsets();
  const [shownURI, setShownURI] = useState<string>();
  // The frame reaches further down than what is seen, so that the faces stand clear of the status bar.
  const frame = [StyleSheet.absoluteFill, { bottom: -2 * (top + DIMENSIONS.spacing.xl) }];
  const isCovered = isValidString(imageURI) && shownURI === imageURI;
  return (
    <View
      {...accessibilityProps({ accessibilityElementsHidden: true })}
      testID={makeTestID('aemWelcomeImage')}
      style={styles.window}
    >
      {!isCovered && <Image source={imageLoginImage} resizeMode="cover" style={frame} />}
      {isValidString(imageURI) && (
        <Image
          key={imageURI}
          source={{ uri: imageURI }}
          resizeMode="cover"
          onLoad={() => setShownURI(imageURI)}
          style={[frame, !isCovered && styles.unseen]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  unseen: { opacity: 0 },
});
