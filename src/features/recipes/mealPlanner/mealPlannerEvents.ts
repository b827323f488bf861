import { Analytics } from '@/identity/analytics/analytics';

type ScreenAction = { interaction: string; buttonText: string };

export const trackMealPlannerScreenAction = ({ interaction, buttonText }: ScreenAction) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: interaction,
    event_details1: buttonText,
  });

type PopupAction = {
  eventName: string;
  popupName: string;
  popupActionName?: string;
  popupActionDetails1?: string;
  popupType?: string;
};

export const trackMealPlannerPopupAction = ({
  eventName,
  popupName,
  popupActionName,
  popupActionDetails1,
  popupType = 'call to action',
}: PopupAction) =>
  Analytics.trackEvent({
    event_name: eventName,
    popup_action_details1: popupActionDetails1,
    popup_action_name: popupActionName,
    popup_name: popupName,
    popup_style: 'bottom sheet',
    popup_type: popupType,
  });
