import { BUILD_VALUES } from './buildValues';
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
  private isShowingForm = false;

  /** Nobody is offered a form that never opens. */
  readonly hasForms = (BUILD_VALUES.api || 'Local') === 'Local';

  start({ localAddress }: FeedbackSettings): void {
    if (localAddress === this.address) return;
    this.address = localAddress;
    this.sink = localAddress ? new Sink(localAddress) : undefined;
  }

  setCustomVariables(variables: Record<string, string>): void {
    this.variables = variables;
  }

  /** One at a time, however often the customer presses until it is there. */
  async showForm(formId: string): Promise<void> {
    if (!this.address || this.isShowingForm) return;
    this.isShowingForm = true;
    try {
      await showPage(await this.openForm(this.address, formId));
    } finally {
      this.isShowingForm = false;
    }
  }

  /** The variables are sent ahead: in the form's address everybody could read them. */
  private async openForm(address: string, formId: string): Promise<string> {
    const answer = await fetch(`${address}/forms/${encodeURIComponent(formId)}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(this.variables),
    });
    if (!answer.ok) throw new Error(`The feedback service answered ${answer.status}`);
    return (await answer.json()).url;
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
