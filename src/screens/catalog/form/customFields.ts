import type { CustomFieldForm, CustomFieldLabel, CustomFieldValues } from '@/services/product';
import { isRecord } from '@/services/shape';
import { getDropdownDataFromObject } from '@/utils/records';

type Answer = string | string[];
/** By the `form_name` of a field or of its unit. */
export type Answers = Partial<Record<string, Answer>>;

export type FieldLists = Record<'pricing' | 'specifications' | 'trade', CustomFieldLabel[]>;

export const isMandatory = ({ mandatory }: CustomFieldLabel) => Number(mandatory) === 1;

const isMultiple = ({ form_field_type: type }: CustomFieldLabel) =>
  type === 'MULTI SELECT' || type === 'MULTI SELECT CHECK';
const isChoice = (field: CustomFieldLabel) => field.form_field_type === 'SELECT' || isMultiple(field);

/** The unit that goes with a number, if there is one to choose. */
export function unitOf({ form_field_type, unit_dd }: CustomFieldLabel) {
  if (form_field_type !== 'TEXT' || !unit_dd?.form_name) return undefined;
  const options = getDropdownDataFromObject(unit_dd.possible_values);
  return options.length > 0 ? { name: unit_dd.form_name, options, stored: unit_dd.prefilled_values } : undefined;
}

/** A field of an unknown type, or a choice without options, is neither shown nor required. */
const isAnswerable = (field: CustomFieldLabel) =>
  !!field.form_name &&
  (isChoice(field) ? !!field.possible_values?.length : ['TEXT', 'RADIO'].includes(field.form_field_type));

export function fieldListsOf(form: CustomFieldForm): FieldLists {
  const listOf = (section: keyof CustomFieldForm) => form[section]?.fields_labels.filter(isAnswerable) ?? [];
  return {
    pricing: listOf('Price_And_Quantity'),
    specifications: listOf('Product_Specifications'),
    trade: listOf('Trade_Information'),
  };
}

const allFields = ({ pricing, specifications, trade }: FieldLists) => [...pricing, ...specifications, ...trade];

function storedAnswer(field: CustomFieldLabel): Answer | undefined {
  const stored = field.prefilled_values;
  if (!stored) return undefined;
  if (isMultiple(field)) return isRecord(stored) ? Object.keys(stored) : undefined;
  if (field.form_field_type === 'RADIO') return typeof stored === 'string' && /^(true|1)$/i.test(stored) ? '1' : '0';
  return typeof stored === 'object' ? undefined : String(stored);
}

/** Another category's field of the same name can have another type or other options. */
function fits(field: CustomFieldLabel, answer: Answer) {
  if (isMultiple(field) !== Array.isArray(answer)) return false;
  const options = field.form_field_type === 'RADIO' ? ['1', '0'] : isChoice(field) && field.possible_values;
  return !options || [answer].flat().every(choice => options.includes(choice));
}

/** The answers that a newly received form starts with: the seller's own where they fit, else the stored ones. */
export function startingAnswers(lists: FieldLists, given: Answers, isEditing: boolean): Answers {
  const answers: Answers = {};
  for (const field of allFields(lists)) {
    const own = given[field.form_name];
    const stored = isEditing ? storedAnswer(field) : undefined;
    // Check boxes always have an answer, and show their stored ticks for a new product too.
    const fallback = field.form_field_type === 'MULTI SELECT CHECK' ? (storedAnswer(field) ?? []) : stored;
    answers[field.form_name] = own !== undefined && fits(field, own) ? own : fallback;

    const unit = unitOf(field);
    if (!unit) continue;
    const ownUnit = unit.options.find(({ value }) => value === given[unit.name])?.value;
    answers[unit.name] = ownUnit ?? ((stored && unit.stored) || undefined);
  }
  return answers;
}

/** The message for the first mandatory field that isn't answered properly. */
export function missingAnswer(fields: CustomFieldLabel[], answers: Answers, isPricing: boolean) {
  const textOf = (name: string) => String(answers[name] ?? '').trim();
  for (const field of fields.filter(isMandatory)) {
    const text = textOf(field.form_name);
    const unit = unitOf(field);
    if (!text) return `${field.label} is mandatory`;
    // A radio's "0" means No.
    if (isPricing && field.form_field_type !== 'RADIO' && Number(text) === 0)
      return `Please enter valid ${field.label}`;
    if (unit && !textOf(unit.name)) return field.label + (isPricing ? ' unit  is mandatory' : ' unit is mandatory');
  }
}

/** Leaves out answers to the fields of a category that was chosen earlier. */
export function customFieldsBody(lists: FieldLists, answers: Answers): CustomFieldValues {
  const names = allFields(lists).flatMap(field => [field.form_name, unitOf(field)?.name ?? []].flat());
  const entries = names.flatMap(name => (answers[name] === undefined ? [] : [[name, answers[name]] as const]));
  return { custom_fields: Object.fromEntries(entries) };
}
