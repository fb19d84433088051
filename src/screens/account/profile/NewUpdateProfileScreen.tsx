import { useState } from 'react';
import { Animated, View } from 'react-native';

import { AnimatedScrollView } from '@/components/base/containers';
import { Line } from '@/components/base/Line';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { PhotoField } from '@/components/forms/PhotoField';
import { trackScroll } from '@/components/headers/PinnedHeader';
import { Loader } from '@/components/placeholders/Loader';
import type { ScreenProps } from '@/navigation';
import { PhotoBanner } from '../parts/PhotoBanner';
import { ProfileSummary } from '../parts/ProfileSummary';
import { NewUpdateProfilestyles as styles } from '../styles/NewUpdateProfile';
import { BusinessTab } from './parts/BusinessTab';
import { NewUpdateProfileHeaderComponent } from './parts/NewUpdateProfileHeaderComponent';
import { PersonalTab } from './parts/PersonalTab';
import { tabs } from './profileForm';
import { useProfileEditor } from './useProfileEditor';

export function NewUpdateProfileScreen({ route, navigation }: ScreenProps<'NewUpdateProfileScreen'>) {
  const { form, isPending, personal, business } = useProfileEditor(navigation);
  const [tab, setTab] = useState(route.params?.categoryName || tabs.personal);
  const [animValue] = useState(() => new Animated.Value(0));

  const avatar = <PhotoField form={form} name="user_image" label="Change photo" readOnly={tab !== tabs.personal} />;

  return (
    <ScreenFrame>
      <AnimatedScrollView contentContainerStyle={styles.content} onScroll={trackScroll(animValue)}>
        <NewUpdateProfileHeaderComponent
          animValue={animValue}
          tab={tab}
          onSelectTab={setTab}
          onBackPress={() => navigation.goBack()}
        />
        <PhotoBanner photo={avatar}>
          <ProfileSummary />
        </PhotoBanner>
        <Line style={styles.divider} />
        <View style={styles.sections}>
          {tab === tabs.personal && <PersonalTab form={form} {...personal} />}
          {tab === tabs.business && <BusinessTab form={form} {...business} />}
        </View>
      </AnimatedScrollView>
      <Loader loading={isPending} />
    </ScreenFrame>
  );
}
