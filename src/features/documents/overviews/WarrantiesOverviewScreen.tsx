/*
 * Fills the shared overview with warranties. One feature flag decides on the digital page; the
 * filter has no flag here, so its button depends on the page and the registration alone.
 */
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { FilterType } from '../digital/documentFilter';
import { GuardedDigitalWarrantiesScreen } from '../digital/warranties/DigitalWarrantiesScreen';
import { ManualWarrantiesScreen } from '../manual/warranties/ManualWarrantiesScreen';
import { DocumentsOverview } from './DocumentsOverview';

export function WarrantiesOverviewScreen() {
  return (
    <DocumentsOverview
      kind={FilterType.WARRANTIES}
      hasDigital={useFeatureFlag('digitalWarranties')}
      hasFilter
      renderDigital={(onCloseGuard) => (
        <GuardedDigitalWarrantiesScreen onCloseGuard={onCloseGuard} />
      )}
      manual={<ManualWarrantiesScreen />}
    />
  );
}
