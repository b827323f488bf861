/*
 * Shows drawings loaded from an address and a modal built around a picture. The drawings come as
 * one good logo and several that are harder to load, each under its own caption. The modals stand
 * in a frame as high as the screen, one with a loading state that can be switched and one with
 * more text than fits.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { imagePaymentSeamlessPayOnboardingHeader } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import { SvgUri } from '@/ui/media/SvgUri';
import { Text } from '@/ui/text/Text';

const address = (svg: string) => `data:image/svg+xml,${encodeURIComponent(svg)}`;

/**
 * Colours its paths through a class in its own style element, so it shows its colour only where
 * that style is applied. The script would change the document title if it ran, which makes that
 * easy to notice.
 */
const LOGO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 40">
  <style>.leaf { fill: #1c8a4b }</style>
  <path class="leaf" d="M20 4a16 16 0 1 0 .1 0Z"/><path class="leaf" d="M48 12h64v16H48Z"/>
  <script>document.title = 'unsafe'</script>
</svg>`;

/**
 * The names serve as caption and as key, so they have to differ. The cut at 150 characters falls
 * inside the first path, after the whole style element, and leaves both the path and the svg
 * unclosed.
 */
const LOGOS = {
  'With styles of its own': address(LOGO),
  'Broken off': address(LOGO.slice(0, 150)),
  'Not there': '/nowhere.svg',
  'Without an address': '',
};

export function SvgUriDrawings() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      {Object.entries(LOGOS).map(([name, uri]) => (
        <View key={name}>
          <Text.Subtext>{name}</Text.Subtext>
          <SvgUri source={{ uri }} containerStyle={styles.logo} />
        </View>
      ))}
    </View>
  );
}

const TEXT = 'Hand in your vouchers at the till with one scan of your card.';

export function ImageCTAModals() {
  const { styles } = useThemedStyles(themedStyles);
  // Flipped by the action button, so the modal can be seen in its loading state.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View style={styles.screen}>
      <ImageCTAModal
        image={imagePaymentSeamlessPayOnboardingHeader}
        title="All your benefits in one place"
        subTitle={TEXT}
        hasCloseButton
        isLoading={isLoading}
        actionButtonProps={{ label: 'Load', onPress: () => setIsLoading(!isLoading) }}
        cancelButtonProps={{ label: 'Not now' }}
      />
    </View>
  );
}

/**
 * The text of 61 characters, repeated 12 times, makes 732. The copies follow each other without a
 * space.
 */
export function ImageCTAModalWithLongText() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.screen}>
      <ImageCTAModal
        image={imagePaymentSeamlessPayOnboardingHeader}
        icon="FunctionalWarningCircle"
        title="More than fits on the screen"
        subTitle={TEXT.repeat(12)}
        descriptionColor={theme.colors.colorNeutral600}
        actionButtonProps={{ label: 'Continue' }}
        cancelButtonProps={{ label: 'Not now' }}
      />
    </View>
  );
}

/**
 * The modals get a frame with a fixed height, so that long content has a limit to run into.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  logo: { width: 160, height: 40 },
  screen: { height: metrics.height },
}));
