import { useState } from 'react';

import { CustomScrollView } from '@/components/base/containers';
import { FadeIn } from '@/components/base/FadeIn';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { TextTabs } from '@/components/buttons/TextTabs';
import { Header } from '@/components/headers/Header';
import { Accordian } from '@/components/lists/Accordian';
import type { ScreenProps } from '@/navigation';
import { TermAndCondtionstyles as styles } from '../styles/TermAndCondtion';
import type { TermsBlock } from './blocks';
import { Disclaimer, WarningAgainstFraud } from './notices';
import { TermsText } from './TermsText';
import { userAgreement } from './userAgreement';

const tabs = ['User Agreement', 'Disclaimer', 'Warning Against Fraud'] as const;

export function TermAndCondtionScreen({ navigation }: ScreenProps<'TermAndConditionScreen'>) {
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  const [openTitle, setOpenTitle] = useState('');

  return (
    <ScreenFrame header={<Header title="Terms & Conditions" onBackPress={() => navigation.goBack()} />}>
      <TextTabs
        card
        lines={2}
        idleWeight="SemiBold"
        tabs={tabs}
        selected={tab}
        onSelect={setTab}
        style={styles.tabs}
        tabStyle={styles.tab}
      />
      <CustomScrollView contentContainerStyle={styles.content}>
        {tab === 'User Agreement' ? (
          userAgreement.map(({ title, blocks }) => (
            <Section key={title} title={title} blocks={blocks} isOpen={title === openTitle} onToggle={setOpenTitle} />
          ))
        ) : (
          <TermsText blocks={tab === 'Disclaimer' ? Disclaimer : WarningAgainstFraud} />
        )}
      </CustomScrollView>
    </ScreenFrame>
  );
}

interface SectionProps {
  title: string;
  blocks: TermsBlock[];
  isOpen: boolean;
  onToggle: (openTitle: string) => void;
}

// Takes `isOpen` rather than the open title, so that closed sections don't re-render when another one opens.
const Section = ({ title, blocks, isOpen, onToggle }: SectionProps) => (
  <Accordian title={title} selectedAcordianOption={isOpen ? title : ''} setSelectedAcordianOption={onToggle}>
    <FadeIn>
      <TermsText blocks={blocks} />
    </FadeIn>
  </Accordian>
);
