import type { QueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';

/** A feature's hook that registers what it can do offline. */
export type UsePersistedMutations = (client: QueryClient) => void;

type Props = {
  client: QueryClient;
  /** Always the same ones. */
  registrations: readonly UsePersistedMutations[];
  children: ReactNode;
};

/** Has to be shown before the cache is restored: the restored mutations look for what is registered here. */
export function PersistedMutationsResumer({ client, registrations, children }: Props) {
  return (
    <>
      {registrations.map((usePersistedMutations, index) => (
        <Registration key={index} client={client} usePersistedMutations={usePersistedMutations} />
      ))}
      {children}
    </>
  );
}

function Registration({
  client,
  usePersistedMutations,
}: {
  client: QueryClient;
  usePersistedMutations: UsePersistedMutations;
}) {
  usePersistedMutations(client);
  return null;
}
