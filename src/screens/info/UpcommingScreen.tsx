import { Header } from '@/components/headers/Header';
import { SuccessPage } from '@/components/placeholders/SuccessPage';
import { images } from '@/constants/images';
import type { ScreenProps } from '@/navigation';

export const UpcommingScreen = ({ navigation }: ScreenProps<'ComingsoonScreen'>) => (
  <SuccessPage
    header={<Header title="Coming Soon" onBackPress={() => navigation.goBack()} />}
    picture={images.workinprogress}
    title="Coming Soon"
    titleSize={14}
    titleWeight="Medium"
    text="Get notified when we launch"
    textSize={12}
  />
);
