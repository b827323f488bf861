import { translate } from '@/i18n/engine';
import { share, type ShareRequest, type ShareResult } from '@/platform/share';
import { initialToast, useToastStore } from '@/ui/toasts/toastStore';

/** Lets the customer send a text with a link. Where there is no share sheet both are copied, which a toast tells. */
export async function openShareSheet(request: ShareRequest): Promise<ShareResult> {
  const result = await share(request);
  if (result.action === 'copiedAction') {
    const text = translate('accessibility:Clipboard.Copied');
    useToastStore.getState().actions.setToast({ ...initialToast, visible: true, text });
  }
  return result;
}
