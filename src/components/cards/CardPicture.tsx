import type { ImageStyle, StyleProp } from 'react-native';

import { images } from '@/constants/images';
import { Picture, type PictureSource } from '../base/Picture';
import type { ProductCardRecord } from './records';

interface CardPictureProps {
  source: ProductCardRecord['productImageUrl'];
  /** Shown uncropped when there is no usable URL. */
  fallback?: PictureSource;
  style?: StyleProp<ImageStyle>;
  fallbackStyle?: StyleProp<ImageStyle>;
}

/** A product photo is cropped to fill its box; placeholder images are shown whole. */
export function CardPicture({ source, fallback, style, fallbackStyle }: CardPictureProps) {
  if (typeof source === 'string' && source.includes('https')) {
    return <Picture source={{ uri: source }} fallback={images.DefaultProductImage} contentFit="cover" style={style} />;
  }
  const picture = source && typeof source === 'object' ? source : fallback;
  return <Picture source={picture} style={[style, fallbackStyle]} />;
}
