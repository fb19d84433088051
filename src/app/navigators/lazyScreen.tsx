import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '../../components/Header';
import { Loader } from '../../components/Loader';
import { colors } from '../../theme/colors';
import { ScreenBoundary } from './ScreenBoundary';

export type ScreenComponent = ComponentType<{
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}>;

/** A screen that is loaded when it is first opened: `lazyScreen(() => import('…/XScreen').then(m => m.XScreen))`. */
export const lazyScreen = <Props,>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() })) as unknown as ScreenComponent;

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

const titleOf = (routeName: string) => routeName.replace(/Screen$/, '').replace(/\B[A-Z]/g, ' $&');

/** Stands in for a screen that isn't built yet. */
const LaterScreen: ScreenComponent = ({ route, navigation }) => (
  <View style={styles.page}>
    <Header title={titleOf(route.name)} onBackPress={navigation.canGoBack() ? () => navigation.goBack() : undefined} />
  </View>
);

export { LaterScreen as later };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
