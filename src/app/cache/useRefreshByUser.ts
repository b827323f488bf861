import { useState } from 'react';

type Refetch = () => unknown;

/** For pull-to-refresh: its spinner shows only what the customer has asked for, no refresh of the cache's own. */
export function useRefreshByUser(refetch: Refetch | readonly Refetch[]) {
  const [isRefetchingByUser, setIsRefetchingByUser] = useState(false);

  async function refetchByUser() {
    setIsRefetchingByUser(true);
    try {
      await Promise.all([refetch].flat().map((each) => (each as Refetch)()));
    } finally {
      setIsRefetchingByUser(false);
    }
  }
  return { isRefetchingByUser, refetchByUser };
}
