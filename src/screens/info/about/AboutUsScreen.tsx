import { CustomScrollView } from '@/components/base/containers';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import type { ScreenProps } from '@/navigation';
import { AboutUsstyles as styles } from '../styles/AboutUs';
import { OurGrowthJourny } from './OurGrowthJourny';
import { OurCoreValues, OurVisionText, VoiceChange, WhoWeAreText } from './sections';

export const AboutUsScreen = ({ navigation }: ScreenProps<'AboutUsScreen'>) => (
  <ScreenFrame header={<Header title="About Us" onBackPress={() => navigation.goBack()} />}>
    <CustomScrollView contentContainerStyle={styles.content}>
      <WhoWeAreText />
      <OurVisionText />
      <OurCoreValues />
      <OurGrowthJourny />
      <VoiceChange />
    </CustomScrollView>
  </ScreenFrame>
);
