import type { ImageStyle, StyleProp } from 'react-native';

import { images } from '@/constants/images';
import { Picture, type PictureSource } from '../base/Picture';
import type { ProductCardRecord } from './records';

interface CardPictureProps {
  source: ProductCardRecord['productImageUrl'];
  /** Drawn whole where there is no usable address. */
  standIn?: PictureSource;
  style?: StyleProp<ImageStyle>;
  standInStyle?: StyleProp<ImageStyle>;
}

/** A product's own picture fills its place. */
export function CardPicture({ source, standIn, style, standInStyle }: CardPictureProps) {
  if (typeof source === 'string' && source.includes('https')) {
    return <Picture source={{ uri: source }} fallback={images.DefaultProductImage} contentFit="cover" style={style} />;
  }
  const picture = source && typeof source === 'object' ? source : standIn;
  return <Picture source={picture} style={[style, standInStyle]} />;
}
