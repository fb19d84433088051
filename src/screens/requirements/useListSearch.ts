import { useState } from 'react';

/** Narrows loaded rows to those with the search text in one of their `fields`, ignoring case. */
export function useListSearch<Row>(rows: Row[], fields: (row: Row) => (string | undefined)[]) {
  const [text, setText] = useState('');
  const needle = text.toLowerCase();
  const matches = (row: Row) => fields(row).some(field => field?.toLowerCase().includes(needle));

  return {
    matching: text ? rows.filter(matches) : rows,
    /** The position among all rows, so that a row that still matches stays mounted. */
    keyOf: (row: Row) => String(rows.indexOf(row)),
    headerProps: { searchMethod: text, setSearchValue: setText },
  };
}
