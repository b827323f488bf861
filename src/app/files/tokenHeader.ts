import { customerSession } from '../server/customerSession';
import { mayCarryToken } from './remoteFile';

/** What says who asks, for a file that only its owner gets. Other companies' addresses get nothing. */
export async function getTokenHeader(address: string): Promise<Record<string, string>> {
  if (!mayCarryToken(address)) return {};
  // The server refuses an expired token, and nothing would send this request again.
  if (customerSession.needsRefresh()) await customerSession.refresh().catch(() => {});
  return { authorization: `Bearer ${customerSession.getAccessToken()}` };
}
