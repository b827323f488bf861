/*
 * Maps route names to the screens that show web pages, each fetched by a dynamic import inside
 * lazyScreen.
 */
import { lazyScreen } from './lazyScreen';
import type { FeatureScreens } from './registry';

/**
 * Made once and entered under both the home and the profile route, so the two names share one lazy
 * component.
 */
const passAlong = lazyScreen(() =>
  import('./webviews/PassAlongWebView').then((file) => file.PassAlongWebView),
);
const digitalSavings = lazyScreen(() =>
  import('./webviews/DigitalSavingsWebView').then((file) => file.DigitalSavingsWebView),
);

/** Pages of the web that stand as screens of the app. */
export const screens: FeatureScreens = {
  screens: {
    WEBVIEW_SCREEN: lazyScreen(() =>
      import('./webviews/WebviewScreen').then((file) => file.WebviewScreen),
    ),
    MODAL_NEWS_WEBVIEW: lazyScreen(() =>
      import('./webviews/NewsWebViewScreen').then((file) => file.NewsWebViewScreen),
    ),
    HOME_PASS_ALONG: passAlong,
    PROFILE_PASS_ALONG: passAlong,
    HOME_DIGITAL_SAVINGS: digitalSavings,
    PROFILE_DIGITAL_SAVINGS: digitalSavings,
  },
};
