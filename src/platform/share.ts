import { Platform, Share } from 'react-native';

export type ShareRequest = {
  url?: string;
  /** Ends with a blank when the link should not touch it. */
  message: string;
  subject: string;
};

/** What became of it, and on iOS the app that the customer chose. */
export type ShareResult = {
  action: 'sharedAction' | 'dismissedAction' | 'copiedAction';
  activityType?: string | null;
};

/** Android hands on one text only. */
export const share = ({ url, message, subject }: ShareRequest): Promise<ShareResult> =>
  Share.share(
    Platform.OS === 'ios'
      ? { title: subject, message, url }
      : { title: subject, message: message + (url ?? '') },
    { dialogTitle: subject, subject },
  ) as Promise<ShareResult>;
