/*
 * Narrows the profile query down to its refetching state and its refetch function.
 */
import {
  DEFAULT_NOTIFY_ON_CHANGE_PROPS,
  getSelectQueryFields,
} from '@/app/cache/notifyOnChangeProps';
import { type ProfileOptions, useSelectProfile } from './useSelectProfile';

/**
 * Changes in these properties render the component again; notifyOnChangeProps in a caller's
 * options replaces the list.
 */
const FIELDS = [...DEFAULT_NOTIFY_ON_CHANGE_PROPS, ...getSelectQueryFields(['refetch'])];

/** For whoever has the profile fetched anew without reading it. */
export function useProfileState({ options, ...others }: ProfileOptions = {}) {
  const { isRefetching, refetch } = useSelectProfile({
    ...others,
    options: { notifyOnChangeProps: FIELDS, ...options },
  });
  return { isRefetching, refetch };
}
