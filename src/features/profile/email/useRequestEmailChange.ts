import { useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { EMAIL_MANAGEMENT_KEYS } from '../data/queryKeys';
import { getEmailDataDocument, requestEmailChangeDocument } from '../operations';

/** Asks for another address to sign in with. It counts once it is confirmed from the message that is sent there. */
export function useRequestEmailChange() {
  const client = useQueryClient();
  const send = useRequest(requestEmailChangeDocument);
  const read = useRequest(getEmailDataDocument);
  return async (newEmail: string, openRequest: string | null | undefined) => {
    await doOnce<unknown>(
      () => send({ newEmail }),
      async () => {
        const asked = (await read({})).email?.changeRequest?.email;
        // One for the same address that was open before says nothing about this one.
        return asked === newEmail && asked !== openRequest ? asked : undefined;
      },
    );
    void client.invalidateQueries({ queryKey: EMAIL_MANAGEMENT_KEYS.emailData });
  };
}
