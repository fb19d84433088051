import type { ImageProps } from 'expo-image';
import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';
// @ts-expect-error -- react-native-web has no types
import createElement from 'react-native-web/dist/exports/createElement';

export type { ImageProps };

interface BrowserImageProps extends Omit<ImageProps, 'source' | 'placeholder' | 'onLoad' | 'onError'> {
  source?: { uri: string } | null;
  placeholder?: { uri: string };
  onLoad?: () => void;
  onError?: () => void;
}

/**
 * A single `<img>`; it needs a width and a height. expo-image uses three elements and three renders per image, which is
 * too slow for long lists.
 */
export function Image({ source, placeholder, tintColor, style, onLoad, onError, ...props }: BrowserImageProps) {
  const {
    contentFit = 'cover',
    contentPosition,
    placeholderContentFit: _contain,
    accessibilityLabel,
    alt,
    ...rest
  } = props;
  const label = rest['aria-label'] ?? accessibilityLabel ?? alt;
  const [loaded, setLoaded] = useState<string>();
  const tint = useId();
  const uri = source?.uri;
  if (!uri) return createElement('div', { ...rest, 'aria-label': label, style: [styles.image, style] });

  const showsPlaceholder = placeholder && loaded !== uri;
  const image = createElement('img', {
    ...rest,
    key: uri,
    src: uri,
    alt: label ?? '',
    'aria-label': label,
    loading: 'lazy',
    onError,
    onLoad: () => {
      if (placeholder) setLoaded(uri);
      onLoad?.();
    },
    style: [
      styles.image,
      fits[contentFit],
      contentPosition && { objectPosition: contentPosition },
      showsPlaceholder && [styles.placeholder, { backgroundImage: `url("${placeholder.uri}")` }],
      tintColor && { filter: `url(#${tint})` },
      style,
    ],
  });
  if (!tintColor) return image;
  return (
    <>
      <svg style={{ position: 'absolute', width: 0, height: 0 }}>
        <filter id={tint}>
          <feFlood floodColor={tintColor} />
          <feComposite in2="SourceAlpha" operator="atop" />
        </filter>
      </svg>
      {image}
    </>
  );
}

export const prefetchImage = (url: string) => {
  new window.Image().src = url;
};

const styles = StyleSheet.create({
  image: {
    position: 'relative',
    boxSizing: 'border-box',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    borderWidth: 0,
    borderStyle: 'solid',
    zIndex: 0,
  },
  placeholder: { backgroundPosition: 'center', backgroundSize: 'contain', backgroundRepeat: 'no-repeat' } as object,
});

const fits = StyleSheet.create({
  contain: { objectFit: 'contain' },
  cover: { objectFit: 'cover' },
  fill: { objectFit: 'fill' },
  none: { objectFit: 'none' },
  'scale-down': { objectFit: 'scale-down' },
});
