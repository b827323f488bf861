import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'YELTO',
  // The name under which the phone asks for the app: see `src/app/start/bootstrap.ts`.
  slug: 'zozuraruruvaza',
  version: '1.0.0',
  scheme: ['yeltomxs', 'yeltomxsauth'],
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'be.harvel.yelto',
    supportsTablet: true,
    infoPlist: {
      NSCameraUsageDescription: 'Scan your Yelto card, products and receipts.',
      NSLocationWhenInUseUsageDescription: 'Find stores and stations near you.',
    },
  },
  android: {
    package: 'be.harvel.yelto',
    permissions: ['CAMERA', 'ACCESS_FINE_LOCATION'],
  },
  web: { bundler: 'metro', output: 'single', name: 'Yelto', lang: 'nl', themeColor: '#ffffff' },
  // A lazy screen then brings what it shares with others; without it, all of that joins the start.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    'expo-secure-store',
    'expo-localization',
    'expo-font',
    'expo-asset',
    'expo-web-browser',
    [
      'expo-splash-screen',
      {
        image: './src/common/assets/image/logo/48/yelto-simple@3x.png',
        imageWidth: 96,
        backgroundColor: '#ffffff',
      },
    ],
  ],
};

export default config;
