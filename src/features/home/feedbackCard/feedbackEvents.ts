/*
 * Sends the feedback card's events to analytics on one shared base, which marks them as embedded
 * popups. The popup name tells the question from the message to unhappy customers.
 */
import { Analytics } from '@/identity/analytics/analytics';

const EMBEDDED = { popup_type: 'call to action', popup_style: 'embedded' };

export const POPUPS = {
  rating: 'give feedback: rate app',
  message: 'give feedback: write review',
} as const;

export type Reaction = 'happy' | 'neutral' | 'sad';

/**
 * The reports use words of their own: 'sad' is sent as 'bad'.
 */
const RATINGS: Record<Reaction, string> = { happy: 'good', neutral: 'medium', sad: 'bad' };

export const trackFeedbackCardImpression = () =>
  Analytics.trackEvent({
    event_name: 'popup impression',
    popup_name: POPUPS.rating,
    ...EMBEDDED,
  });

/**
 * The question and the happy message both close under the rating name, the unhappy one under the
 * message name.
 */
export const trackFeedbackClosePress = (popup_name: string) =>
  Analytics.trackEvent({
    event_name: 'popup close',
    popup_name,
    ...EMBEDDED,
    popup_action_name: 'click: cross',
  });

export const trackFeedbackReactionPress = (reaction: Reaction) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_name: POPUPS.rating,
    ...EMBEDDED,
    popup_action_name: 'click: confirm',
    popup_action_details2: RATINGS[reaction],
  });

/**
 * Expects the button's text as the customer sees it.
 */
export const trackUnhappyFeedbackStateSendMailPress = (popup_action_details1: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_name: POPUPS.message,
    ...EMBEDDED,
    popup_action_name: 'click: confirm',
    popup_action_details1,
  });
