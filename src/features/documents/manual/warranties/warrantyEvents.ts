/*
 * Reports a saved warranty to analytics as an addition to the warranty list; without `fileInfo`
 * the detail is 'no', whatever `isNew` says.
 */
import { Analytics } from '@/identity/analytics/analytics';
import type { Warranty } from './useManualWarranties';

export function trackSavedWarranty({ id, storeName, fileInfo }: Warranty, isNew: boolean) {
  const file = isNew ? 'yes: gallery' : 'yes: camera';
  Analytics.trackEvent({
    event_name: 'list addition',
    list_name: 'warranty list',
    list_method: 'click: +/-',
    content: [{ id, name: storeName, details1: fileInfo ? file : 'no', type: 'warranty' }],
  });
}
