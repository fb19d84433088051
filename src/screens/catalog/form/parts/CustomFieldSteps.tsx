import { CustomScrollView } from '@/components/base/containers';
import type { Form } from '@/hooks/useForm';
import type { CustomFieldLabel } from '@/services/product';
import { Addnewprductstyles as styles } from '../../styles/AddNewProduct';
import type { Answers, FieldLists } from '../customFields';
import { CustomField } from './CustomField';
import { DetailsHeading } from './DetailsHeading';
import { AvilabilityButton, AvilabilitySubmitButton, type StepButtonsProps } from './StepButtons';

interface StepProps extends StepButtonsProps {
  lists: FieldLists;
  answers: Form<Answers>;
}

export const PricingStep = ({ lists, answers, ...buttons }: StepProps) => (
  <CustomScrollView contentContainerStyle={styles.step}>
    <Section heading="Stock & Pricing" fields={lists.pricing} answers={answers} isPricing />
    <AvilabilityButton {...buttons} />
  </CustomScrollView>
);

export const SpecificationsStep = ({ lists, answers, ...buttons }: StepProps) => (
  <CustomScrollView contentContainerStyle={styles.step}>
    <Section heading="Product Specifications" fields={lists.specifications} answers={answers} />
    <Section heading="Trade Information" fields={lists.trade} answers={answers} />
    <AvilabilitySubmitButton {...buttons} />
  </CustomScrollView>
);

interface SectionProps {
  heading: string;
  fields: CustomFieldLabel[];
  answers: Form<Answers>;
  isPricing?: boolean;
}

const Section = ({ heading, fields, answers, isPricing }: SectionProps) => (
  <>
    <DetailsHeading heading={heading} />
    {fields.map((field, index) => (
      <CustomField key={index} field={field} answers={answers} isPricing={isPricing} />
    ))}
  </>
);
