import { ownHost } from '../route';

/** A picture drawn by its name: `picture('products', 'Steel pipe')`. Cards only show addresses that hold "https". */
export const picture = (kind: 'products' | 'people' | 'banners' | 'strips' | 'flags', name: string) =>
  `${ownHost}resources/img/${kind}/${encodeURIComponent(name)}.svg?https`;

export const countries: Record<string, string> = { IN: 'India', AE: 'United Arab Emirates', KE: 'Kenya' };
