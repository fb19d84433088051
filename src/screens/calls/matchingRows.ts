/** The rows in which one of the fields contains the search text, in any case. An empty search keeps all. */
export function matchingRows<Row>(rows: Row[], fields: readonly (keyof Row)[], search: string) {
  if (!search) return rows;
  const text = search.toLowerCase();
  return rows.filter(row =>
    fields.some(field =>
      String(row[field] ?? '')
        .toLowerCase()
        .includes(text),
    ),
  );
}
