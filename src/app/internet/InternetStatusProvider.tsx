import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { followNetwork } from '@/platform/network';

export const InternetStatus = { NotInitialized: 1, Offline: 2, Online: 3 } as const;
export type InternetStatus = (typeof InternetStatus)[keyof typeof InternetStatus];

const recordOf = (internetStatus: InternetStatus) => ({
  internetStatus,
  isInternetReachable: internetStatus === InternetStatus.Online,
});

/** One record per status, so that readers draw again only when the status changes. */
const UNKNOWN = recordOf(InternetStatus.NotInitialized);
const OFFLINE = recordOf(InternetStatus.Offline);
const ONLINE = recordOf(InternetStatus.Online);

const InternetContext = createContext(UNKNOWN);

export function InternetStatusProvider({ children }: { children: ReactNode }) {
  const [status, setStatus] = useState(UNKNOWN);
  useEffect(
    () =>
      followNetwork(({ isInternetReachable }) => {
        if (isInternetReachable === null) setStatus(UNKNOWN);
        else setStatus(isInternetReachable ? ONLINE : OFFLINE);
      }),
    [],
  );
  return <InternetContext.Provider value={status}>{children}</InternetContext.Provider>;
}

/** While the device doesn't know yet, the internet doesn't count as reachable. */
export const useInternetStatus = () => useContext(InternetContext);
