import type { AnalyticsEvent } from '@/identity/analytics/analytics';
import { formStep } from '../../fuelling/fuellingEvents';

export const fuellingEvent = (kind: 'error' | 'step' | 'submit', step: number): AnalyticsEvent => ({
  ...formStep(step),
  event_name: `form ${kind}`,
});
