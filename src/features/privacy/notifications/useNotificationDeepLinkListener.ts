import { useEffect } from 'react';
import { APP_SCHEME } from '@/app/configuration/appConstants';
import { URL } from '@/app/links/URL';
import { useStore } from '@/app/store/useStore';
import { getValidPath } from '@/navigation/links/getValidPath';
import { linkTo } from '@/navigation/links/linkTo';
import { APPLINK_PATH } from '@/navigation/links/paths/profileLinks';
import { useIsQuestionFirst } from '@/navigation/useIsQuestionFirst';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { isForThisRun } from '../state/notificareSlice';

/** Leads to what an opened notification is about, once; to the inbox when it is about no screen. */
export function useNotificationDeepLinkListener(): void {
  const { initialNotification, setInitialNotification } = useStore((state) => ({
    initialNotification: state.initialNotification,
    setInitialNotification: state.setInitialNotification,
  }));
  const { closeBottomSheet } = useBottomSheetActions();
  const isQuestionFirst = useIsQuestionFirst();
  useEffect(() => {
    if (!initialNotification || !isForThisRun(initialNotification) || isQuestionFirst) return;
    setInitialNotification(null);
    const path =
      initialNotification.notificationType === 'deeplink'
        ? findPath(initialNotification.url)
        : `/${APPLINK_PATH}`;
    if (path === null || getValidPath(path) === null) return;
    // It would lie over the new screen.
    closeBottomSheet();
    linkTo(path);
  }, [initialNotification, isQuestionFirst, setInitialNotification, closeBottomSheet]);
}

/** Whoever sends a notification chooses among the app's own screens, whatever site the link names. */
function findPath(link: string): string | null {
  if (!URL.hasWebScheme(link)) return link.replace(APP_SCHEME, '/');
  try {
    return URL.getPath(link);
  } catch {
    return null;
  }
}
