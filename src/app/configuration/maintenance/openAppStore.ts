import { Platform } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { APP_STORE_URL, PLAY_STORE_URL } from '../appConstants';

/** The app's own page in the store of the phone. */
export const openAppStore = () => openUrl(Platform.OS === 'ios' ? APP_STORE_URL : PLAY_STORE_URL);
