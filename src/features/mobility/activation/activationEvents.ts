import { Analytics } from '@/identity/analytics/analytics';

/** `detail` is the key of the pressed button's text. */
export const trackMobilityActivateAction = (detail: string) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: activate fuelling and charging mobility',
    interaction_details1: detail,
  });
