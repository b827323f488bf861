import { NavigationRouteContext } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, Fragment, type ReactElement, useContext, useEffect } from 'react';
import { useA11yStore } from '@/app/device/useA11yStore';
import { ErrorBoundary } from '@/app/errors/ErrorBoundary';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { afterInteractions } from '@/ui/afterInteractions';
import { useIsAfterFocus } from './focus/useIsAfterFocus';
import { findNestedStack, holdsStack, type StackName, STACKS } from './manifest';
import type { StackDefinition } from './manifest/definitions';
import { NotBuiltScreen } from './NotBuiltScreen';
import { getFirstScreen, prefetchScreens } from './prefetch';
import { findFrame, findScreen, getErrorWrapper, type StackProps } from './registry';
import type { Route } from './route';
import type { RouteParameters } from './routeParameters';
import { routingRules } from './routingRules';
import { getScreenOptions } from './screenOptions';
import { ScreenFailure } from './ScreenFailure';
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
export function getScreenComponent(route: Route, stack?: StackName): ComponentType {
  const nested = findNestedStack(route);
  return findScreen(route, stack) ?? (nested ? getNavigator(nested) : NotBuiltScreen);
}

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

    return (
      <Navigator
        id={definition.id}
        initialRouteName={initialRoute ?? getFirstScreen(definition)}
        UNSTABLE_router={routingRules}
        screenLayout={renderScreen}
      >
        {screens.map((screen) => (
          <Screen
            key={screen.route}
            name={screen.route}
            component={getScreenComponent(screen.route, name)}
            initialParams={merge(screen.parameters, parameters?.[screen.route])}
            options={getScreenOptions(screen, definition, { t, colors, isAnimated })}
          />
        ))}
      </Navigator>
    );
  };
}

/** Each screen catches its own failures: after another try the customer is still where they were. */
const renderScreen = ({ children, route }: { children: ReactElement; route: { name: Route } }) => {
  const isStack = holdsStack(route.name);
  return (
    <ScreenPlace holdsStack={isStack}>
      {isStack ? children : <ErrorBoundary FallBack={ScreenFailure}>{children}</ErrorBoundary>}
    </ScreenPlace>
  );
};

/** A jump over several levels lands without slides; what the customer opens after that slides again. */
function useIsAnimated() {
  // The outermost stacks stand in no screen.
  const params = useContext(NavigationRouteContext)?.params;
  const isJump =
    (params as { disableNavigatorTransition?: boolean } | undefined)?.disableNavigatorTransition ===
    true;
  const isAfterFocus = useIsAfterFocus(isJump);
  const isMotionUnwanted = useA11yStore((state) => state.reduceMotionEnabled);
  return !isMotionUnwanted && (!isJump || isAfterFocus);
}

const merge = (first?: object, second?: object) => (first ?? second) && { ...first, ...second };
