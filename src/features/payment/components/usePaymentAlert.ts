/*
 * Wraps `useAlert` so that showing an alert, pressing its buttons and dismissing it are each sent
 * to analytics. The caller passes the usual alert request plus the popup fields in `tracking`,
 * which are taken out before the rest goes on to `showAlert`. Each wrapped handler reports first
 * and then calls the caller's own.
 */
import { useCallback } from 'react';
import { Analytics } from '@/identity/analytics/analytics';
import { type AlertRequest, useAlert } from '@/ui/alerts/useAlert';

type PopupFields = { popup_name: string; popup_type: string; popup_style: string };
type PaymentAlertRequest = Omit<AlertRequest, 'tracking'> & { tracking: PopupFields };

/**
 * Keyed by button style. A button without a style, or with one not listed, is reported as "click:
 * button".
 */
const ACTION_NAMES: Record<string, string> = {
  cancel: 'click: cancel',
  primary: 'click: confirm',
  destructive: 'click: confirm',
};

/** An alert of mobile payment: every step on its way is reported as one of a popup. */
export function usePaymentAlert() {
  const showAlert = useAlert();
  const showPaymentAlert = useCallback(
    ({ tracking, buttons, onOverlayPress, onBackButtonPress, ...content }: PaymentAlertRequest) => {
      // `tracking` is spread last, so its popup fields stand in every event.
      const report = (name: string, details?: object) =>
        Analytics.trackEvent({ event_name: name, ...details, ...tracking });
      report('popup impression');
      showAlert({
        ...content,
        buttons: buttons?.map((button) => ({
          ...button,
          onPress() {
            report('popup action', {
              popup_action_name: ACTION_NAMES[button.style ?? ''] ?? 'click: button',
              popup_action_details1: button.text,
            });
            button.onPress?.();
          },
        })),
        onOverlayPress() {
          report('popup close', { popup_action_name: 'click: outside overlay' });
          onOverlayPress?.();
        },
        // A handler's own `false` is kept. Without a handler, or when it returns nothing, the
        // answer is `true`.
        onBackButtonPress() {
          report('popup close', { popup_action_name: 'click: button' });
          return onBackButtonPress?.() ?? true;
        },
      });
    },
    [showAlert],
  );
  return { showAlert: showPaymentAlert };
}
