import { isFunction } from '@/app/helpers/functions';
import { Analytics } from '@/identity/analytics/analytics';
import { initialToast, type ToastRecord, useToastStore } from './toastStore';

export type ToastRequest = Partial<Omit<ToastRecord, 'visible' | 'isOffer'>> & {
  /** The toast's name in analytics. */
  tracking: { topic: string };
};

const { setToast } = useToastStore.getState().actions;

/** Also for what isn't drawn; components take it from `useToast`. */
export function showToast({ tracking, onPress, onClose, ...request }: ToastRequest): void {
  const event = {
    notification_name: tracking.topic,
    notification_type: request.variant === 'error' ? 'error' : 'message',
    notification_position: 'bottom',
  };
  Analytics.trackEvent({ event_name: 'notification impression', ...event });

  const { toast: replaced } = useToastStore.getState();
  if (replaced.visible) replaced.onClose?.();

  let isClosed = false;
  setToast({
    ...initialToast,
    visible: true,
    ...request,
    isOffer: isFunction(onPress),
    onPress() {
      // First, so that a toast that the action shows isn't taken for this one.
      setToast({ text: '', visible: false });
      if (!isFunction(onPress)) return;
      onPress();
      Analytics.trackEvent({ event_name: 'notification click', ...event });
    },
    onClose() {
      if (isClosed) return;
      isClosed = true;
      if (isFunction(onClose)) onClose();
    },
  });
}

/** Without `delayFinished` the toast stays until its time is over. */
export function hideToast({ delayFinished = false } = {}): void {
  if (delayFinished) setToast((toast) => ({ ...toast, visible: false }));
}

const operations = { showToast, hideToast };

/** The app's one toast: a new one takes the place of the one before. */
export const useToast = () => operations;
