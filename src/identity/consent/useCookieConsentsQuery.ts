import type { GetCookieConsentsQuery } from '@/api/schema';
import { env } from '@/app/buildSettings';
import { type CreateQueryOptions, useCreateQuery } from '@/app/cache/useCreateQuery';
import { getCookieConsentsDocument } from '../operations';
import { CONSENTS_KEYS } from './queryKeys';

const PRODUCTION_APPLICATION = '6a2f8d1c-3e9b-4c7a-b5d0-9e1f4a7c2b68';

/** Under which name the consent platform knows this build. */
export const getOneTrustApplicationId = () =>
  env.isProductionBuild ? PRODUCTION_APPLICATION : `${PRODUCTION_APPLICATION}-test`;

type Options = Partial<
  Omit<CreateQueryOptions<GetCookieConsentsQuery, object>, 'document' | 'variables' | 'queryKey'>
>;

/** What the customer can decide on. Called at start without options, so that it is there when asked for. */
export function useCookieConsents(options: Options = {}) {
  const { data, isFetching, isError, refetch } = useCreateQuery({
    ...options,
    document: getCookieConsentsDocument,
    variables: { applicationId: getOneTrustApplicationId() },
    queryKey: CONSENTS_KEYS.cookieConsents,
  });
  // A second try after a failure is loading too.
  const isLoading = isFetching && !data;
  return { cookieConsents: data?.cookieConsents, isLoading, isError, refetch };
}
