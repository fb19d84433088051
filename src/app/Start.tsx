import { lazy, Suspense } from 'react';

import { SplashPage } from './SplashPage';

// Start loading right away rather than on first render.
const root = import('./Root');
const App = lazy(async () => ({ default: (await root).App }));

/** Shows the splash while the rest of the app loads. */
export const Start = () => (
  <Suspense fallback={<SplashPage />}>
    <App />
  </Suspense>
);
