/*
 * Keeps the chosen environment in the store together with the addresses that follow from it.
 * `stateOf` derives all of them from the one name, at the start and at each `setApiEnv`, so they
 * can't disagree.
 */
import { env } from '@/app/buildSettings';
import type { SliceCreator } from '@/app/store/slice';
import { Tracing } from '@/identity/tracing/tracing';
import {
  type ApiConfig,
  type ApiEnvironment,
  getConfig,
  getEndpoint,
  getEndpointToGenerateTokenForPartner,
} from './endpoints';

type ApiState = {
  apiEnv: ApiEnvironment;
  apiConfig: ApiConfig;
  /** Where GraphQL requests go. */
  apiEndpoint: string;
  apiEndpointToGenerateTokenForPartner: string;
};

export type ApiSlice = ApiState & { setApiEnv(environment: ApiEnvironment): void };

export const INITIAL_ENV = env.API;

const stateOf = (apiEnv: ApiEnvironment): ApiState => ({
  apiEnv,
  apiConfig: getConfig(apiEnv),
  apiEndpoint: getEndpoint(apiEnv),
  apiEndpointToGenerateTokenForPartner: getEndpointToGenerateTokenForPartner(apiEnv),
});

export const apiSlice: SliceCreator<ApiSlice> = (set) => ({
  ...stateOf(INITIAL_ENV),
  setApiEnv(environment) {
    const state = stateOf(environment);
    // Comes before `set`, so that whatever reacts to the new state finds the tracing context
    // already switched.
    Tracing.context = { apiEnv: state.apiEnv, apiEndpoint: state.apiEndpoint };
    set(state);
  },
});
