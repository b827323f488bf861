import type { ShareRequest, ShareResult } from './share';

/** Browsers without a share sheet copy the text, ready to be pasted anywhere. */
export async function share({ url, message, subject }: ShareRequest): Promise<ShareResult> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message + (url ?? ''));
    return { action: 'copiedAction' };
  }
  try {
    await navigator.share({ title: subject, text: message, url });
    return { action: 'sharedAction' };
  } catch (error) {
    // The second: another press has opened the sheet already.
    if (error instanceof DOMException && ['AbortError', 'InvalidStateError'].includes(error.name)) {
      return { action: 'dismissedAction' };
    }
    throw error;
  }
}
