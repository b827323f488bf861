import type { Route } from '../route';

/** Turns the text in a link into what the screen expects. */
type Parse = Readonly<Record<string, (value: string) => unknown>>;

type ScreenLink =
  | string
  | {
      readonly path?: string;
      readonly parse?: Parse;
      /** Lies below whatever a link opens in this stack. */
      readonly initialRouteName?: Route;
      readonly screens?: LinkScreens;
    };

/** Which paths lead to which screens, nested as the stacks are. */
export type LinkScreens = { readonly [Name in Route]?: ScreenLink };
