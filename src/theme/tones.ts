/** Shades that belong to one place and stand in no common table. */
export const tones = {
  pillText: '#288AB2',
  pillBackground: '#E0F2F6',
  searchHint: '#6B8295',
  viewAll: '#E11B22',
  switchOff: '#ddd',
};
