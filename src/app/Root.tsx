import { Poppins_300Light } from '@expo-google-fonts/poppins/300Light';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { Poppins_800ExtraBold } from '@expo-google-fonts/poppins/800ExtraBold';
import { useFonts } from 'expo-font';
import { useEffect } from 'react';
import { LogBox, Platform, StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { enableFreeze } from 'react-native-screens';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { LeadPlanPrompt } from '@/components/leads/LeadPlanPrompt';
import { CommonAlert } from '@/components/overlays/CommonAlert';
import { Dialogs } from '@/components/overlays/Dialogs';
import { NoInternet } from '@/components/placeholders/NoInternet';
import { images } from '@/constants/images';
import { osType } from '@/platform/device';
import { prefetchImage } from '@/platform/image';
import { onForegroundPush, requestPushPermission } from '@/platform/push';
import { recordSchematically, startRecorder } from '@/platform/recorder';
import { MeetingPromptHost } from '@/push/MeetingPromptHost';
import { logReceived } from '@/push/messages';
import { appStore, persistor } from '@/state/store';
import { colors } from '@/theme/colors';
import { setDeviceInMemory } from '@/utils/deviceFacts';
import { RootNavigation } from './navigators/RootNavigation';
import { SplashPage } from './SplashPage';
import { useConnection } from './useConnection';

startRecorder();
enableFreeze(); // hidden screens don't re-render
LogBox.ignoreAllLogs(); // its banners would cover the tab bar

async function getIosPermissionForNotification() {
  if (osType === 'IOS') {
    await requestPushPermission();
    recordSchematically();
  }
  await setDeviceInMemory();
}

export function App() {
  const { hasConnection, check } = useConnection();
  const [hasFonts, fontError] = useFonts({
    'Poppins-Light': Poppins_300Light,
    'Poppins-Regular': Poppins_400Regular,
    'Poppins-Medium': Poppins_500Medium,
    'Poppins-SemiBold': Poppins_600SemiBold,
    'Poppins-Bold': Poppins_700Bold,
    'Poppins-ExtraBold': Poppins_800ExtraBold,
  });

  useEffect(() => {
    prefetchImage(images.NoInternetImage.uri); // needed when offline
    void getIosPermissionForNotification();
    return onForegroundPush(message => {
      if (message.data) logReceived(message);
    });
  }, []);

  // On phones, text that is rendered before its font has loaded keeps the system font. Browsers swap it in.
  if (Platform.OS !== 'web' && !hasFonts && !fontError) return <SplashPage />;

  return (
    <Provider store={appStore}>
      <PersistGate persistor={persistor} loading={<SplashPage />}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <SafeAreaView style={styles.page}>
            <StatusBar barStyle="dark-content" backgroundColor={colors.white} />
            {hasConnection ? <RootNavigation /> : <NoInternet onRetry={check} />}
            <LeadPlanPrompt />
            {hasConnection && <MeetingPromptHost />}
            <CommonAlert />
            <Dialogs />
          </SafeAreaView>
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
