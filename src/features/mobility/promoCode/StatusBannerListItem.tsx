/*
 * Draws one code as a label, a coloured banner with an icon, and an optional explanation below.
 * `status` decides the icon and the colours together, and the texts are joined into one label so
 * that a screen reader reads the item as a whole.
 */
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';

type Props = {
  label: string;
  /** The code. */
  title: string;
  /**
   * The drawing tests for pending and treats anything else as active, so a third status would need
   * a branch of its own.
   */
  status: 'active' | 'pending';
  /**
   * When left out, it is neither drawn nor read.
   */
  description?: string;
};

/** A code that counts, or that will. */
export function StatusBannerListItem({ label, title, status, description }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const isPending = status === 'pending';
  // `filter(Boolean)` drops a missing description: "Code" and "A1" are read as "Code, A1", without
  // a trailing comma.
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: [label, title, description].filter(Boolean).join(', '),
      })}
      style={styles.item}
    >
      <Text.Subtext>{label}</Text.Subtext>
      <View style={[styles.banner, isPending ? styles.pending : styles.active]}>
        <Icon
          source={isPending ? 'FunctionalClockFilled' : 'FunctionalSuccessCircleFilled'}
          color={isPending ? theme.colors.colorWarning500 : theme.colors.colorSuccess500}
        />
        <Text.Body style={isPending ? styles.pendingCode : styles.activeCode}>{title}</Text.Body>
      </View>
      {description && <Text.Subtext style={styles.description}>{description}</Text.Subtext>}
    </View>
  );
}

/**
 * `flexShrink` lets a long code wrap inside the row beside the icon instead of running past its
 * edge.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  item: { gap: spacing.s },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.m,
    borderRadius: borderRadius.s,
  },
  active: { backgroundColor: colors.colorSuccess050 },
  pending: { backgroundColor: colors.colorWarning050 },
  activeCode: { flexShrink: 1, color: colors.colorSuccess700 },
  pendingCode: { flexShrink: 1, color: colors.warningForeground },
  description: { color: colors.colorNeutral600 },
}));
