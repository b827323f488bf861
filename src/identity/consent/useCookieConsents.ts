/*
 * Wraps the query for screens: it attaches an error with a translated message and a tracking
 * topic, and flattens the answer into a description and a list that is never null.
 */
import { APIError } from '@/app/cache/APIError';
import { useTranslation } from '@/i18n/useTranslation';
import type { CookiePolicy } from './cookieMap';
import { useCookieConsents as useCookieConsentsQuery } from './useCookieConsentsQuery';

/**
 * One shared array, so that policies keeps its identity from render to render while there is
 * nothing to show.
 */
const NO_POLICIES: CookiePolicy[] = [];

/** For screens: the customer hears of a failure, unless the caller tells of it itself. */
export default function useCookieConsents({ withUserFeedback = true } = {}) {
  const { t } = useTranslation();
  const { cookieConsents, isLoading, isError, refetch } = useCookieConsentsQuery({
    meta: {
      error: new APIError({
        message: t('errors:Onboarding.CookieSettings.LoadFailed'),
        tracking: { topic: 'cookie settings are not available' },
        withUserFeedback,
      }),
    },
  });
  return {
    description: cookieConsents?.description,
    policies: cookieConsents?.policies ?? NO_POLICIES,
    isLoading,
    isError,
    refetch,
  };
}
