import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentProps, type ComponentType, type ReactNode, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { colors } from '@/theme/colors';
import { ScreenBoundary } from './ScreenBoundary';

export type ScreenComponent = ComponentType<{
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}> & { preload?: () => Promise<unknown> };

/** Screens that are loaded together when the first of them is opened; gives each by its name in the module. */
export function lazyScreens<Module extends object>(load: () => Promise<Module>) {
  let module: Module | undefined;
  const preload = async () => (module = await load());

  return (name: keyof Module): ScreenComponent => {
    const loaded = () => module?.[name] as ScreenComponent | undefined;

    // Not the toolkit's own way: what suspends while its screen is covered can stay a loader for ever.
    function LazyScreen(props: ComponentProps<ScreenComponent>) {
      const [Screen, setScreen] = useState(loaded);
      const [failure, setFailure] = useState<Error>();
      useEffect(() => {
        if (!Screen) preload().then(() => setScreen(loaded), setFailure);
      }, [Screen]);

      if (failure) throw failure;
      return Screen ? <Screen {...props} /> : <Loader loading />;
    }
    return Object.assign(LazyScreen, { preload });
  };
}

/** A screen that is loaded when it is first opened: `lazyScreen(() => import('…/XScreen').then(m => m.XScreen))`. */
export const lazyScreen = <Props,>(load: () => Promise<ComponentType<Props>>) =>
  lazyScreens(async () => ({ screen: await load() }))('screen');

interface FrameProps {
  navigation: NavigationProp<ParamListBase>;
  children: ReactNode;
}

/** Stands around every screen: what breaks or still loads in one leaves the others alone. */
export const screenFrame = ({ navigation, children }: FrameProps) => (
  <ScreenBoundary navigation={navigation}>
    <Suspense fallback={<Loader loading />}>{children}</Suspense>
  </ScreenBoundary>
);

/** Of the screens to come whose routes have names that nobody would understand. */
const laterTitles: Record<string, string> = {
  PostbyreqScreen: 'Post Buy Requirement',
  PostbyreqDetailsScreen: 'Buy Requirement',
  PbrBySellerScreen: 'Connected Sellers',
  NewBuyTradeLeadScreen: 'Buy Trade Leads',
  NewBuyLeadListingScreen: 'Buy Trade Leads',
  ReciveEnquieryScreen: 'Received Inquiries',
  EnquireListBySellerScreen: 'Received Inquiries',
  MaskingInquiriesScreen: 'Call Alerts',
  OvAssistanceScreen: 'Report an Issue',
};

const titleOf = ({ name, params }: RouteProp<ParamListBase>) =>
  (params as { title?: string } | undefined)?.title ||
  laterTitles[name] ||
  name.replace(/^New|Screen$/gi, '').replace(/\B[A-Z]/g, ' $&');

/** Stands in for a screen that isn't built yet. */
const LaterScreen: ScreenComponent = ({ route, navigation }) => (
  <View style={styles.page}>
    <Header title={titleOf(route)} onBackPress={navigation.canGoBack() ? () => navigation.goBack() : undefined} />
  </View>
);

export { LaterScreen as later };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
