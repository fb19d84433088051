import { type ReactElement, useState } from 'react';

import { Image, type ImageProps } from '@/platform/image';

export interface PictureSource {
  uri?: string | null;
}

export interface PictureProps extends Omit<ImageProps, 'source' | 'placeholder' | 'onLoad' | 'onError'> {
  source?: PictureSource | null;
  /** Width and height of a square picture. */
  size?: number;
  /** Shown until the picture is there, and instead of one that is missing or can't be loaded. */
  fallback?: PictureSource;
  /** The last resort: drawn by the app itself where no picture can be had. */
  drawing?: ReactElement;
  onLoad?: () => void;
  onError?: () => void;
}

export function Picture({ source, size, fallback, drawing, style, onError, ...rest }: PictureProps) {
  const [failed, setFailed] = useState<string[]>([]);
  const [uri, standIn] = [source?.uri, fallback?.uri].filter(address => address && !failed.includes(address));
  if (!uri && drawing) return drawing;

  return (
    <Image
      contentFit="contain"
      placeholderContentFit="contain"
      {...rest}
      source={uri ? { uri } : null}
      placeholder={standIn ? { uri: standIn } : undefined}
      style={[size !== undefined && { width: size, height: size }, style]}
      onError={() => {
        if (uri) setFailed([...failed, uri]);
        onError?.();
      }}
    />
  );
}
