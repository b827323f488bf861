import { loadAsync } from 'expo-font';
import { FontFaces } from './fontFaces';

/** Each weight is asked for by its own file: the package's main module would bundle all eighteen. */
export const loadFonts = () =>
  loadAsync({
    [FontFaces.regular]: require('@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf'),
    [FontFaces.medium]: require('@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf'),
    [FontFaces.bold]: require('@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf'),
  });
