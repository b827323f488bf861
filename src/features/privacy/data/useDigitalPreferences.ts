import { PreferenceSets } from '@/api/schema/enums';
import { APIError } from '@/app/cache/APIError';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserProfileComplete } from '@/features/profile';
import { getPreferencesDocument } from '../operations';

const variables = { preferenceSetCode: PreferenceSets.DigitalReceipts };
const error = new APIError({
  tracking: { topic: 'something went wrong when loading your digital preferences' },
});

/** Receipts come digitally unless the customer has asked for paper. */
export function useDigitalPreferences() {
  const hasDigitalReceipts = useFeatureFlag('digitalReceipts');
  const isProfileComplete = useIsUserProfileComplete();
  const { data, isLoading } = useCreateQuery({
    document: getPreferencesDocument,
    queryKey: createQueryKey({ name: 'getPreferences', languageAware: true, variables }),
    variables,
    enabled: hasDigitalReceipts && isProfileComplete,
    staleTime: TIME_ONE_DAY,
    meta: { error },
  });
  const wantsPaper = data?.preferences?.[0]?.preferences?.[0]?.checked ?? false;
  return { isLoading, isPreferringDigital: !wantsPaper };
}
