/*
 * Draws a band with an optional icon and a title at its start and an optional subtitle at its end.
 * For a screen reader the band is a single header: its label is the title and its value the
 * subtitle, unless the caller gives others. Styles of the caller come after the band's own and so
 * win over them.
 */
import {
  View,
  type AccessibilityProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';

export type SectionHeaderProps = Pick<
  AccessibilityProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityValue'
> & {
  title: string;
  /**
   * Also the default accessibility value and the label of the `activate` action, so a screen
   * reader tells it although the band is read as one.
   */
  subtitle?: string;
  icon?: IconSource;
  iconColor?: string;
  /**
   * Runs on a press on the subtitle's text and on the `activate` action of the whole band. It is
   * declared without parameters, so it can't tell the two apart.
   */
  onSubtitlePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Takes the place of the subtitle's grey: give it a colour. */
  subtitleStyle?: StyleProp<TextStyle>;
};

/** The grey band that opens a section of a list. */
export function SectionHeader({
  title,
  subtitle,
  icon,
  iconColor,
  onSubtitlePress,
  accessibilityLabel = title,
  accessibilityHint,
  accessibilityValue = { text: subtitle },
  containerStyle,
  titleStyle,
  subtitleStyle,
}: SectionHeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  // A label or value given by the caller changes what is read aloud, not what is drawn: the texts
  // below still show `title` and `subtitle`.
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityRole: 'header',
        accessibilityLabel,
        accessibilityHint,
        accessibilityValue,
        // The band is read as one: without this a screen reader could not press the subtitle.
        ...(onSubtitlePress && {
          accessibilityActions: [{ name: 'activate', label: subtitle }],
          onAccessibilityAction: onSubtitlePress,
        }),
      })}
      style={[styles.band, containerStyle]}
    >
      <View style={styles.start}>
        {icon && <Icon source={icon} color={iconColor} style={styles.icon} />}
        <Text.Subtext style={[styles.title, titleStyle]}>{title}</Text.Subtext>
      </View>
      {subtitle && (
        <Text.Subtext
          onPress={onSubtitlePress}
          style={[styles.subtitle, subtitleStyle ?? styles.subtitleColor]}
        >
          {subtitle}
        </Text.Subtext>
      )}
    </View>
  );
}

/**
 * `start` and `title` may both shrink, so a long title wraps instead of pushing the subtitle out
 * of the band. `subtitle` holds the font alone; its grey stands apart in `subtitleColor`, which is
 * left out as soon as a `subtitleStyle` is given.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
    padding: spacing.m,
    paddingBottom: spacing.s,
    backgroundColor: colors.colorNeutral100,
    borderBottomColor: colors.colorNeutral200,
  },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    flexShrink: 1,
  },
  icon: { marginRight: spacing.s },
  title: { flexShrink: 1, color: colors.colorNeutral600 },
  subtitle: FontStyles.fontStyleSubtextMedium,
  subtitleColor: { color: colors.colorNeutral600 },
}));
