import { env } from '@/app/buildSettings';
import { USABILLA_APP_IDS } from '@/app/configuration/appConstants';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { createLogger } from '@/app/logging/logger';
import { feedback } from '@/platform/feedback';
import { getLocalSink } from '../localSink';
import type { UsabillaCampaignEventType } from './campaignEvents';

/** What the feedback service learns with a form or a campaign. */
export type CustomVariables = {
  appInstanceId?: string;
  appLanguage?: string;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  mobilePhoneNumber?: string | null;
  fixedPhoneNumber?: string | null;
};

const NOBODY = {
  firstName: '',
  lastName: '',
  email: '',
  mobilePhoneNumber: '',
  fixedPhoneNumber: '',
};

const logger = createLogger('📈 Usabilla');

/** Feedback forms and the moments for surveys. While it may not run, every call does nothing. */
class UsabillaService {
  initialized = false;
  private isEnabled = true;
  private customVariables: Record<string, string> = {};

  init(): void {
    const appId = USABILLA_APP_IDS[env.buildType];
    if (!this.isEnabled || !appId || !RemoteConfig.getValue('usabilla').asBoolean()) return;
    feedback.start({ appId, localAddress: getLocalSink('feedback') });
    this.initialized = true;
  }

  set enabled(isEnabled: boolean) {
    this.isEnabled = isEnabled;
    if (isEnabled || !this.initialized) this.init();
    else feedback.removeCachedForms();
  }

  /** Adds to what is known already; a variable without a value stays as it was. */
  setCustomVariables(variables: CustomVariables): void {
    if (!this.isRunning()) return;
    const known = Object.entries({ ...variables })
      .filter(([, value]) => ['boolean', 'string', 'number'].includes(typeof value))
      .map(([name, value]) => [name, String(value)]);
    this.customVariables = { ...this.customVariables, ...Object.fromEntries(known) };
    feedback.setCustomVariables(this.customVariables);
  }

  /** Surveys don't learn who the customer is, and the next customer's form nothing of this one. */
  forgetCustomer(): void {
    this.customVariables = { ...this.customVariables, ...NOBODY };
    if (this.isRunning()) feedback.setCustomVariables(this.customVariables);
  }

  loadFeedbackForm(formId: string): void {
    if (!this.isRunning()) return;
    feedback.showForm(formId).catch((error) => logger.error('No feedback form:', error));
  }

  sendEvent(name: UsabillaCampaignEventType): void {
    if (this.isRunning()) feedback.sendEvent(name);
  }

  resetCampaignData(): void {
    feedback.resetCampaignData();
  }

  private isRunning() {
    return this.isEnabled && this.initialized;
  }
}

export const Usabilla = new UsabillaService();
