/*
 * Lays out a scrollable page in one centred column: visual, title, description, further content
 * and buttons, with an optional close button in the corner. The mode picks an entry of CTA_LOOKS,
 * whose colour names are looked up in the current theme at each render. Props that the view
 * doesn't use itself go to CTAVisual.
 */
import type { ReactNode } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isFunction } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { StatusBarStyle } from '@/theme/statusBar';
import type { ThemeColors } from '@/theme/theme';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { Text } from '../text/Text';
import { CTAVisual, type CTAVisualProps } from './CTAVisual';

export type CTAMode = 'primary' | 'secondary';

/**
 * Holds names of theme colours, not the colours themselves, so one table serves whatever theme is
 * current.
 */
type Look = {
  background: keyof ThemeColors;
  title: keyof ThemeColors;
  description: keyof ThemeColors;
  closeIcon: keyof ThemeColors;
  statusBar: StatusBarStyle;
};

/**
 * `satisfies` checks that each mode has a complete look, while `as const` keeps the exact names.
 * CTAModal reads the background and the status bar style from here too, so a new mode needs both
 * to go together.
 */
export const CTA_LOOKS = {
  primary: {
    background: 'colorPrimary600',
    title: 'colorNeutral000',
    description: 'colorNeutral100',
    closeIcon: 'colorNeutral000',
    statusBar: 'light-content',
  },
  secondary: {
    background: 'colorNeutral000',
    title: 'colorNeutral900',
    description: 'colorNeutral800',
    closeIcon: 'colorNeutral800',
    statusBar: 'dark-content',
  },
} as const satisfies Record<CTAMode, Look>;

export type CTAViewProps = CTAVisualProps & {
  mode?: CTAMode;
  title?: string;
  /**
   * Drawn inside a text element, so it takes on that text's style; content that needs its own
   * layout belongs in `children`.
   */
  description?: ReactNode;
  /** Without it there is no close button. */
  onClose?: () => void;
  /** "Close modal" in the app's language, unless something else is closed. */
  accessibilityLabelClose?: string;
  /**
   * When absent, the wrapper with its top margin is left out as well. If there is no `onClose`
   * either, the page itself can take the keyboard focus.
   */
  buttons?: ReactNode;
  /** Between the description and the buttons. */
  children?: ReactNode;
  /**
   * Comes last in the list of styles for the scrolled content, so it can override even the
   * background of the mode.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A page with one thing to say and the buttons that answer it. */
export function CTAView({
  mode = 'primary',
  title,
  description,
  onClose,
  accessibilityLabelClose,
  buttons,
  children,
  containerStyle,
  ...visual
}: CTAViewProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const look = CTA_LOOKS[mode];
  return (
    <ScrollView
      alwaysBounceVertical
      // Where there is nothing to press, the keyboard needs the page itself to scroll it.
      tabIndex={buttons || onClose ? undefined : 0}
      testID={makeTestID('ctaScrollView')}
      contentContainerStyle={[
        styles.page,
        { backgroundColor: theme.colors[look.background] },
        containerStyle,
      ]}
    >
      <SafeAreaView style={styles.page}>
        <View style={styles.content}>
          {isFunction(onClose) && (
            <CloseButton
              onClose={onClose}
              color={theme.colors[look.closeIcon]}
              accessibilityLabel={accessibilityLabelClose ?? t('accessibility:Global.CloseModal')}
              testID={makeTestID('ctaCloseButton')}
              style={styles.closeButton}
            />
          )}
          <CTAVisual {...visual} />
          {title && (
            <Text.Header3
              aria-level={1}
              {...FIRST_IN_FOCUS}
              testID={makeTestID('ctaTitle')}
              style={[styles.text, styles.title, { color: theme.colors[look.title] }]}
            >
              {title}
            </Text.Header3>
          )}
          {description && (
            <Text.Body
              testID={makeTestID('ctaDescription')}
              style={[styles.text, { color: theme.colors[look.description] }]}
            >
              {description}
            </Text.Body>
          )}
          {children}
          {buttons && <View style={styles.buttons}>{buttons}</View>}
        </View>
      </SafeAreaView>
    </ScrollView>
  );
}

/** A browser's modal gives the focus to the first part that takes it: not to a button far below. */
const FIRST_IN_FOCUS = Platform.OS === 'web' && { tabIndex: -1 };

/**
 * `page` grows instead of having a fixed height: short content fills the screen and is centred,
 * long content extends the page and scrolls. The close button is positioned absolutely, so it
 * doesn't shift that centring, and its zIndex keeps it above the visual that is drawn after it. On
 * the web the title can hold the focus, and without `outlineStyle` the browser could draw a ring
 * around it.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  page: { flexGrow: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Seen only where the page is longer than the screen.
    paddingVertical: spacing.l,
  },
  closeButton: { position: 'absolute', top: spacing.m, left: spacing.m, zIndex: 1 },
  text: {
    maxWidth: COLUMN.maxWidth,
    marginHorizontal: 44,
    marginBottom: spacing.m,
    textAlign: 'center',
  },
  title: Platform.select({ web: { outlineStyle: 'none' } as object, default: {} }),
  buttons: { ...COLUMN, marginTop: 28 },
}));
