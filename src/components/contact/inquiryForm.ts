import type { CityRecord } from '@/services/product';
import { type FieldError, isNumeric } from '@/utils/validation';
import type { ProductCardRecord } from '../cards/records';

/** Field titles, which also identify the field in an error. */
export const inquiryTitles = { quantity: 'Quantity*', unit: 'Select unit*', city: 'Delivery Location*' };

const number = /[.,]*\d[\d.,]*/g;

/** Parses a minimum order into a quantity and a unit (with its leading space). Missing parts are empty. */
export function readMoq(mText: ProductCardRecord['mText']) {
  const text = String(mText || '');
  if (/none/i.test(text)) return { quantity: '', unit: '' };
  const [quantity] = text.split(' ');
  const words = text.replace(number, '');
  // Use the plural of "Piece/Pieces".
  const unit = words.split('/')[1] ?? words.replaceAll('-', '');
  return { quantity, unit: unit.trim() ? unit : '' };
}

export interface InquiryInput {
  quantity: string;
  unit: string;
  /** The text in the city input. */
  cityText: string;
  city: Pick<Partial<CityRecord>, 'city_id' | 'optionLabel'>;
}

/** The first validation error, if any. */
export function inquiryError(input: InquiryInput, minimum: string): FieldError | undefined {
  const { quantity, unit, cityText, city } = input;
  // The quantity may have a fraction if the minimum has one.
  const digits = minimum.includes('.') ? quantity.replace('.', '') : quantity;
  const isInvalid = isNumeric(digits) || !(Number(quantity) > 0);
  // A non-numeric minimum sets no limit.
  if (isInvalid || Number(quantity) < Number(minimum)) {
    const errorDesc = minimum
      ? `Seller has MOQ policy,enter ${minimum} or more orders.`
      : 'Please enter quantity properly';
    return { errorOnTitle: inquiryTitles.quantity, errorDesc };
  }
  if (!unit) return { errorOnTitle: inquiryTitles.unit, errorDesc: 'Please select a unit' };
  // The city must be picked from the suggestions, not just typed.
  const isChosen = Number(city.city_id) > 0 && !isNumeric(city.city_id) && cityText === city.optionLabel;
  if (!isChosen || cityText.length < 2) {
    return { errorOnTitle: inquiryTitles.city, errorDesc: 'Please enter city properly' };
  }
}
