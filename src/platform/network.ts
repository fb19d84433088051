import * as Network from 'expo-network';

export const isConnected = async () => (await Network.getNetworkStateAsync()).isConnected ?? null;

/** Reports the connection state now and on every change (null if unknown). Returns an unsubscribe function. */
export function onNetwork(listener: (connected: boolean | null) => void): () => void {
  void isConnected().then(listener);
  const subscription = Network.addNetworkStateListener(state => listener(state.isConnected ?? null));
  return () => subscription.remove();
}

export const ipAddress = () => Network.getIpAddressAsync();
