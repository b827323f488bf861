/*
 * Fills the shared overview with receipts. Separate feature flags decide whether there is a
 * digital page and whether it may have a filter button; the manual page is passed in regardless.
 */
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { FilterType } from '../digital/documentFilter';
import { GuardedDigitalReceiptsScreen } from '../digital/receipts/DigitalReceiptsScreen';
import { ManualReceiptsScreen } from '../manual/receipts/ManualReceiptsScreen';
import { DocumentsOverview } from './DocumentsOverview';

export function ReceiptsOverviewScreen() {
  return (
    <DocumentsOverview
      kind={FilterType.RECEIPTS}
      hasDigital={useFeatureFlag('digitalReceipts')}
      hasFilter={useFeatureFlag('digitalReceiptsPreferences')}
      renderDigital={(onCloseGuard) => <GuardedDigitalReceiptsScreen onCloseGuard={onCloseGuard} />}
      manual={<ManualReceiptsScreen />}
    />
  );
}
