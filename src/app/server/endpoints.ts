import { env, type ApiEnvironment } from '@/app/buildSettings';
import { URL } from '../links/URL';

export type { ApiEnvironment };

export type ApiConfig = { apiEndpoint: string };

/** Yelto's own part of the back end. The local one answers without it. */
const BACK_END_PATH = '/yelto';

const configOf = (environment: ApiEnvironment): ApiConfig => ({
  apiEndpoint: env.hosts[environment].api + (environment === 'Local' ? '' : BACK_END_PATH),
});

/** The environments in the order in which developers choose from them. */
export const API_CONFIGURATION: ReadonlyMap<ApiEnvironment, ApiConfig> = new Map(
  (['Local', 'TEST', 'SYST', 'PROD'] as const).map((name) => [name, configOf(name)]),
);

export const getConfig = (environment: ApiEnvironment): ApiConfig =>
  API_CONFIGURATION.get(environment)!;

export const getEndpoint = (environment: ApiEnvironment): string =>
  URL.join(getConfig(environment).apiEndpoint, 'graphql');

/** A developer's machine has no partners: their tokens come from the test environment. */
export function getEndpointToGenerateTokenForPartner(environment: ApiEnvironment): string {
  const { apiEndpoint } = getConfig(environment === 'Local' ? 'TEST' : environment);
  return URL.join(
    apiEndpoint.replace(BACK_END_PATH, ''),
    'id-management/v1/generateTokenForPartner',
  );
}
