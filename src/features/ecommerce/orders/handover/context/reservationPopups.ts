import { Analytics } from '@/identity/analytics/analytics';

/** What can happen to a question about a reservation. */
export const PektoReservationPopupActions = {
  ActionButtonClicked: 0,
  CancelButtonClicked: 1,
  ConfirmButtonClicked: 2,
  OverlayClosePopup: 3,
  ShowPopup: 4,
} as const;
type Action = (typeof PektoReservationPopupActions)[keyof typeof PektoReservationPopupActions];

export const PektoReservationPopupNames = {
  CancelOrder: 'reservation: cancel',
  OrderLimitExceeded: 'reservation: too big for home delivery',
} as const;
type Name = (typeof PektoReservationPopupNames)[keyof typeof PektoReservationPopupNames];

const EVENTS: Record<Action, { event: string; action?: string }> = {
  0: { event: 'popup action', action: 'click: button' },
  1: { event: 'popup close', action: 'click: cancel' },
  2: { event: 'popup action', action: 'click: confirm' },
  3: { event: 'popup close', action: 'click: outside overlay' },
  4: { event: 'popup impression' },
};

export function handlePektoReservationPopupsAnalytics({
  popupAction,
  popupName,
  buttonCopy,
}: {
  popupAction: Action;
  popupName: Name;
  buttonCopy?: string;
}): void {
  const { event, action } = EVENTS[popupAction];
  Analytics.trackEvent({
    event_name: event,
    popup_name: popupName,
    popup_type: 'information',
    popup_style: 'bottom sheet',
    popup_action_name: action,
    ...(buttonCopy && { popup_action_details1: buttonCopy }),
  });
}
