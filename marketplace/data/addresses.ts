import { ownHost } from '../route';

/** A picture drawn by its name: `picture('products', 'Steel pipe')`. */
export const picture = (kind: 'products' | 'people' | 'banners' | 'flags', name: string) =>
  `${ownHost}resources/img/${kind}/${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}.svg`;

export const countries: Record<string, string> = { IN: 'India', AE: 'United Arab Emirates', KE: 'Kenya' };
