import type { PektoContactPersonQuery } from '@/api/schema';
import { freshInThisRun } from '@/app/cache/freshInThisRun';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { isNotNullish } from '@/app/helpers/values';
import { pektoContactPersonDocument } from '../../operations';
import { PEKTO_CONTACT_PERSON_KEY } from '../queryKeys';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';

const NONE: ContactDetail[] = [];

const selectContacts = ({ pektoContactPerson }: PektoContactPersonQuery): ContactDetail[] =>
  pektoContactPerson?.filter(isNotNullish) ?? NONE;

/** Where the customer can have groceries brought: the address of the profile, and one more. */
export function usePektoGetContactDetails() {
  const query = useCreateQuery({
    document: pektoContactPersonDocument,
    queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson,
    staleTime: freshInThisRun(TIME_ONE_HOUR),
    select: selectContacts,
  });
  const { isLoading, isError, refetch } = getAnswerState(query);
  const { isRefetching, isRefetchError, isPaused } = query;
  // The first address may have been saved since there was none.
  const isNoneInDoubt = query.data?.length === 0 && (isRefetchError || isPaused);
  return {
    contactDetails: query.data ?? NONE,
    isLoading,
    /** Whether there is an address isn't known. */
    hasFailed: isError || (isNoneInDoubt && !isRefetching),
    isRefetching,
    refetch,
  };
}
