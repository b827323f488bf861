import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type Part = { title: string; score?: string };

type EcoScoreCalculationProps = { color?: string; lifeCycle: Part; bonusMalus: Part };

/** The two scores that make the total. */
export function EcoScoreCalculation({ color, lifeCycle, bonusMalus }: EcoScoreCalculationProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.band, { backgroundColor: color }]}>
      <Tile {...lifeCycle} />
      <Icon source="FunctionalPlus" />
      <Tile {...bonusMalus} />
    </View>
  );
}

function Tile({ title, score }: Part) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.tile}>
      <Text.Header4 style={styles.text}>{title}</Text.Header4>
      {score && <Text.Subtext style={styles.text}>{score}</Text.Subtext>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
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
  text: { textAlign: 'center', color: colors.colorNeutral000 },
}));
