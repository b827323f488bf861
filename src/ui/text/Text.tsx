/*
 * Gives the app its text variants: each one lays a themed font and colour under the caller's
 * `style` and hands the rest to `BaseText`. The styles sit in one themed sheet at the bottom,
 * which each variant reads while it renders. In every style list the later entry wins, so the
 * order is base, weight, then the caller.
 */
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BaseText, type BaseTextProps } from './BaseText';

/**
 * Only Body takes both flags; Subtext and Label know `medium` alone, and the headers have neither.
 */
type WithMedium = { medium?: boolean };
type WithBold = { bold?: boolean };

/**
 * `bold` and `medium` are taken out before the spread, so `BaseText` doesn't receive them. With
 * both set, medium wins wherever the two fonts name the same property, because it comes later in
 * the list.
 */
function Body({ bold, medium, style, ...props }: BaseTextProps & WithBold & WithMedium) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <BaseText
      {...props}
      style={[
        styles.body,
        bold && FontStyles.fontStyleBodyBold,
        medium && FontStyles.fontStyleBodyMedium,
        style,
      ]}
    />
  );
}

/**
 * Exported by itself as well as inside `Text`, so a change here reaches both ways of using it.
 */
export function Subtext({ medium, style, ...props }: BaseTextProps & WithMedium) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <BaseText
      {...props}
      style={[styles.subtext, medium && FontStyles.fontStyleSubtextMedium, style]}
    />
  );
}

function Label({ medium, style, ...props }: BaseTextProps & WithMedium) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <BaseText {...props} style={[styles.label, medium && FontStyles.fontStyleLabelMedium, style]} />
  );
}

/**
 * The role stands before `{...props}`, so a caller can replace it for text that only looks like a
 * header. Put after the spread, it would override the caller's. The other headers follow the same
 * order.
 */
function Header1({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header1, style]} />;
}

function Header2({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header2, style]} />;
}

function Header3({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header3, style]} />;
}

function Header4({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header4, style]} />;
}

function Header5({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header5, style]} />;
}

function Header6({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BaseText accessibilityRole="header" {...props} style={[styles.header6, style]} />;
}

/** Choose a variant for its role, not for its size, and adjust it with `style` where a layout needs it. */
export const Text = { Body, Subtext, Label, Header1, Header2, Header3, Header4, Header5, Header6 };

/**
 * The colour comes after the font's spread, so it holds even if a font brings one. Header6 is the
 * only header in a lighter neutral than 900.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  body: { ...FontStyles.fontStyleBody, color: colors.colorNeutral900 },
  subtext: { ...FontStyles.fontStyleSubtext, color: colors.colorNeutral800 },
  label: { ...FontStyles.fontStyleLabel, color: colors.colorNeutral800 },
  header1: { ...FontStyles.fontStyleHeader1, color: colors.colorNeutral900 },
  header2: { ...FontStyles.fontStyleHeader2, color: colors.colorNeutral900 },
  header3: { ...FontStyles.fontStyleHeader3, color: colors.colorNeutral900 },
  header4: { ...FontStyles.fontStyleHeader4, color: colors.colorNeutral900 },
  header5: { ...FontStyles.fontStyleHeader5, color: colors.colorNeutral900 },
  header6: { ...FontStyles.fontStyleHeader6, color: colors.colorNeutral500 },
}));
