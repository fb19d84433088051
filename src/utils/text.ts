/** Title-cases each word, preserving spaces. */
export const capitalize = <Text extends string | undefined | null>(text: Text) =>
  (text?.replace(/[^ ]+/g, word => word[0].toUpperCase() + word.slice(1).toLowerCase()) ?? text) as Text;

/** The services send line breaks as `<br>`. */
export const ReplaceBrFromStraing = (text: string) => text.replaceAll('<br>', '\n');

/** React Native percent-encodes the names of uploaded files. A name that doesn't decode is returned unchanged. */
export function decodeFileName(name: string) {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Extracts the product name from an inquiry or lead title. Other titles are returned unchanged. */
export function getProductName(title: string) {
  const lowerCase = title.toLowerCase();
  if (lowerCase.includes('inquiry')) return lowerCase.split('inquiry')[0].trim();
  return lowerCase.split('looking for suppliers of')[1]?.trim() ?? title;
}

/**
 * The decoded size of a base64 string.
 * @public
 */
export function getBase64ImageSize(base64: string) {
  const data = base64.slice(base64.indexOf(',') + 1).replace(/=+$/, '');
  const bytes = Math.floor((data.length * 3) / 4);
  return { bytes, kB: bytes / 1024, MB: bytes / 1024 ** 2 };
}

/** A selected city is stored as "name" or "name,id". */
export const cityName = (city = '') => city.split(',')[0];

/** The profile's photo and logo are stored as base64 without a prefix. */
export const base64Image = (base64?: string | null) => (base64 ? { uri: `data:image/png;base64,${base64}` } : null);

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

/** Turns the digits of every script into 0 to 9: number pads type those of the keyboard's language. */
export const latinDigits = (text: string) =>
  text.replace(/\p{Nd}/gu, digit => {
    const code = digit.codePointAt(0)!;
    // The ten digits of a script have consecutive code points.
    let zero = code;
    while (isDigit(zero - 1)) zero--;
    return String((code - zero) % 10);
  });

const hasDecimalComma = () => (1.5).toLocaleString().includes(',');

/** A typed amount with a decimal point and no thousands separators. The device's locale decides what a comma is. */
export function typedAmount(typed: string) {
  const text = latinDigits(typed).replaceAll('\u066b', '.').replaceAll('\u066c', '');
  if (!text.includes(',')) return text;
  return hasDecimalComma() ? text.replace(/[.,](?=\d{3}[.,])/g, '').replaceAll(',', '.') : text.replaceAll(',', '');
}
