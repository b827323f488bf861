import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { doOnce } from '@/app/cache/doOnce';
import { type OperationDocument, useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getProfileDocument } from '../operations';
import { PROFILE_KEYS } from './queryKeys';

type Stamp = 'updatedAt' | 'technicalContext';

/**
 * The way to save a form with data about the customer. Nothing shows ahead: the promise is kept once the new profile is
 * there for everybody. It is broken when the server refuses, and at once without a connection; the form keeps what was
 * typed and tells the customer.
 *
 *     const savePhones = useSaveProfile(updatePhonesDocument);
 *     await savePhones({ phones });
 */
export function useSaveProfile<Answer, Variables extends { updatedAt: string }>(
  document: OperationDocument<Answer, Variables>,
) {
  const client = useQueryClient();
  const send = useRequest(document);
  const read = useRequest(getProfileDocument);
  return useCallback(
    async (change: Omit<Variables, Stamp>): Promise<void> => {
      const updatedAt = new Date().toISOString();
      const technicalContext = { appSignature: getTechnicalContext() };
      await doOnce<unknown>(
        () => send({ ...change, updatedAt, technicalContext }),
        // The profile tells which save was its last one.
        async () => ((await read({})).profile?.updatedAt === updatedAt ? 'saved' : undefined),
      );
      await client.invalidateQueries({ queryKey: PROFILE_KEYS.profile });
    },
    [client, send, read],
  );
}
