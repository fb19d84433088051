import * as Network from 'expo-network';
export const onNetwork = (f: (connected: boolean | null) => void) => {
  const s = Network.addNetworkStateListener(e => f(e.isConnected ?? null));
  return () => s.remove();
};
export const readNetwork = async () => (await Network.getNetworkStateAsync()).isConnected ?? null;
export const ipAddress = () => Network.getIpAddressAsync();
