import { Image } from 'expo-image';

export type { ImageProps } from 'expo-image';
export { Image };
export const prefetchImage = (address: string) => void Image.prefetch(address);
