/*
 * Gives cards their two common halves. PressableCard is the button around a card and tells screen
 * readers what it is; CardWords draws the texts and the sign at the end. Both take the same props,
 * so a card can spread one set into each, and `isExternalLink` then changes the spoken role and
 * the drawn sign together.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';

export type PressableCardProps = {
  title: string;
  description?: string | null;
  /** It leaves the app. */
  isExternalLink?: boolean | null;
  onPress?: () => void;
  testID?: string;
};

/**
 * The frame has no layout of its own: each kind of card has to bring its style and content.
 */
type Props = PressableCardProps & { children: ReactNode; style: StyleProp<ViewStyle> };

/** A card that is one button as a whole. */
export function PressableCard({
  title,
  description,
  isExternalLink,
  onPress,
  testID,
  children,
  style,
}: Props) {
  // `accessible` makes the card one element for screen readers, so the title and description are
  // given again as label and hint. A null or empty description becomes `undefined`, which leaves
  // the hint out.
  return (
    <PressableArea
      accessible
      accessibilityRole={isExternalLink ? 'link' : 'button'}
      accessibilityLabel={title}
      accessibilityHint={description || undefined}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    >
      {children}
    </PressableArea>
  );
}

/**
 * `lines` is the limit asked for, before the helper for text sizes has had its say.
 */
type WordsProps = PressableCardProps & { lines: number; isSmall?: boolean };

/** Title, description, and the sign of where the card leads. */
export function CardWords({ title, description, isExternalLink, lines, isSmall }: WordsProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // The limit holds for the title and the description separately, so a limit of 1 can still fill
  // two lines.
  const numberOfLines = accessibleNumberOfLines(lines);
  return (
    <>
      <View style={styles.words}>
        {isSmall ? (
          <Text.Body medium numberOfLines={numberOfLines} style={styles.title}>
            {title}
          </Text.Body>
        ) : (
          <Text.Header5 numberOfLines={numberOfLines} style={styles.title}>
            {title}
          </Text.Header5>
        )}
        {description ? (
          <Text.Subtext numberOfLines={numberOfLines} style={styles.description}>
            {description}
          </Text.Subtext>
        ) : null}
      </View>
      <Icon
        autoScale
        source={isExternalLink ? 'FunctionalExternalLink' : 'FunctionalChevronRight'}
        color={theme.colors.featureCardNavigationIconColor}
      />
    </>
  );
}

/**
 * CardWords returns a fragment, so the words and the sign are laid out by the card around them. In
 * a row, `flex: 1` gives the words the room that is left and keeps the sign at the end.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  words: { flex: 1, gap: spacing.xs },
  title: { color: colors.featureCardTitleTextColor },
  description: { color: colors.featureCardDescriptionTextColor },
}));
