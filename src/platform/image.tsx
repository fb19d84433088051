import { Image } from 'expo-image';

export type { ImageProps } from 'expo-image';
export { Image };
export const prefetchImage = (url: string) => void Image.prefetch(url);
