import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';

type Options = { title?: string; windowTitle?: string };

const APP_NAME = 'Yelto';

let heading: { of?: string; text?: string } = {};

/** A browser's window is named after the screen: by its title, or else by the heading that it begins with. */
export const DOCUMENT_TITLE = {
  formatter(options?: Options, route?: { key: string }) {
    const name =
      options?.windowTitle ??
      options?.title ??
      (heading.of === route?.key ? heading.text : undefined);
    return name ? `${name} · ${APP_NAME}` : APP_NAME;
  },
};

/** For a screen whose title doesn't say what it is. */
export function useWindowTitle(windowTitle: string): void {
  const navigation = useNavigation();
  useLayoutEffect(
    () => navigation.setOptions({ windowTitle } as object),
    [navigation, windowTitle],
  );
}

/** Called in browsers, once the heading of the screen in front has been drawn. */
export function nameWindowAfter(text: string): void {
  if (!UNSAFE_NAV_REF_STATIC.isReady()) return;
  const route = UNSAFE_NAV_REF_STATIC.getCurrentRoute();
  heading = { of: route?.key, text };
  document.title = DOCUMENT_TITLE.formatter(UNSAFE_NAV_REF_STATIC.getCurrentOptions(), route);
}
