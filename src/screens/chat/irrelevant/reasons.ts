import {
  MarkIrrelevantReasonLabels as labels,
  Source,
  MarkIrrelevantReasonValues as values,
} from '@/constants/options';
import type { ChatProductRecord, LabelledValue } from '@/services/inquiry';

export type FeedbackForm = 'keyword' | 'location' | 'moq';

const offered = [
  'WrongProduct',
  'RetailRequirement',
  'LocationIssue',
  'BulkRequirement',
  'BuyerDoesNotHaveAnyRequirement',
  'Other',
] as const;

export const fulfilled: string = values.BuyerDoesNotHaveAnyRequirement;

export const reasonOptions = (productName: string, location: string): LabelledValue[] =>
  offered.map(key => ({
    // Replacer functions: a "$" in a name would be a pattern in a replacement string.
    label: labels[key].replace('<PRODUCT>', () => productName || 'this product').replace('<LOCATION>', () => location),
    value: values[key],
  }));

export const isMoqEligible = (product?: ChatProductRecord): product is ChatProductRecord & { prod_source: string } =>
  !!product?.product_id && (product.prod_source === Source.featuredProduct || product.prod_source === Source.catalog);

/** The form that corrects the cause of a reason, if it has one. */
export function formFor(reason: string, product?: ChatProductRecord): FeedbackForm | undefined {
  if (reason === values.WrongProduct) return 'keyword';
  if (reason === values.LocationIssue) return 'location';
  return reason === values.RetailRequirement && isMoqEligible(product) ? 'moq' : undefined;
}

export const confirmText = (form: FeedbackForm | undefined, productName: string) =>
  ({
    keyword: `Are you sure you want to mark ${productName} as incorrect keyword?`,
    location: 'Are you sure you want to change location preferences?',
    moq: 'Are you sure you want to mark inquiry as irrelevant due to MOQ mismatch',
    none: 'Are you sure you want to mark this inquiry as irrelevant inquiry?',
  })[form ?? 'none'];

export const skipText = (form: FeedbackForm | undefined, productName: string) =>
  form === 'location'
    ? "Are you sure you don't want to change location preferences?"
    : `Are you sure you dont want to mark ${productName} as incorrect keyword?`;
