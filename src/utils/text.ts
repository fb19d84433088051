/** Every word with a capital first and small letters after it; runs of blanks stay. */
export const capitalize = <Text extends string | undefined | null>(text: Text) =>
  (text?.replace(/[^ ]+/g, word => word[0].toUpperCase() + word.slice(1).toLowerCase()) ?? text) as Text;

/** The services write line breaks as markup. */
export const ReplaceBrFromStraing = (text: string) => text.replaceAll('<br>', '\n');

/** The product that an inquiry's or lead's title speaks of; a title of another form stays as it is. */
export function getProductName(title: string) {
  const small = title.toLowerCase();
  if (small.includes('inquiry')) return small.split('inquiry')[0].trim();
  return small.split('looking for suppliers of')[1]?.trim() ?? title;
}

/** How large a file is that came as base64. */
export function getBase64ImageSize(base64: string) {
  const data = base64.slice(base64.indexOf(',') + 1).replace(/=+$/, '');
  const bytes = Math.floor((data.length * 3) / 4);
  return { bytes, kB: bytes / 1024, MB: bytes / 1024 ** 2 };
}

/** A chosen city is kept by its name, or as "name,id". */
export const cityName = (city = '') => city.split(',')[0];

/** The profile's photo and logo are stored as base64 without a prefix. */
export const base64Image = (base64?: string | null) => (base64 ? { uri: `data:image/png;base64,${base64}` } : null);
