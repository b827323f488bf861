import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Platform } from 'react-native';
import type { Translate } from '@/i18n/engine';
import type { IconSource } from '@/theme/icons/iconSource';
import { DIMENSIONS } from '@/theme/metrics';
import type { ThemeColors } from '@/theme/theme';
import { type HeaderOptions, NavHeader } from './header/NavHeader';
import type { HeaderKind, ScreenDefinition, StackDefinition } from './manifest/definitions';

type Surroundings = { t: Translate; colors: ThemeColors; isAnimated: boolean };

/** How a screen looks and arrives. What it leaves open, its stack decides. */
export function getScreenOptions(
  screen: ScreenDefinition,
  stack: StackDefinition,
  { t, colors, isAnimated }: Surroundings,
): StackNavigationOptions {
  const isWhite = (screen.background ?? stack.background) === 'white';
  const background = isWhite && { backgroundColor: colors.colorNeutral000 };
  return {
    title: screen.title ? t(screen.title) : screen.fixedTitle,
    ...(screen.sign
      ? getSignedHeader(screen.sign)
      : HEADERS[screen.header ?? stack.header ?? 'divided']),
    headerMode: 'screen',
    presentation: getPresentation(screen, stack),
    ...(isAnimated ? getTransition(screen, stack) : NO_TRANSITION),
    cardStyle: [WITHIN_WINDOW, background],
    // The same for the platform's own stack.
    ...(background && { contentStyle: background }),
  };
}

/**
 * In a browser, a screen that fills the window would grow with its content and leave the scrolling to the page,
 * which never scrolls.
 */
const WITHIN_WINDOW = { flex: 1 } as const;

const HEADERS: Record<HeaderKind, StackNavigationOptions> = {
  hidden: { headerShown: false },
  divided: {
    headerShown: true,
    header: ({ options }: { options: HeaderOptions }) => <NavHeader options={options} />,
  },
  plain: {
    headerShown: true,
    header: ({ options }: { options: HeaderOptions }) => (
      <NavHeader options={options} divider={false} />
    ),
  },
};

/** As a brand's home sets it itself: the sign is there before the home is. */
const getSignedHeader = (sign: IconSource): StackNavigationOptions => ({
  headerShown: true,
  header: ({ options }: { options: HeaderOptions }) => (
    <NavHeader
      options={options}
      divider={false}
      iconSource={sign}
      navHeaderIconSize={DIMENSIONS.spacing.xl}
    />
  ),
});

const NO_TRANSITION = { animation: 'none' } as const;

/** The new screen slides up from the bottom edge, and down again when it closes. */
const VERTICAL_TRANSITION = {
  animation: 'slide_from_bottom',
  ...TransitionPresets.ModalSlideFromBottomIOS,
} as const;

function getTransition(screen: ScreenDefinition, stack: StackDefinition) {
  if (screen.transition === 'none') return NO_TRANSITION;
  if (screen.transition === 'vertical') return VERTICAL_TRANSITION;
  // Pages in a browser are there at once; what lies over them comes from below.
  if (Platform.OS !== 'web') return { animation: 'default' } as const;
  return getPresentation(screen, stack) === 'modal' ? VERTICAL_TRANSITION : NO_TRANSITION;
}

const getPresentation = (screen: ScreenDefinition, stack: StackDefinition) =>
  screen.presentation ?? stack.presentation;
