import type { ReactNode } from 'react';

import type { Load } from '@/hooks/useLoad';
import { Loader } from './Loader';
import { LoadFailed } from './NoDataFoundComponent';

interface LoadViewProps {
  /** From `useLoad`. */
  load: Load;
  /** A spinner by default. */
  placeholder?: ReactNode;
  /** Without it, a load that brought no data offers "Retry". */
  empty?: ReactNode;
  children: ReactNode;
}

export function LoadView({ load, placeholder, empty, children }: LoadViewProps) {
  if (load.status === 'loading') return placeholder ?? <Loader loading />;
  if (load.status === 'loaded') return children;
  return load.status === 'empty' && empty !== undefined ? empty : <LoadFailed onRetry={load.reload} />;
}
