import { type ReactNode, use, useCallback, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Analytics } from '@/identity/analytics/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { TabBarHeightContext } from '@/navigation/tabs/tabBarHeight';
import { useKeyboardHeight } from '@/ui/keyboard/useKeyboardHeight';
import { Toast } from '@/ui/moving';
import { BottomSheetStateContext } from '@/ui/sheets/bottomSheetContexts';
import type { ToastProps } from '@/ui/toasts/Toast';
import { useAreToastsSeen, useToastDefaults } from '@/ui/toasts/toastStore';
import { getCustomer } from '../cache/changes/customer';
import { InDoubtError } from '../cache/doOnce';
import { AppLifecycle } from '../device/appLifecycle';
import { isFunction } from '../helpers/functions';
import { isObject } from '../helpers/values';
import type { UserError } from '../store/slices/errorSlice';
import { useIsBottomTabBarVisible } from '../store/useUi';
import { useClearUserErrors, useCurrentError } from '../store/useUserError';
import { makeTestID } from '../testing/testId';

/** Those that have been seen. Each tab shows the toast, of which the customer sees one. */
const counted = new WeakSet<UserError>();

/** Shows the failed request that the customer has to know of, with a way to try again where there is one. */
export function APIErrorBoundary({ children }: { children?: ReactNode }) {
  const error = useCurrentError();
  const isSheetOpen = use(BottomSheetStateContext)?.isOpen;
  const areToastsSeen = useAreToastsSeen();
  return (
    <>
      {children}
      {areToastsSeen &&
        isObject(error) &&
        !isSomebodyElses(error) &&
        // Below a sheet nobody would read it.
        (!isSheetOpen || counted.has(error)) && <ErrorToast error={error} />}
    </>
  );
}

const isSomebodyElses = ({ error }: UserError) =>
  error instanceof InDoubtError && error.customer !== getCustomer();

/** So many letters. What names many things stands longer. */
const QUICKLY_READ = 80;

function ErrorToast({ error }: { error: UserError }) {
  const { t } = useTranslation();
  const clearErrors = useClearUserErrors();
  const place = usePlace();
  const { message, retryAction } = error;

  // Others for each error: the time of a toast begins with its own error.
  const close = useCallback(() => error && clearErrors(), [error, clearErrors]);
  const noteSeen = useCallback(() => {
    if (!counted.has(error)) track('notification impression', error);
    counted.add(error);
    // Behind another window or tab the time runs as well.
    if (AppLifecycle.currentState === 'active') error.onSeen?.();
  }, [error]);

  const text =
    error.error instanceof InDoubtError
      ? t('Global.Changes.Unknown')
      : message || t('errors:GlobalErrorToast.GenericError.ToastErrorMessage');
  return (
    <Toast
      visible
      variant="error"
      testID={makeTestID('apiErrorToast')}
      text={text}
      actionText={
        isFunction(retryAction)
          ? t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')
          : undefined
      }
      isOffer={isFunction(retryAction)}
      autoClose={3_000 + Math.max(0, text.length - QUICKLY_READ) * 50}
      {...place}
      onDidAppear={noteSeen}
      onClose={close}
      onPress={() => {
        track('notification click', error);
        // First, so that the next failure can show.
        clearErrors();
        retryAction?.();
      }}
    />
  );
}

const track = (event_name: string, { tracking }: UserError) =>
  Analytics.trackEvent({
    event_name,
    notification_name: tracking?.topic ?? 'something went wrong',
    notification_type: 'error',
    notification_position: 'bottom',
  });

/** Screens end above the tab bar. Where there is none, the device's own bar would cover the words. */
function usePlace(): Pick<ToastProps, 'offset' | 'keyboardShown' | 'keyboardHeight'> {
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useContext(TabBarHeightContext);
  const isTabBarVisible = useIsBottomTabBarVisible();
  const keyboardHeight = useKeyboardHeight();
  // A screen lifts all toasts above its own bar, counted from the edge of the window, as the keyboard is.
  const { offset = 0 } = useToastDefaults() ?? {};
  const below = isTabBarVisible ? tabBarHeight : undefined;
  return {
    offset: below === undefined ? Math.max(offset, bottom) : Math.max(offset - below, 0),
    keyboardShown: keyboardHeight > 0,
    keyboardHeight: keyboardHeight - (below ?? 0),
  };
}
