import { useState } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useRead } from '@/hooks/useRead';
import type { EditableProductRecord, ProductKey } from '@/services/product';
import { requestGetProductDetail } from '@/state/product/slice';

/** Fetches the product to edit, once: a later focus or token refresh must not overwrite what was typed. */
export function useStoredProduct(key: ProductKey | undefined, onLoaded: (product: EditableProductRecord) => void) {
  const read = useRead();
  const [product, setProduct] = useState<EditableProductRecord>();
  const [hasFailed, setHasFailed] = useState(false);
  const [error, setError] = useState('');

  const load = () => {
    if (!key || product) return;
    setHasFailed(false);
    read.start(requestGetProductDetail(key), ({ status, response }) => {
      const [row] = status === 'success' ? (response.data as EditableProductRecord[]) : [];
      setProduct(row);
      setHasFailed(!row);
      if (row) onLoaded(row);
      // The worker already shows the message of a success without rows.
      else if (status !== 'success') setError(response?.msg || 'Something went wrong!');
    });
  };
  useFocusLoad(load, read.cancel);

  return { product, isMissing: !!key && !product, hasFailed, retry: load, error, dismissError: () => setError('') };
}
