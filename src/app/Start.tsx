import { lazy, Suspense } from 'react';

import { SplashPage } from './SplashPage';

// Asked for at once, not only when it is to be drawn.
const root = import('./Root');
const App = lazy(async () => ({ default: (await root).App }));

/** Shows the splash while the app itself is being loaded. */
export const Start = () => (
  <Suspense fallback={<SplashPage isFirst />}>
    <App />
  </Suspense>
);
