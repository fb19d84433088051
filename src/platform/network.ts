import * as Network from 'expo-network';

/** Hears every change of the connection; null while the phone doesn't know. Returns the way to stop. */
export function onNetwork(hear: (connected: boolean | null) => void): () => void {
  const subscription = Network.addNetworkStateListener(state => hear(state.isConnected ?? null));
  return () => subscription.remove();
}

export const isConnected = async () => (await Network.getNetworkStateAsync()).isConnected ?? null;

export const ipAddress = () => Network.getIpAddressAsync();
