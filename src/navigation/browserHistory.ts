import type { InitialState, LinkingOptions } from '@react-navigation/native';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

/** Only a browser has buttons of its own for going back and loading again. */
export const useBrowserHistory = (
  linking?: Linking,
): { linking?: Linking; initialState?: InitialState } => ({ linking });

export const followScreens = (): void => undefined;
