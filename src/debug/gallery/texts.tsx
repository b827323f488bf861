/*
 * Shows the app's text components next to each other: the fixed variants, an animated header,
 * nested text, the raw font styles, hyperlinks, text that grows with the font scale, a tooltip and
 * an input. Each example stands alone and takes its layout from the one themed style sheet at the
 * end, so a change there reaches several of them. State is kept in one place, the shared opacity
 * of the animated header; the other examples draw from constants and the theme.
 */
import { View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { A11yLargeTextGate, useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Button } from '@/ui/buttons/Button';
import { BaseText } from '@/ui/text/BaseText';
import { Input } from '@/ui/text/Input';
import { Hyperlink } from '@/ui/text/Hyperlink';
import { AnimatedText } from '@/ui/text/AnimatedText';
import { Text } from '@/ui/text/Text';
import { Tooltip as Bubble } from '@/ui/text/Tooltip';

/**
 * The same words in nearly every variant, so that what differs between two lines is their style.
 */
const WORDS = 'Verse groenten, elke dag';

export function Variants() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <Text.Header1>Yelto</Text.Header1>
      <Text.Header2>{WORDS}</Text.Header2>
      <Text.Header3>{WORDS}</Text.Header3>
      <Text.Header4>{WORDS}</Text.Header4>
      <Text.Header5>{WORDS}</Text.Header5>
      <Text.Header6>{WORDS}</Text.Header6>
      <Text.Body>{WORDS}</Text.Body>
      <Text.Body medium>{WORDS}</Text.Body>
      <Text.Body bold>{WORDS}</Text.Body>
      <Text.Subtext>{WORDS}</Text.Subtext>
      <Text.Subtext medium>{WORDS}</Text.Subtext>
      <Text.Label>{WORDS}</Text.Label>
    </View>
  );
}

/** Headers of the second and third level can follow an animation. */
export function AnimatedHeader() {
  const { styles } = useThemedStyles(themedStyles);
  // Starts at exactly 1, which the button tests for: the first press fades to 0.2, the next goes
  // back to 1. A press halfway, at 0.6 for instance, finds something other than 1 and therefore
  // also goes back to 1.
  const opacity = useSharedValue(1);
  // Reads the shared value inside the animated style, so the header follows each step of the fade
  // without a new render.
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <View style={styles.list}>
      <AnimatedText.Header2 style={fade}>{WORDS}</AnimatedText.Header2>
      <Button.Tertiary
        title="Fade"
        onPress={() => opacity.set(withTiming(opacity.get() === 1 ? 0.2 : 1))}
      />
    </View>
  );
}

/**
 * Text inside text runs on in the same line and wraps with it, which separate views would not do.
 * The explicit space after "and" is needed because JSX drops white space at the end of a line; for
 * the same reason the full stop joins the words before it without a gap. The empty handler is
 * there to make the words pressable.
 */
export function WordsInWords() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Text.Body style={styles.list}>
      A sentence with <Text.Body bold>bold words</Text.Body> and{' '}
      <Text.Body onPress={() => undefined} style={styles.link}>
        words that can be pressed
      </Text.Body>
      .
    </Text.Body>
  );
}

/**
 * Walks through FontStyles itself, so a style added there shows up here without a change. Each
 * line names its style without the "fontStyle" part, followed by size and line height: 16 and 24
 * would read "16/24". The sample colour comes last in the array and so wins over a colour in the
 * style.
 */
export function TextStyles() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      {Object.entries(FontStyles).map(([name, style]) => (
        <BaseText key={name} style={[style, styles.sample]}>
          {name.replace('fontStyle', '')} {style.fontSize}/{style.lineHeight}
        </BaseText>
      ))}
    </View>
  );
}

export function HyperlinksInASentence() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <Hyperlink
        templateStringKey="GlobalComponents.TermsAndConditions.Accept"
        andString="and"
        links={[
          { text: 'general terms', url: 'https://example.com/terms' },
          { text: 'privacy statement', url: 'https://example.com/privacy' },
        ]}
      />
    </View>
  );
}

/** Set the font scale to 1.6: the text runs on, and the icon makes room for it. */
export function A11yLargeTextGateBesideAText() {
  // The theme is needed next to the styles because the icon takes its colour as a prop.
  const { styles, theme } = useThemedStyles(themedStyles);
  // The limit of one line passes through this helper; a plain 1 on the text would cut the sentence
  // off at every font scale.
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  return (
    <View style={styles.gate}>
      <A11yLargeTextGate>
        <Icon source="FunctionalMoreInfo" color={theme.colors.colorNeutral800} />
      </A11yLargeTextGate>
      <Text.Body numberOfLines={accessibleNumberOfLines(1)} style={styles.besideIcon}>
        One line for most, all of these words for those who need very large letters.
      </Text.Body>
    </View>
  );
}

/**
 * This example has the name of the component it shows, which is why that one is imported as
 * Bubble.
 */
export function Tooltip() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.tooltip}>
      <Bubble
        text="Scan the code at the till"
        openDelay={300}
        backgroundColor={theme.colors.colorNeutral800}
        textColor={theme.colors.colorNeutral000}
      >
        <Icon source="FunctionalBarcode" size={40} color={theme.colors.colorNeutral800} />
      </Bubble>
    </View>
  );
}

/**
 * The field has no visible label, so the accessibility label is what gives it a name for screen
 * readers.
 */
export function InputField() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      <Input accessibilityLabel="Name" placeholder="Bare text field" />
    </View>
  );
}

/**
 * With flex 1 the text beside the icon gets the width that is left and wraps within it, where it
 * could otherwise run out of the row. For the tooltip, marginTop overrides margin on that one
 * side: 72 above, spacing.m on the others.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { gap: spacing.s, padding: spacing.m },
  gate: { flexDirection: 'row', gap: spacing.s, padding: spacing.m },
  besideIcon: { flex: 1 },
  tooltip: { alignSelf: 'flex-end', margin: spacing.m, marginTop: 72 },
  sample: { color: colors.colorNeutral900 },
  link: { color: colors.colorPrimary600, textDecorationLine: 'underline' },
}));
