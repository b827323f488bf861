/*
 * Draws a coloured band with two titled scores and a plus sign between them. The label decides
 * both the background and the colour of the words and the icon, so that they stay readable
 * together.
 */
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { ecoScoreColor } from './ecoScoreAttributes';

/**
 * The score arrives as finished text, so units and rounding are up to the caller.
 */
type Part = { title: string; score?: string };

type EcoScoreCalculationProps = {
  /** Colours the band. */
  label: string;
  lifeCycle: Part;
  bonusMalus: Part;
};

/** The two scores that make the total. */
export function EcoScoreCalculation({ label, lifeCycle, bonusMalus }: EcoScoreCalculationProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Label C gives black words, A and E give white ones.
  const { black, white } = theme.colors;
  // White words can't be read on light green, yellow and orange.
  const color = 'BCD'.includes(label) ? black : white;
  return (
    <View style={[styles.band, { backgroundColor: ecoScoreColor(theme.colors, label) }]}>
      <Tile {...lifeCycle} color={color} />
      <Icon source="FunctionalPlus" color={color} />
      <Tile {...bonusMalus} color={color} />
    </View>
  );
}

/**
 * Without a score only the title shows. A zero still shows, since the text "0" is not empty. Other
 * fields spread into the props, such as a body, are ignored.
 */
function Tile({ title, score, color }: Part & { color: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.tile}>
      <Text.Header4 style={[styles.text, { color }]}>{title}</Text.Header4>
      {score && <Text.Subtext style={[styles.text, { color }]}>{score}</Text.Subtext>}
    </View>
  );
}

/**
 * With flex 1 both tiles take the same width, which keeps the plus in the middle whatever the
 * length of the titles.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    marginBottom: spacing.m,
    paddingVertical: spacing.m,
    paddingHorizontal: spacing.l,
    borderRadius: borderRadius.l,
  },
  tile: { flex: 1, alignItems: 'center', gap: spacing.s },
  text: { textAlign: 'center' },
}));
