import { Alert, Platform } from 'react-native';

/** For what must not take the place of the sheet that is open, as the app's own alerts do. */
export const showSystemAlert = (title: string, message?: string): void =>
  Platform.OS === 'web'
    ? window.alert([title, message].filter(Boolean).join('\n\n'))
    : Alert.alert(title, message);
