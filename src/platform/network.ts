import * as Network from 'expo-network';

export type NetworkState = {
  connectionType: string;
  isConnected: boolean;
  /** Null until the device has found out. */
  isInternetReachable: boolean | null;
};

const read = (state: Network.NetworkState): NetworkState => ({
  connectionType: state.type ?? 'UNKNOWN',
  isConnected: state.isConnected ?? false,
  isInternetReachable: state.isInternetReachable ?? null,
});

/** Tells the present state as soon as it is known, then every change. Returns how to stop. */
export function followNetwork(tell: (state: NetworkState) => void): () => void {
  let hasChanged = false;
  const subscription = Network.addNetworkStateListener((state) => {
    hasChanged = true;
    tell(read(state));
  });
  Network.getNetworkStateAsync().then(
    (state) => {
      if (!hasChanged) tell(read(state));
    },
    () => undefined,
  );
  return () => {
    hasChanged = true;
    subscription.remove();
  };
}
