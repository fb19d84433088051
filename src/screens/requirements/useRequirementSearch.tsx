import { useState } from 'react';

import { HeaderWithSearchandFilter } from '@/components/inbox/HeaderWithSearchandFilter';

/** The header of both requirement lists. Its search narrows the loaded rows by their `fields`, ignoring case. */
export function useRequirementSearch<Row>(
  rows: Row[],
  fields: (row: Row) => (string | undefined)[],
  onBack: () => void,
) {
  const [text, setText] = useState('');
  const needle = text.toLowerCase();
  const matches = (row: Row) => fields(row).some(field => field?.toLowerCase().includes(needle));

  return {
    header: (
      <HeaderWithSearchandFilter
        headerName="My Requirements"
        onHeaderPress={onBack}
        searchMethod={text}
        setSearchValue={setText}
      />
    ),
    matching: text ? rows.filter(matches) : rows,
    /** The position among all rows, so that a row that still matches stays mounted. */
    keyOf: (row: Row) => String(rows.indexOf(row)),
  };
}
