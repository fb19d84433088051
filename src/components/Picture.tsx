import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

export interface PictureSource {
  uri?: string | null;
}

export interface PictureProps extends Omit<ImageProps, 'source' | 'placeholder'> {
  source?: PictureSource | null;
  /** Width and height of a square picture. */
  size?: number;
  /** Shown until the picture is there, and instead of one that is missing or can't be loaded. */
  fallback?: PictureSource;
}

export function Picture({ source, size, fallback, style, onError, ...rest }: PictureProps) {
  const [failed, setFailed] = useState<string | null>();
  const uri = source?.uri && source.uri !== failed ? source.uri : fallback?.uri;

  return (
    <Image
      contentFit="contain"
      placeholderContentFit="contain"
      {...rest}
      source={uri ? { uri } : null}
      placeholder={fallback?.uri ? { uri: fallback.uri } : undefined}
      style={[size !== undefined && { width: size, height: size }, style]}
      onError={event => {
        setFailed(source?.uri);
        onError?.(event);
      }}
    />
  );
}
