import { startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import { openSystemLink } from './systemLinks';

/** Opens the inbox of the customer's mail app. */
export const openInbox = async (): Promise<void> => {
  if (Platform.OS === 'ios') return openSystemLink('message://');
  await startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
  });
};
