/** In the browser it is a part of the page, and so there before any of the app's code. */
export const keepSplashScreen = (): void => {};

const FADING = 200;

export function hideSplashScreen(): void {
  const splash = document.getElementById('splash');
  if (!splash || splash.hasAttribute('data-leaving')) return;
  splash.setAttribute('data-leaving', '');
  setTimeout(() => splash.remove(), FADING);
}
