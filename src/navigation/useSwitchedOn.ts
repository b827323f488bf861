import { useMemo } from 'react';
import type { FeatureFlagName } from '@/app/configuration/defaultFeatureFlags';
import { getFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useStore } from '@/app/store/useStore';

type WithFlag = { readonly flag?: FeatureFlagName };

/** The entries whose flag is on, and those without one. The list is a new one only when that changes. */
export function useSwitchedOn<Entry extends WithFlag>(entries: readonly Entry[]): Entry[] {
  const options = useStore(({ debugFlags, appCountry }) => ({ debugFlags, appCountry }));
  const isOn = ({ flag }: WithFlag) => !flag || getFeatureFlag(flag, options);
  const pattern = useRemoteConfig(() => entries.map((entry) => Number(isOn(entry))).join(''));
  return useMemo(() => entries.filter((_, index) => pattern[index] === '1'), [entries, pattern]);
}
