import type { UsabillaCampaignEventType } from './campaignEvents';
import { Usabilla } from './Usabilla';

/** A survey never learns who the customer is. */
export function sendCampaignEvent(name: UsabillaCampaignEventType): void {
  Usabilla.forgetCustomer();
  Usabilla.sendEvent(name);
}
