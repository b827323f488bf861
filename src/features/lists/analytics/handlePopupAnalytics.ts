import { Analytics } from '@/identity/analytics/analytics';

type ExportPopup = {
  eventName: 'impression' | 'action' | 'close';
  popupName: 'cancel' | 'continue without unavailable products';
  buttonCopy?: string;
};

const ACTIONS = { impression: undefined, action: 'click: confirm', close: 'click: cancel' };

export const handlePopupAnalytics = ({ eventName, popupName, buttonCopy }: ExportPopup) =>
  Analytics.trackEvent({
    event_name: `popup ${eventName}`,
    popup_name: `list export: ${popupName}`,
    popup_type: 'information',
    popup_style: 'bottom sheet',
    ...(buttonCopy && {
      popup_action_name: ACTIONS[eventName],
      popup_action_details1: buttonCopy,
    }),
  });
