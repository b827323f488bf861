/*
 * Draws the theme's colours, shadows and card border as they look in the theme now in use. Each
 * example calls useThemedStyles, which hands back both the sheet built at the bottom and the theme
 * itself, so swatches and layout come from the same theme at each render. Colour names are built
 * or listed as strings and cast to keys, so the type checker does not notice a name that the theme
 * lacks.
 */
import { View } from 'react-native';
import { baseTheme, lightTheme } from '@/theme/colorSets';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Shadows as shadows } from '@/theme/shadows';
import type { ThemeColors } from '@/theme/theme';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { breakable } from './breakable';

const SCALES = ['Neutral', 'Primary', 'Success', 'Error', 'Warning', 'Promo', 'Commerce', 'Rating'];
/**
 * Strings, because they are pasted into the colour's name: '050' gives colorPrimary050, where the
 * number 50 would give colorPrimary50.
 */
const STEPS = ['050', '100', '200', '300', '400', '500', '600', '700', '800', '900'];

export function Scales() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const getColor = (key: string) => theme.colors[key as keyof ThemeColors];
  /** Only the neutral scale turns round in the dark scheme, and its letters with it. */
  const getInk = (scale: string, step: number) => {
    if (scale === 'Neutral')
      return step < 500 ? theme.colors.colorNeutral999 : theme.colors.colorNeutral000;
    // baseTheme is a fixed import, so outside the neutral scale the letters do not follow the
    // scheme: step 400 gets black and step 500 white.
    return step < 500 ? baseTheme.black : baseTheme.white;
  };
  // The 500 step decides for its whole scale: where the theme has no such colour, the scale's name
  // and row are both left out.
  return (
    <View style={styles.list}>
      {SCALES.filter((scale) => getColor(`color${scale}500`)).map((scale) => (
        <View key={scale}>
          <Text.Subtext>{scale}</Text.Subtext>
          <View style={styles.scale}>
            {STEPS.map((step) => (
              <View
                key={step}
                style={[styles.step, { backgroundColor: getColor(`color${scale}${step}`) }]}
              >
                <Text.Label style={{ color: getInk(scale, Number(step)) }}>{step}</Text.Label>
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The names come from lightTheme but the values from the theme in use, so a colour that only
 * another theme has does not appear here.
 */
export function Roles() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      {Object.keys(lightTheme).map((role) => (
        <View key={role} style={styles.role}>
          <View
            style={[styles.swatch, { backgroundColor: theme.colors[role as keyof ThemeColors] }]}
          />
          <Text.Subtext style={styles.roleName}>{breakable(role)}</Text.Subtext>
        </View>
      ))}
    </View>
  );
}

/**
 * The theme's shadows are imported in lower case because this component needs the name Shadows.
 * Each shadow comes after styles.card in the array, so it wins where both set the same property.
 */
export function Shadows() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      {Object.entries(shadows).map(([name, shadow]) => (
        <View key={name} style={[styles.card, shadow]}>
          <Text.Subtext>{name}</Text.Subtext>
        </View>
      ))}
      <View style={[styles.card, cardBorderStyles(theme)]}>
        <Text.Subtext>cardBorderStyles</Text.Subtext>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  scale: { flexDirection: 'row', marginTop: spacing.xs },
  step: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  role: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  roleName: { flex: 1 },
  swatch: {
    width: 32,
    height: 32,
    borderRadius: borderRadius.m,
    borderWidth: 1,
    borderColor: colors.colorNeutral300,
  },
  card: {
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
}));
