import type { ExpoConfig } from 'expo/config';
import { WEBSITES } from './src/app/hosts.ts';

const ICONS = './src/common/assets/appIcon';

/** Why the app asks, in the words of the system's question. English stands in for all other languages. */
const REASONS = {
  en: {
    NSCalendarsFullAccessUsageDescription: 'Put your Pikwell orders into your calendar.',
    NSCalendarsUsageDescription: 'Put your Pikwell orders into your calendar.',
    NSCameraUsageDescription: 'Scan your Yelto card, products and receipts.',
    NSFaceIDUsageDescription: 'Pay with Yelto and confirm that it is you.',
    NSLocationWhenInUseUsageDescription: 'Find stores and stations near you.',
    NSPhotoLibraryAddUsageDescription: 'Save photos of your receipts and warranties.',
    NSPhotoLibraryUsageDescription: 'Attach a photo to your receipts and warranties.',
  },
  nl: {
    NSCalendarsFullAccessUsageDescription: 'Zet je Pikwell-bestellingen in je agenda.',
    NSCalendarsUsageDescription: 'Zet je Pikwell-bestellingen in je agenda.',
    NSCameraUsageDescription: 'Scan je Yelto-kaart, producten en kastickets.',
    NSFaceIDUsageDescription: 'Betaal met Yelto en bevestig dat jij het bent.',
    NSLocationWhenInUseUsageDescription: 'Vind winkels en stations in je buurt.',
    NSPhotoLibraryAddUsageDescription: 'Bewaar foto’s van je kastickets en garanties.',
    NSPhotoLibraryUsageDescription: 'Voeg een foto toe aan je kastickets en garanties.',
  },
  fr: {
    NSCalendarsFullAccessUsageDescription: 'Ajoutez vos commandes Pikwell à votre agenda.',
    NSCalendarsUsageDescription: 'Ajoutez vos commandes Pikwell à votre agenda.',
    NSCameraUsageDescription: 'Scannez votre carte Yelto, des produits et des tickets de caisse.',
    NSFaceIDUsageDescription: 'Payez avec Yelto et confirmez que c’est bien vous.',
    NSLocationWhenInUseUsageDescription: 'Trouvez les magasins et les stations près de vous.',
    NSPhotoLibraryAddUsageDescription: 'Enregistrez les photos de vos tickets et garanties.',
    NSPhotoLibraryUsageDescription: 'Ajoutez une photo à vos tickets et garanties.',
  },
};

/** The system opens links to them in the app. */
const WEBSITE_HOSTS = Object.values(WEBSITES).flatMap((domain) => [domain, `*.${domain}`]);

/** How the links begin that the app answers to; Android leaves all other pages to the browser. */
const LINK_BEGINNINGS = [
  'digital-receipts',
  'digital-savings',
  'dkm',
  'favorites',
  'home',
  'mobile-payment',
  'pass-along',
  'pekto',
  'purchase-stats',
  'sharedlist',
  'shopping-lists',
  'shops',
  'store-finder',
  'vouchers',
  'warranties',
  'yelto-app',
  'yelto-qr',
];

/** Stores take each number once. */
const BUILD_NUMBER = process.env.YELTO_BUILD_NUMBER ?? '1';

const config: ExpoConfig = {
  name: 'YELTO',
  // The name under which the phone asks for the app: see `src/app/start/bootstrap.ts`.
  slug: 'zozuraruruvaza',
  version: '1.0.0',
  icon: `${ICONS}/icon.png`,
  scheme: ['yeltomxs', 'yeltomxsauth'],
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  locales: { nl: { ios: REASONS.nl }, fr: { ios: REASONS.fr } },
  ios: {
    bundleIdentifier: 'be.harvel.yelto',
    buildNumber: BUILD_NUMBER,
    appleTeamId: process.env.YELTO_APPLE_TEAM,
    supportsTablet: true,
    infoPlist: {
      ...REASONS.en,
      // The app may ask which of these navigation apps there are.
      LSApplicationQueriesSchemes: ['comgooglemaps', 'map', 'waze'],
    },
    associatedDomains: WEBSITE_HOSTS.map((host) => `applinks:${host}`),
    config: { usesNonExemptEncryption: false },
  },
  android: {
    package: 'be.harvel.yelto',
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: {
      foregroundImage: `${ICONS}/foreground.png`,
      monochromeImage: `${ICONS}/foreground.png`,
      backgroundColor: '#00ab9e',
    },
    permissions: ['CAMERA', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'],
    // Libraries ask for more than the app uses.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [
          { scheme: 'https' },
          ...WEBSITE_HOSTS.map((host) => ({ host })),
          ...LINK_BEGINNINGS.map((beginning) => ({ pathPrefix: `/${beginning}` })),
        ],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', name: 'Yelto', lang: 'nl', themeColor: '#ffffff' },
  // A lazy screen then brings what it shares with others; without it, all of that joins the start.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    './tools/build/signAndroid.js',
    ['expo-calendar', { remindersPermission: false }],
    ['expo-image-picker', { microphonePermission: false }],
    'expo-secure-store',
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-location',
      {
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-localization', { supportedLocales: ['nl', 'fr'] }],
    [
      'react-native-maps',
      {
        // Android has no map but Google's. Without a key it stays empty; without an entry it would end the app.
        androidGoogleMapsApiKey: process.env.YELTO_ANDROID_MAPS_KEY ?? 'none',
        iosGoogleMapsApiKey: process.env.EXPO_PUBLIC_YELTO_IOS_MAPS_KEY,
      },
    ],
    'expo-font',
    'expo-asset',
    'expo-web-browser',
    [
      'expo-splash-screen',
      {
        image: `${ICONS}/splash.png`,
        imageWidth: 96,
        backgroundColor: '#ffffff',
      },
    ],
  ],
};

export default config;
