import { useMemo } from 'react';
import { useAccessToken } from '@/identity/session/authAccessors';
import { env } from '../buildSettings';
import { createUUID } from '../helpers/createUUID';
import { useAppCountry } from '../country/appCountry';
import type { Headers } from './graphQLClient';

/** For files and pages that don't go through the GraphQL client. Signed out, the token reads "null". */
export function useBaseRequestHeaders(language: string): Headers {
  const accessToken = useAccessToken();
  const country = useAppCountry();
  return useMemo(
    () => ({
      accept: 'application/json',
      authorization: `Bearer ${accessToken}`,
      'accept-language': language,
      'app-country': country,
    }),
    [language, accessToken, country],
  );
}

export function useGqlRequestHeaders(language: string): Headers {
  const baseHeaders = useBaseRequestHeaders(language);
  return useMemo(
    () => ({
      ...baseHeaders,
      'gql-client-name': 'yelto-mobile-app',
      'gql-client-version': env.versionNumber,
    }),
    [baseHeaders],
  );
}

/** One request, its retries included, is one transaction. */
export const withDefaultHeaders = (): Headers => ({ 'x-transaction-id': createUUID() });
