/*
 * Draws a feature as one row: its icon, its words and the sign of where it leads. PressableCard
 * gets the props to answer the press and to speak to screen readers, and CardWords gets the same
 * props to draw the title and description, asking for one line each.
 */
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { CardWords, PressableCard, type PressableCardProps } from './PressableCard';

export type FeatureCardSmallProps = PressableCardProps & {
  icon: IconSource;
  /** A `FeatureCardGroup` draws the frame. */
  isGrouped?: boolean;
};

/**
 * A card that isn't told of a group brings its own background and border. In a group the style
 * entry is `false`, which React Native skips.
 */
export function FeatureCardSmall({ icon, isGrouped = false, ...props }: FeatureCardSmallProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <PressableCard {...props} style={[styles.row, !isGrouped && styles.card]}>
      <A11yLargeTextGate>
        <Icon source={icon} color={theme.colors.featureCardIconColor} />
      </A11yLargeTextGate>
      <CardWords {...props} lines={1} isSmall />
    </PressableCard>
  );
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.m,
    padding: theme.spacing.m,
  },
  card: { backgroundColor: theme.colors.featureCardBackground, ...cardBorderStyles(theme) },
}));
