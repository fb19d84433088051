import type { Locator, Page } from '@playwright/test';

import type { Target } from '../../src/navigation/open';
import { phone } from '../phone';

/** The pages beneath hold parts of the same names. */
export const shown = (part: Locator) => part.filter({ visible: true });

export const titled = (page: Page, title: string | RegExp) => shown(page.getByRole('heading', { name: title }));

export const back = (page: Page) => shown(page.getByRole('button', { name: 'Back', exact: true })).click();

/** Opens a route directly, above the current screen. */
export const openRoute = (page: Page, target: Target) => phone<void>(page, 'navigation', 'open', target);

/** The name and params of the route in front. */
export const currentRoute = (page: Page) => phone<{ name: string; params?: object }>(page, 'navigation', 'current');
