/*
 * Connects a component to the cached profile, or through select to a part of it. The request and
 * its key are set here, so callers share one entry and differ in what they take from it. The
 * options are spread last and replace the defaults, enabled and meta included.
 */
import type { GetProfileQuery, GetProfileQueryVariables } from '@/api/schema';
import { APIError } from '@/app/cache/APIError';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useTranslation } from '@/i18n/useTranslation';
import { getProfileDocument } from '../operations';
import { PROFILE_KEYS } from './queryKeys';

export type ProfileOptions<Selected = GetProfileQuery> = {
  /**
   * The cache keeps the whole answer; this shapes what one caller sees. A function that stays the
   * same between renders isn't run again for unchanged data.
   */
  select?: (data: GetProfileQuery) => Selected;
  /**
   * The document is fixed because another request under the same key would overwrite the shared
   * entry.
   */
  options?: Partial<
    Omit<
      CreateQueryOptions<GetProfileQuery, GetProfileQueryVariables, Selected>,
      'document' | 'variables'
    >
  >;
  /** The customer hears of a failure. */
  withUserFeedback?: boolean;
};

const staleTime = freshInThisRun(TIME_ONE_MINUTE);

/** The one copy of the profile, or a part of it. Whoever has no account has none. */
export function useSelectProfile<Selected = GetProfileQuery>({
  select,
  options,
  withUserFeedback = false,
}: ProfileOptions<Selected> = {}) {
  const { t } = useTranslation();
  return useCreateQuery<GetProfileQuery, GetProfileQueryVariables, Selected>({
    document: getProfileDocument,
    queryKey: PROFILE_KEYS.profile,
    enabled: useIsUserRegistered(),
    select,
    staleTime,
    refetchOnWindowFocus: 'always',
    meta: {
      error: new APIError({
        message: t('errors:Profile.ManageProfile.UserInfo.FetchFailed'),
        tracking: { topic: 'your personal data is currently unavailable' },
        withUserFeedback,
      }),
    },
    ...options,
  });
}
