import type { ComponentProps } from 'react';

import { calendarTime } from '@/utils/time';
import { CustomText } from '../base/CustomText';

interface TimeDisplayProps extends Omit<ComponentProps<typeof CustomText>, 'children'> {
  /** In milliseconds. */
  timestamp: number;
}

export const TimeDisplay = ({ timestamp, ...textProps }: TimeDisplayProps) => (
  <CustomText {...textProps}>{calendarTime(timestamp)}</CustomText>
);
