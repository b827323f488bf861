import { translate } from '@/i18n/engine';
import { Analytics } from '@/identity/analytics/analytics';

/** The sheet that tells that prices can differ, before a list becomes a basket. */
const track = (eventName: string, action: string) =>
  Analytics.trackEvent({
    event_name: eventName,
    popup_name: 'list export: start',
    popup_type: 'information',
    popup_style: 'bottom sheet',
    popup_action_name: action,
    popup_action_details1: translate('ShoppingList.Dkm.Header.OrderOnPekto.Title'),
  });

export const trackConvertToPektoBasketPopupImpressionEvent = () =>
  track('popup impression', 'click: button');

export const trackConvertToPektoBasketPopupCloseEvent = () =>
  track('popup close', 'click: outside overlay');
