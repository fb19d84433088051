/** Placeholder origin for the marketplace's own URLs; replaced by the request's host when responding. */
export const ownHost = 'http://marketplace.local/';

/** URL of a generated image: `picture('products', 'Steel pipe')`. Cards only show URLs that contain "https". */
export const picture = (kind: 'products' | 'tiles' | 'people' | 'banners' | 'strips' | 'flags', name: string) =>
  `${ownHost}resources/img/${kind}/${encodeURIComponent(name)}.svg?https`;

export const countries: Record<string, string> = { IN: 'India', AE: 'United Arab Emirates', KE: 'Kenya' };
