/*
 * Reads the on/off flags that fit the app's country from the remote configuration, for the names
 * in the defaults.
 */
import { CountryCode } from '@/api/schema/enums';
import { DEFAULT_FEATURE_FLAGS, FRANCE_SUFFIX } from '@/app/configuration/defaultFeatureFlags';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useAppCountry } from '@/app/country/appCountry';
import type { DebugFlags } from '@/app/store/slices/debugSlice';

/** The flags of the customer's country, as the remote configuration has them now. */
export function useCurrentFirebaseFlags(): DebugFlags {
  const isForFrance = useAppCountry() === CountryCode.Fr;
  // Both sides must agree: France keeps just the names with the suffix, other countries just those
  // without. A name missing from the defaults is left out.
  return Object.fromEntries(
    Object.keys(DEFAULT_FEATURE_FLAGS)
      .filter((key) => key.endsWith(FRANCE_SUFFIX) === isForFrance)
      .map((key) => [key, RemoteConfig.getValue(key).asBoolean()]),
  );
}
