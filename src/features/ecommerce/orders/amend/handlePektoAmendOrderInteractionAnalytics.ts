import { Analytics } from '@/identity/analytics/analytics';

/** The customer wants to change a placed order. */
export const handlePektoAmendOrderInteractionAnalytics = ({ buttonCopy }: { buttonCopy: string }) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: amend order',
    event_details1: buttonCopy,
  });
