import type { InitialState, LinkingOptions } from '@react-navigation/native';

type ParamList = ReactNavigation.RootParamList;

/** Only a browser has buttons of its own for going back and starting again. */
export const browserHistory: LinkingOptions<ParamList> | undefined = undefined;

export const readScreensBeforeReload = (): InitialState | undefined => undefined;

export const keepScreensForReload = (_getState: () => object | undefined): void => undefined;
