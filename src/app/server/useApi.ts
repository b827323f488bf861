/*
 * Hands out the environment part of the store field by field, so that a component renders again
 * only when its selected field changes.
 */
import { useStore } from '../store/useStore';

export const useApiEnv = () => useStore((state) => state.apiEnv);
export const useSetApiEnv = () => useStore((state) => state.setApiEnv);
export const useApiConfig = () => useStore((state) => state.apiConfig);
export const useApiEndpoint = () => useStore((state) => state.apiEndpoint);
export const useApiEndpointToGenerateTokenForPartner = () =>
  useStore((state) => state.apiEndpointToGenerateTokenForPartner);
