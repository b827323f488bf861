/*
 * Draws a bordered card with a title, an optional icon and an optional status in its header, then
 * whatever children it is given. The two parts are attached to the function itself and read the
 * same themed styles on their own, so nothing has to be passed down from the card.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconSource } from '@/theme/icons/iconSource';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

type OrderCardProps = {
  headerTitle: string;
  headerSubtitle?: string;
  headerIcon?: IconSource;
  /**
   * Comes after the card's own style and so wins over it, for instance to set a width.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches only the box around the subtitle, which isn't rendered without a headerSubtitle.
   */
  containerSubtitleStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A frame with a heading. Its parts `Content` and `Action` go inside. */
export function OrderCard({
  headerTitle,
  headerSubtitle,
  headerIcon,
  style,
  containerSubtitleStyle,
  children,
}: OrderCardProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <View style={styles.title}>
          {headerIcon && <Icon source={headerIcon} color={theme.colors.colorPrimary500} />}
          <Text.Body medium style={styles.titleText}>
            {headerTitle}
          </Text.Body>
        </View>
        {headerSubtitle && (
          <View style={[styles.status, containerSubtitleStyle]}>
            <Text.Subtext>{headerSubtitle}</Text.Subtext>
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

// Brings the padding that the card itself lacks. Children placed directly in the card touch its
// border.
OrderCard.Content = function Content({ children }: { children?: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return <View style={styles.content}>{children}</View>;
};

// The props are spread before titleStyle, so a titleStyle from the caller has no effect: the title
// keeps the primary colour. Everything else about the button is the caller's.
OrderCard.Action = function Action(props: ButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.action}>
      <Button.Secondary {...props} titleStyle={{ color: theme.colors.colorPrimary500 }} />
    </View>
  );
};

/**
 * Title and status may both shrink, so a long text wraps instead of pushing past the border. The
 * action has no padding above because the content before it already ends with its own.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  card: { borderWidth: 1, borderColor: colors.colorNeutral200, borderRadius: borderRadius.l },
  header: {
    flexDirection: 'row',
    // With large letters the status goes below the title.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, flexShrink: 1 },
  titleText: { flexShrink: 1 },
  status: { flexShrink: 1 },
  content: { gap: spacing.s, padding: spacing.m },
  // Cards side by side are as high as the highest.
  action: { marginTop: 'auto', paddingHorizontal: spacing.m, paddingBottom: spacing.m },
}));
