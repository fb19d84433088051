import { Image } from 'expo-image';

export { Image };
export type { ImageProps } from 'expo-image';
export const prefetchImage = (address: string) => void Image.prefetch(address);
