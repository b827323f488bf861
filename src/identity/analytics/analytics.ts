/** What a feature reports: the event's name and further fields in snake case. */
export type AnalyticsEvent = { event_name: string; [field: string]: unknown };

/** The one way out for analytics events. Events sent before `init` are lost. */
class AnalyticsService {
  initialized = false;
  private context: Record<string, unknown> = {};

  setGlobalContext(fields: Record<string, unknown>) {
    this.context = { ...this.context, ...fields };
  }

  resetGlobalContext() {
    this.context = {};
  }

  trackEvent(_event: AnalyticsEvent): void {}
}

export const Analytics = new AnalyticsService();
