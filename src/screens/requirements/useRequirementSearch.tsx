import { useState } from 'react';

import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';
import { matchingRows } from '@/utils/records';

/** The header of both requirement lists. Its search narrows the loaded rows by their `fields`. */
export function useRequirementSearch<Row>(
  rows: Row[],
  fields: (row: Row) => (string | undefined)[],
  onBack: () => void,
) {
  const [text, setText] = useState('');

  return {
    header: (
      <HeaderWithSearchandFilter
        headerName="My Requirements"
        onHeaderPress={onBack}
        searchMethod={text}
        setSearchValue={setText}
      />
    ),
    matching: matchingRows(rows, fields, text),
    /** The position among all rows, so that a row that still matches stays mounted. */
    keyOf: (row: Row) => String(rows.indexOf(row)),
  };
}
