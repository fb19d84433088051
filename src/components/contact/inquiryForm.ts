import type { CityRecord } from '@/services/product';
import { type FieldError, isNumeric } from '@/utils/validation';
import type { ProductCardRecord } from '../cards/records';

/** How a field is called, and how an error finds it. */
export const inquiryTitles = { quantity: 'Quantity*', unit: 'Select unit*', city: 'Delivery Location*' };

const number = /[.,]*\d[\d.,]*/g;

/** The least quantity that a seller takes, and its unit with the blank before it. Both are empty where there is none. */
export function readMoq(mText: ProductCardRecord['mText']) {
  const text = String(mText || '');
  if (/none/i.test(text)) return { quantity: '', unit: '' };
  const [quantity] = text.split(' ');
  const words = text.replace(number, '');
  // Of "Piece/Pieces" the plural counts.
  const unit = words.split('/')[1] ?? words.replaceAll('-', '');
  return { quantity, unit: unit.trim() ? unit : '' };
}

export interface InquiryInput {
  quantity: string;
  unit: string;
  /** What stands in the city's field. */
  cityText: string;
  city: Pick<Partial<CityRecord>, 'city_id' | 'optionLabel'>;
}

/** The first thing that keeps the inquiry from being sent. */
export function inquiryError(input: InquiryInput, least: string): FieldError | undefined {
  const { quantity, unit, cityText, city } = input;
  const isWrong = isNumeric(quantity) || Number(quantity) === 0;
  // A least quantity that is no plain number sets no limit.
  if (isWrong || Number(quantity) < Number(least)) {
    const errorDesc = least ? `Seller has MOQ policy,enter ${least} or more orders.` : 'Please enter quantity properly';
    return { errorOnTitle: inquiryTitles.quantity, errorDesc };
  }
  if (!unit) return { errorOnTitle: inquiryTitles.unit, errorDesc: 'Please select a unit' };
  // Typing alone chooses no city.
  const isChosen = Number(city.city_id) > 0 && !isNumeric(city.city_id) && cityText === city.optionLabel;
  if (!isChosen || cityText.length < 2) {
    return { errorOnTitle: inquiryTitles.city, errorDesc: 'Please enter city properly' };
  }
}
