import { useState } from 'react';

import { useRequest } from '@/hooks/useRequest';
import { useAppDispatch } from '@/state';
import {
  addBulkProductDetailsRequest,
  type BulkAddResponse,
  clearBulkProductDetailsResponse,
} from '@/state/product/slice';
import { showToast } from '@/utils/handOff';
import { type BulkProductRow, emptyRow, hasDuplicateName, isIncomplete, rowLimits, uploadOf } from './bulkRows';

export function useBulkProducts(onDone: () => void) {
  const dispatch = useAppDispatch();
  const upload = useRequest();
  const [rows, setRows] = useState(() => Array.from({ length: rowLimits.min }, (_, index) => emptyRow(index + 1)));
  const [errorRowId, setErrorRowId] = useState<number>();
  const [hasDuplicate, setHasDuplicate] = useState(false);

  const change = (id: number, changes: Partial<BulkProductRow>) =>
    setRows(current => current.map(row => (row.id === id ? { ...row, ...changes } : row)));

  const remove = (id: number) => {
    setRows(current => current.filter(row => row.id !== id));
    setErrorRowId(current => (current === id ? undefined : current));
  };

  const add = () => {
    if (rows.length >= rowLimits.max) return showToast('Maximum 5 product can be added');
    setRows([...rows, emptyRow(rows[rows.length - 1].id + 1)]);
  };

  const send = async () => {
    const sent = rows.filter(row => !row.isAdded);
    const request = addBulkProductDetailsRequest(sent.map(uploadOf));
    const { status, response } = await upload.send<unknown, Pick<BulkAddResponse, 'failed'>>(request);
    dispatch(clearBulkProductDetailsResponse());
    const failed = response?.failed;
    if (failed) sent.forEach(({ id }, index) => failed.includes(index) || change(id, { isAdded: true }));
    if (status !== 'success') return;
    if (response.msg) showToast(response.msg);
    onDone();
  };

  /** Returns the first incomplete row, if any. */
  const submit = () => {
    const incomplete = rows.find(isIncomplete);
    // Names are compared only once the first row is complete.
    const isRepeated = incomplete !== rows[0] && hasDuplicateName(rows);
    setErrorRowId(incomplete?.id);
    setHasDuplicate(isRepeated);
    if (incomplete || isRepeated) return incomplete;
    // The rows that failed may have been removed since.
    if (rows.every(row => row.isAdded)) onDone();
    else void send();
  };

  return {
    rows,
    errorRowId,
    hasDuplicate,
    isPending: upload.isPending,
    change,
    remove,
    add,
    submit,
    dismissDuplicate: () => setHasDuplicate(false),
  };
}
