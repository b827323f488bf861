import { UNSAFE_QUERY_CLIENT_REF as client } from './queryClient';

/** Asks again for what the open screens couldn't get. Sections that leave no trace when they fail come back with it. */
export const refetchFailed = () =>
  client.refetchQueries(
    { type: 'active', predicate: ({ state }) => state.status === 'error' },
    // What is on its way already goes on.
    { cancelRefetch: false },
  );
