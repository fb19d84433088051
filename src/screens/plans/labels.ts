import dayjs from 'dayjs';

import { plans } from '@/constants/plans';
import { planLabel } from '@/utils/planLabel';

/** Earlier prices, which old orders still carry. */
const formerPlans = [
  { price: 1000, plan: 'Kastir Plan', leads: '5 Buy Trade Leads' },
  { price: 750, plan: 'Basic Plan', leads: '3 Buy Trade Leads' },
  { price: 2499, plan: 'Mirelt Plan', leads: '15 Buy Trade Leads' },
];
const currentPlans = plans.map(plan => ({
  price: Number(plan.planRupess),
  plan: planLabel(plan),
  leads: plan.planBuyLead,
}));

/** An order doesn't name its plan, so it is derived from the amount. */
export const orderLabels = (amount: string) =>
  [...currentPlans, ...formerPlans].find(({ price }) => price === Number(amount)) ?? {
    plan: 'Zobrane Plan',
    leads: '25 Buy Trade Leads',
  };

/** "2023-02-07 04:05:31 PM" gives "February 07 2023   04:05PM"; an unreadable date gives the empty string. */
export function orderDate(generated = '') {
  const [day, time, meridiem] = generated.split(' ');
  const date = dayjs(time ? `${day} ${time}` : day);
  if (!/^\d{4}-\d\d-\d\d/.test(day) || !date.isValid()) return '';
  const clock = time ? `   ${date.format('hh:mm')}${meridiem ?? date.format('A')}` : '';
  return date.format('MMMM DD YYYY') + clock;
}
