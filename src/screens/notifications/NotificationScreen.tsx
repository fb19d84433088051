import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import type { ScreenProps } from '@/navigation';
import { NotificationListingComponent } from './parts/NotificationListingComponent';
import { NotificationTabFilter } from './parts/NotificationTabFilter';
import { notificationStyles as styles } from './styles';
import { NotificationTabs, useNotificationList } from './useNotificationList';
import { useNotificationTap } from './useNotificationTap';

export function NotificationScreen({ navigation }: ScreenProps<'NotificationScreen'>) {
  const { list, tab, pressTab } = useNotificationList();
  const { goToScreen, isChecking } = useNotificationTap();

  return (
    <ScreenFrame header={<Header title="Notifications" onBackPress={() => navigation.goBack()} />}>
      <View style={styles.container}>
        <NotificationTabFilter data={NotificationTabs} selectedTab={tab} onSelectedTabPress={pressTab} />
        <NotificationListingComponent list={list} onPress={goToScreen} />
        <Loader loading={isChecking} />
      </View>
    </ScreenFrame>
  );
}
