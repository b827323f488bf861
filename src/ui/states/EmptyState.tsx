/*
 * Draws a centred column of icon, title, texts and children inside a scroll view, so that long
 * content stays within reach and a refreshControl has something to work on. Icon and children are
 * left out when they are missing. The props that aren't taken apart here go through
 * accessibilityProps to the scroll view.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { GestureScrollView } from '../gestures';
import { Text } from '../text/Text';

type ScrollViewProps = ComponentProps<typeof GestureScrollView>;

export type EmptyStateProps = Pick<
  ScrollViewProps,
  'accessible' | 'accessibilityLabel' | 'role' | 'accessibilityState' | 'refreshControl' | 'style'
> & {
  icon?: IconSource;
  /**
   * Without it the icon is drawn in colorNeutral800.
   */
  iconColor?: string;
  title?: string;
  /**
   * Each line break starts a new paragraph: a text with one break gives two, the second with a
   * margin above it.
   */
  body?: string;
  /**
   * Laid over the column's own styles inside the scroll view, while style is meant for the scroll
   * view itself.
   */
  contentStyle?: StyleProp<ViewStyle>;
  /** It takes the place of what the screen is for: its title is the screen's, and is read aloud when it comes. */
  isPage?: boolean;
  /** Below the texts, as a rule a button. */
  children?: ReactNode;
};

/** What a screen shows when it has nothing to show. */
export function EmptyState({
  icon,
  iconColor,
  title,
  body = '',
  contentStyle,
  isPage = false,
  children,
  ...props
}: EmptyStateProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <GestureScrollView
      {...accessibilityProps(props)}
      testID="emptyState"
      contentContainerStyle={[styles.content, contentStyle]}
    >
      {icon && (
        <Icon
          source={icon}
          color={iconColor ?? theme.colors.colorNeutral800}
          size={theme.spacing.xl}
          style={styles.icon}
        />
      )}
      <View {...(isPage && ANNOUNCED)} style={styles.texts}>
        <Text.Header5
          aria-level={isPage ? 1 : undefined}
          testID="emptyStateHeader"
          style={[styles.text, styles.title]}
        >
          {title}
        </Text.Header5>
        {body.split('\n').map((paragraph, position) => (
          <Text.Body
            key={position}
            testID="emptyStateText"
            style={[styles.text, position > 0 && styles.nextParagraph]}
          >
            {paragraph}
          </Text.Body>
        ))}
      </View>
      {children && <View style={styles.children}>{children}</View>}
    </GestureScrollView>
  );
}

/**
 * Spread onto the texts for a page only; when isPage is false the spread adds nothing.
 */
const ANNOUNCED = accessibilityProps({ accessibilityLiveRegion: 'assertive' });

/**
 * In content, flexGrow lets a short column fill the scroll view and so be centred in it, while a
 * long one can still grow beyond it and scroll.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.colorNeutral100,
  },
  icon: { marginBottom: spacing.m },
  texts: { marginHorizontal: spacing.xxl },
  text: { textAlign: 'center', color: colors.colorNeutral700 },
  title: { marginBottom: spacing.m },
  nextParagraph: { marginTop: spacing.s },
  children: { ...COLUMN, marginTop: spacing.s },
}));
