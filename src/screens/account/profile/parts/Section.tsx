import type { ReactNode } from 'react';

import { FadeIn } from '@/components/base/FadeIn';
import { Line } from '@/components/base/Line';
import { Accordian } from '@/components/lists/Accordian';
import { NewUpdateProfilestyles as styles } from '../../styles/NewUpdateProfile';

export interface SectionGroup {
  /** The open section's title; empty when all are closed. */
  openSection: string;
  onOpenSection: (title: string) => void;
}

interface SectionProps extends SectionGroup {
  title: string;
  children: ReactNode;
}

export const Section = ({ title, openSection, onOpenSection, children }: SectionProps) => (
  <>
    <Accordian title={title} selectedAcordianOption={openSection} setSelectedAcordianOption={onOpenSection}>
      <FadeIn style={styles.fields}>{children}</FadeIn>
    </Accordian>
    <Line />
  </>
);
