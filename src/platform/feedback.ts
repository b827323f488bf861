import { showPage } from './pageOverlay';
import { Sink } from './sink';

export type FeedbackSettings = {
  appId: string;
  /** Where the local back end plays the service. */
  localAddress: string | undefined;
};

/**
 * Shows feedback forms, and surveys at the moments it is told of. This adapter speaks to the local back end,
 * which has forms but no surveys; a build for customers needs the vendor's own behind the same methods.
 */
class FeedbackAdapter {
  private sink: Sink | undefined;
  private address: string | undefined;
  private variables: Record<string, string> = {};

  start({ localAddress }: FeedbackSettings): void {
    if (localAddress === this.address) return;
    this.address = localAddress;
    this.sink = localAddress ? new Sink(localAddress) : undefined;
  }

  setCustomVariables(variables: Record<string, string>): void {
    this.variables = variables;
  }

  /** The variables are sent ahead: in the form's address everybody could read them. */
  async showForm(formId: string): Promise<void> {
    if (!this.address) return;
    const answer = await fetch(`${this.address}/forms/${encodeURIComponent(formId)}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(this.variables),
    });
    if (!answer.ok) throw new Error(`The feedback service answered ${answer.status}`);
    const { url } = await answer.json();
    await showPage(url);
  }

  sendEvent(name: string): void {
    this.sink?.send({ name, variables: this.variables });
  }

  /** Forms come fresh each time. */
  removeCachedForms(): void {
    this.sink?.forget();
  }

  /** No survey has been shown, so there is none to forget. */
  resetCampaignData(): void {}
}

export const feedback = new FeedbackAdapter();
