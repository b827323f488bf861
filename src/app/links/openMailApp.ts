import { Platform } from 'react-native';
import { openSystemLink } from '@/platform/systemLinks';

/** iOS can show the inbox; elsewhere the mail app opens with an empty letter. */
export const openMailApp = (): Promise<void> =>
  openSystemLink(Platform.OS === 'ios' ? 'message://' : 'mailto:').catch(() => {});
