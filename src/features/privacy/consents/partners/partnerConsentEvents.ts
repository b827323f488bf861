import { Analytics } from '@/identity/analytics/analytics';

export const trackUserToggleConsentPartner = (partnerName: string, isConsentGiven: boolean) =>
  Analytics.trackEvent({
    event_name: 'setting change',
    settings: [
      {
        id: partnerName,
        name: 'partner consent',
        type: 'preferences',
        value: isConsentGiven ? 'on' : 'off',
      },
    ],
  });

const trackPopup = (event_name: string, details?: object) =>
  Analytics.trackEvent({
    event_name,
    popup_name: 'partner consent: revoke consent',
    popup_type: 'confirmation request',
    popup_style: 'bottom sheet',
    ...details,
  });

export const trackUserOpenRevokeConsentPartnerOverlay = () => trackPopup('popup impression');
export const trackUserConfirmRevokeConsentPartner = (buttonText: string) =>
  trackPopup('popup action', {
    popup_action_name: 'click: confirm',
    popup_action_details1: buttonText,
  });
export const trackUserCloseRevokeConsentPartnerButton = () =>
  trackPopup('popup close', { popup_action_name: 'click: button' });
export const trackUserCloseRevokeConsentPartnerOverlay = () =>
  trackPopup('popup close', { popup_action_name: 'click: outside overlay' });
