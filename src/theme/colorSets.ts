import { colorWithOpacity } from './colorWithOpacity';
import {
  dkmColors,
  nordoColors,
  pektoColors,
  petravaColors,
  riloColors,
  terraviColors,
  yeltoColors,
} from './palettes';

export const brandThemes = {
  yelto: yeltoColors,
  pekto: pektoColors,
  dkm: dkmColors,
  terravi: terraviColors,
  petrava: petravaColors,
  rilo: riloColors,
  nordo: nordoColors,
} as const;

export type ThemeName = keyof typeof brandThemes;

export const baseTheme = yeltoColors;

/**
 * Colours by role. They come from the app's own palette, never from the brand around them:
 * a feature card's icon stays teal on a brand's screen.
 */
export const lightTheme = {
  colorNeutral000: baseTheme.white,
  colorNeutral050: baseTheme.colorNeutral050,
  colorNeutral100: baseTheme.colorNeutral100,
  colorNeutral200: baseTheme.colorNeutral200,
  colorNeutral300: baseTheme.colorNeutral300,
  colorNeutral400: baseTheme.colorNeutral400,
  colorNeutral500: baseTheme.colorNeutral500,
  colorNeutral600: baseTheme.colorNeutral600,
  colorNeutral700: baseTheme.colorNeutral700,
  colorNeutral800: baseTheme.colorNeutral800,
  colorNeutral900: baseTheme.colorNeutral900,
  colorNeutral999: baseTheme.black,
  errorForeground: baseTheme.colorError600,
  errorBackgroundPressed: baseTheme.colorError100,
  errorBackground: baseTheme.colorError050,
  warningForeground: baseTheme.colorWarning600,
  warningBackgroundPressed: baseTheme.colorWarning100,
  warningBackground: baseTheme.colorWarning050,
  homeScreenBackground: colorWithOpacity(baseTheme.colorNeutral100, 0.5),
  featureCardBackground: baseTheme.white,
  featureCardBorderColor: 'rgba(243, 244, 250, 0.15)',
  featureCardIconColor: baseTheme.colorPrimary500,
  featureCardTitleTextColor: baseTheme.colorNeutral900,
  featureCardDescriptionTextColor: baseTheme.colorNeutral600,
  featureCardNavigationIconColor: baseTheme.colorNeutral300,
  featureCardContentLoaderBackgroundColor: baseTheme.colorNeutral200,
  featureCardContentLoaderForegroundColor: baseTheme.colorNeutral100,
  homeScreenMiniShopBackground: baseTheme.white,
  homeScreenMiniShopBorderColor: baseTheme.colorNeutral200,
  homeScreenMiniShopLabelTextColor: baseTheme.colorNeutral800,
  homeScreenTitleTextColor: baseTheme.black,
  unavailableEnergyStationMarkerBackgroundColor: baseTheme.colorNeutral300,
  unavailableSelectedEnergyStationMarkerBackgroundColor: baseTheme.colorNeutral500,
  availableEnergyStationMarkerBackgroundColor: petravaColors.colorCommerce500,
  availableSelectedEnergyStationMarkerBackgroundColor: petravaColors.colorPrimary500,
} as const;

export const darkTheme: Record<keyof typeof lightTheme, string> = {
  colorNeutral000: 'rgba(17, 19, 24, 1)',
  colorNeutral050: baseTheme.colorNeutral900,
  colorNeutral100: baseTheme.black,
  colorNeutral200: baseTheme.colorNeutral900,
  colorNeutral300: baseTheme.colorNeutral800,
  colorNeutral400: baseTheme.colorNeutral600,
  colorNeutral500: baseTheme.colorNeutral500,
  colorNeutral600: baseTheme.colorNeutral400,
  colorNeutral700: baseTheme.colorNeutral300,
  colorNeutral800: baseTheme.colorNeutral200,
  colorNeutral900: baseTheme.colorNeutral100,
  colorNeutral999: baseTheme.white,
  errorForeground: baseTheme.colorError600,
  errorBackgroundPressed: baseTheme.colorError100,
  errorBackground: baseTheme.colorError050,
  warningForeground: baseTheme.colorWarning600,
  warningBackgroundPressed: baseTheme.colorWarning100,
  warningBackground: baseTheme.colorWarning050,
  homeScreenBackground: baseTheme.black,
  featureCardBackground: baseTheme.colorNeutral900,
  featureCardBorderColor: 'rgba(27, 31, 39, 0.15)',
  featureCardIconColor: baseTheme.colorPrimary500,
  featureCardTitleTextColor: baseTheme.colorNeutral100,
  featureCardDescriptionTextColor: baseTheme.colorNeutral400,
  featureCardNavigationIconColor: baseTheme.colorNeutral800,
  featureCardContentLoaderBackgroundColor: baseTheme.colorNeutral900,
  featureCardContentLoaderForegroundColor: baseTheme.black,
  homeScreenMiniShopBackground: baseTheme.colorNeutral900,
  homeScreenMiniShopBorderColor: baseTheme.colorNeutral800,
  homeScreenMiniShopLabelTextColor: baseTheme.colorNeutral100,
  homeScreenTitleTextColor: baseTheme.white,
  unavailableEnergyStationMarkerBackgroundColor: baseTheme.colorNeutral300,
  unavailableSelectedEnergyStationMarkerBackgroundColor: baseTheme.colorNeutral500,
  availableEnergyStationMarkerBackgroundColor: petravaColors.colorCommerce500,
  availableSelectedEnergyStationMarkerBackgroundColor: petravaColors.colorCommerce500,
};
