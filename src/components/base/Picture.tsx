import { type ReactElement, useState } from 'react';

import { Image, type ImageProps } from '@/platform/image';

export interface PictureSource {
  uri?: string | null;
}

interface PictureProps extends Omit<ImageProps, 'source' | 'placeholder' | 'onLoad' | 'onError'> {
  source?: PictureSource | null;
  /** Width and height of a square image. */
  size?: number;
  /** Shown while the image loads, and in its place if it is missing or fails. */
  fallback?: PictureSource;
  /** Bundled artwork, rendered when neither `source` nor `fallback` loads. */
  drawing?: ReactElement;
  onLoad?: () => void;
  onError?: () => void;
}

export function Picture({ source, size, fallback, drawing, style, onError, ...rest }: PictureProps) {
  const [failed, setFailed] = useState<string[]>([]);
  const [uri, placeholderUri] = [source?.uri, fallback?.uri].filter(url => url && !failed.includes(url));
  if (!uri && drawing) return drawing;

  return (
    <Image
      contentFit="contain"
      placeholderContentFit="contain"
      {...rest}
      accessibilityLabel={rest['aria-label'] ?? rest.accessibilityLabel} // expo-image ignores aria-label on phones
      source={uri ? { uri } : null}
      placeholder={placeholderUri ? { uri: placeholderUri } : undefined}
      style={[size !== undefined && { width: size, height: size }, style]}
      onError={() => {
        if (uri) setFailed([...failed, uri]);
        onError?.();
      }}
    />
  );
}
