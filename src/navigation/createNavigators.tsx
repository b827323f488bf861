import { NavigationRouteContext } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import {
  type ComponentType,
  Fragment,
  type ReactElement,
  type ReactNode,
  useContext,
  useEffect,
} from 'react';
import { Platform } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { afterInteractions } from '@/ui/afterInteractions';
import { useIsAfterFocus } from './focus/useIsAfterFocus';
import { type HeaderOptions, NavHeader } from './header/NavHeader';
import { NESTED_STACKS, type StackName, STACKS } from './manifest';
import type { HeaderKind, ScreenDefinition, StackDefinition } from './manifest/definitions';
import { returnToOpenScreen } from './navigateRule';
import { NotBuiltScreen } from './NotBuiltScreen';
import { getFirstScreen, prefetchScreens } from './prefetch';
import { findFrame, findScreen, getErrorWrapper, type StackProps } from './registry';
import type { Route } from './route';
import type { RouteParameters } from './routeParameters';
import { LOGGED_IN_APP_NAVIGATOR } from './routes';
import { ScreenPlace } from './ScreenPlace';
import { useSwitchedOn } from './useSwitchedOn';

const navigators = new Map<StackName, ComponentType<StackProps>>();

/** The stack of that name, with whatever its feature puts around it. Always the same component. */
export function getNavigator(name: StackName): ComponentType<StackProps> {
  const navigator = navigators.get(name) ?? createFramedStack(name);
  navigators.set(name, navigator);
  return navigator;
}

/** What a stack shows for one of its routes: the feature's screen, another stack, or the notice that it isn't built. */
export const getScreenComponent = (route: Route, stack?: StackName): ComponentType =>
  findScreen(route, stack) ??
  (route in NESTED_STACKS
    ? getNavigator(NESTED_STACKS[route as keyof typeof NESTED_STACKS])
    : NotBuiltScreen);

function createFramedStack(name: StackName): ComponentType<StackProps> {
  const Stack = createStack(name);
  const { catchesErrors }: StackDefinition = STACKS[name];
  return function FramedStack(props) {
    const Errors = catchesErrors ? getErrorWrapper() : Fragment;
    const Frame = findFrame(name);
    return <Errors>{Frame ? <Frame Stack={Stack} /> : <Stack {...props} />}</Errors>;
  };
}

function createStack(name: StackName): ComponentType<StackProps> {
  const definition: StackDefinition = STACKS[name];
  // Both take the same options as far as we use them.
  const { Navigator, Screen } = definition.isNative
    ? (createNativeStackNavigator() as unknown as ReturnType<
        typeof createStackNavigator<RouteParameters, string | undefined>
      >)
    : createStackNavigator<RouteParameters, string | undefined>();

  return function Stack({ initialRoute, parameters }) {
    const { t } = useTranslation();
    const { colors } = useThemedStyles().theme;
    const screens = useSwitchedOn(definition.screens);
    const isAnimated = useIsAnimated();

    useEffect(() => {
      const task = afterInteractions(() => prefetchScreens(definition.soon, name));
      return () => task.cancel();
    }, []);

    const background = { backgroundColor: colors.colorNeutral000 };
    return (
      <Navigator
        id={definition.id}
        initialRouteName={initialRoute ?? getFirstScreen(definition)}
        UNSTABLE_router={returnToOpenScreen}
        screenLayout={renderScreen}
      >
        {screens.map((screen) => {
          const isWhite = (screen.background ?? definition.background) === 'white';
          return (
            <Screen
              key={screen.route}
              name={screen.route}
              component={getScreenComponent(screen.route, name)}
              initialParams={merge(screen.parameters, parameters?.[screen.route])}
              options={{
                title: screen.title ? t(screen.title) : screen.fixedTitle,
                ...HEADERS[screen.header ?? definition.header ?? 'divided'],
                headerMode: 'screen',
                presentation: getPresentation(screen, definition),
                ...(isAnimated ? getTransition(screen, definition) : NO_TRANSITION),
                cardStyle: [WITHIN_WINDOW, isWhite && background],
                ...(isWhite && { contentStyle: background }),
              }}
            />
          );
        })}
      </Navigator>
    );
  };
}

/**
 * In a browser, a screen that fills the window would grow with its content and leave the scrolling to the page,
 * which never scrolls.
 */
const WITHIN_WINDOW = { flex: 1 } as const;

const renderScreen = ({ children, route }: { children: ReactElement; route: { name: Route } }) => (
  <ScreenPlace holdsStack={holdsStack(route.name)}>{children}</ScreenPlace>
);

const holdsStack = (route: Route) => route in NESTED_STACKS || route === LOGGED_IN_APP_NAVIGATOR;

type StackOptions = {
  headerShown: boolean;
  header?: (props: { options: HeaderOptions }) => ReactNode;
};

const HEADERS: Record<HeaderKind, StackOptions> = {
  hidden: { headerShown: false },
  divided: { headerShown: true, header: ({ options }) => <NavHeader options={options} /> },
  plain: {
    headerShown: true,
    header: ({ options }) => <NavHeader options={options} divider={false} />,
  },
};

/** A jump over several levels lands without slides; what the customer opens after that slides again. */
function useIsAnimated() {
  // The outermost stacks stand in no screen.
  const params = useContext(NavigationRouteContext)?.params;
  const isAfterFocus = useIsAfterFocus();
  const isMotionUnwanted = useA11yStore((state) => state.reduceMotionEnabled);
  const isJump = (params as { disableNavigatorTransition?: boolean } | undefined)
    ?.disableNavigatorTransition;
  return !isMotionUnwanted && (!isJump || isAfterFocus);
}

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

const merge = (first?: object, second?: object) => (first ?? second) && { ...first, ...second };
