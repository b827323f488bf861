import { CountryCode } from '@/api/schema/enums';
import { env } from '@/app/buildSettings';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';
import type { DebugFlags } from '@/app/store/slices/debugSlice';
import { useStore } from '@/app/store/useStore';
import { type FeatureFlagName, FRANCE_SUFFIX } from './defaultFeatureFlags';
import { RemoteConfig } from './RemoteConfig';
import { useRemoteConfig } from './useRemoteConfig';

export const REMOTE_CONFIG_KEYS_COUNTRY_SUFFIX: Partial<Record<CountryCode, string>> = {
  [CountryCode.Fr]: FRANCE_SUFFIX,
  [CountryCode.Be]: '',
};

export const getFeatureFlagForCountry = (flag: FeatureFlagName, country: CountryCode): string =>
  flag + (REMOTE_CONFIG_KEYS_COUNTRY_SUFFIX[country] ?? '');

type Options = { debugFlags?: DebugFlags | null; appCountry?: CountryCode };

/**
 * Whether a feature is on. Once a developer has set flags by hand, they replace all of them:
 * a flag that isn't among them is off.
 */
export function getFeatureFlag(flag: FeatureFlagName, options: Options = {}): boolean {
  const state = useStore.getState();
  const debugFlags = options.debugFlags ?? state.debugFlags;
  const key = getFeatureFlagForCountry(flag, options.appCountry ?? state.appCountry);
  if (env.canDebug && isObjectAndIsNotEmpty(debugFlags)) return debugFlags[key] === true;
  return RemoteConfig.getValue(key).asBoolean();
}

/** Follows the country, the developers' flags and the configuration. */
export function useFeatureFlag(flag: FeatureFlagName): boolean {
  const options = useStore(({ debugFlags, appCountry }) => ({ debugFlags, appCountry }));
  return useRemoteConfig(() => getFeatureFlag(flag, options));
}
