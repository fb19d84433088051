import * as Network from 'expo-network';

export const isConnected = async () => (await Network.getNetworkStateAsync()).isConnected ?? null;

/** Hears the state of the connection, then every change; null while the phone doesn't know. Returns the way to stop. */
export function onNetwork(hear: (connected: boolean | null) => void): () => void {
  isConnected().then(hear);
  const subscription = Network.addNetworkStateListener(state => hear(state.isConnected ?? null));
  return () => subscription.remove();
}

export const ipAddress = () => Network.getIpAddressAsync();
