import type { NetworkState } from './network';

const read = (): NetworkState => ({
  connectionType: navigator.onLine ? 'UNKNOWN' : 'NONE',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

/** A browser knows its state at once. */
export function followNetwork(tell: (state: NetworkState) => void): () => void {
  const tellState = () => tell(read());
  tellState();
  window.addEventListener('online', tellState);
  window.addEventListener('offline', tellState);
  return () => {
    window.removeEventListener('online', tellState);
    window.removeEventListener('offline', tellState);
  };
}
