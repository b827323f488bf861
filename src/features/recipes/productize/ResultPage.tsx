/*
 * Draws a full page with a picture, a text and two buttons for the outcome of adding ingredients.
 * What the caller gives for `CTAView` is passed through, while the mode, the container style and
 * the buttons are set here. Names of failed products appear between them only when there are some.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView, type CTAViewProps } from '@/ui/modals/CTAView';
import { Text } from '@/ui/text/Text';
import { TOAST_PADDING } from '@/ui/toasts/Toast';

type PageButton = { title: string; onPress: () => void };

/**
 * The names may contain duplicates, since the rows are keyed by their index.
 */
type ResultPageProps = Pick<CTAViewProps, 'animation' | 'image' | 'title' | 'description'> & {
  /** The names of what didn't get there. */
  failedProducts?: readonly string[];
  primary: PageButton;
  tertiary: PageButton;
};

/** What has become of the ingredients, with the way to where they are now and the way back. */
export function ResultPage({ failedProducts = [], primary, tertiary, ...page }: ResultPageProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <CTAView
      {...page}
      mode="secondary"
      containerStyle={styles.page}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary {...primary} />
          <Button.Tertiary {...tertiary} />
        </View>
      }
    >
      {failedProducts.length > 0 && (
        <View style={styles.names}>
          {failedProducts.map((name, index) => (
            <Text.Body key={index} numberOfLines={1} style={styles.name}>
              {name}
            </Text.Body>
          ))}
        </View>
      )}
    </CTAView>
  );
}

/**
 * `alignSelf` stretches the block of names over the page, so each name is centred in the full
 * width and cut off at its edge.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  /** A toast doesn't lie over the buttons. */
  page: { paddingBottom: 2.5 * TOAST_PADDING },
  names: { alignSelf: 'stretch', paddingHorizontal: spacing.l },
  name: { textAlign: 'center', color: colors.colorNeutral800 },
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
}));
