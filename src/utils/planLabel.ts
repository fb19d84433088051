import type { PlanOption } from '@/constants/plans';
import { capitalize } from './text';

export const planLabel = (plan: PlanOption) => `${capitalize(plan.planName)} Plan`;
