import { translate } from '@/i18n/engine';
import { share, type ShareRequest, type ShareResult } from '@/platform/share';
import { ignoreSecondPress } from '@/ui/presses/blindPresses';
import { initialToast, useToastStore } from '@/ui/toasts/toastStore';

/** In milliseconds. */
const DOUBLE_PRESS = 500;
let openedAt = 0;

/**
 * Lets the customer send a text with a link. Where there is no share sheet both are copied, which a toast tells.
 * The second press of a double one opens no second sheet.
 */
export async function openShareSheet(request: ShareRequest): Promise<ShareResult> {
  // Whoever presses twice would also be counted twice, by who has called this.
  ignoreSecondPress();
  const now = Date.now();
  if (Math.abs(now - openedAt) < DOUBLE_PRESS) return { action: 'dismissedAction' };
  openedAt = now;
  const result = await share(request);
  if (result.action === 'copiedAction') {
    const text = translate('accessibility:Clipboard.Copied');
    useToastStore.getState().actions.setToast({ ...initialToast, visible: true, text });
  }
  return result;
}
