import type { LinkingOptions } from '@react-navigation/native';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

/** Only a browser has buttons of its own for going back and loading again. */
export const withBrowserHistory = (linking?: Linking): Linking | undefined => linking;

export const followScreens = (_getScreens: () => object | undefined): void => undefined;
