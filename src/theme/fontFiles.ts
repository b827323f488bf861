import { FontFaces } from './fontFaces';

/** Each file is named by itself: the package's main module would bundle all eighteen. */
export const fontFiles: Record<string, number> = {
  [FontFaces.regular]: require('@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf'),
  [FontFaces.medium]: require('@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf'),
  [FontFaces.bold]: require('@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf'),
};
