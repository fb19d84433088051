import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentProps, type ComponentType, type ReactNode, Suspense, useEffect, useState } from 'react';

import { Loader } from '@/components/placeholders/Loader';
import type { RouteName, ScreenProps } from '@/navigation/routes';
import { ScreenBoundary } from './ScreenBoundary';

export type ScreenComponent = ComponentType<{
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}> & { preload?: () => Promise<unknown> };

/** A feature's module: each screen exported under its route's name, and accepting that route's props. */
type Feature<Name extends string> = {
  [Route in Name]: ComponentType<Route extends RouteName ? ScreenProps<Route> : object>;
};

/** The screens of one feature, loaded as one chunk when the first of them is opened. */
export function lazyScreens<Name extends RouteName | 'OnboardingScreen'>(
  load: () => Promise<Feature<NoInfer<Name>>>,
  names: Name[],
) {
  let feature: Feature<Name> | undefined;
  const preload = async () => (feature = await load());

  const lazyScreen = (name: Name): ScreenComponent => {
    const loaded = () => feature?.[name] as ScreenComponent | undefined;

    // Not React.lazy: a screen that suspends while it is frozen can stay on its fallback for good.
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

  return Object.fromEntries(names.map(name => [name, lazyScreen(name)])) as Record<Name, ScreenComponent>;
}

interface FrameProps {
  navigation: NavigationProp<ParamListBase>;
  children: ReactNode;
}

/** Wraps every screen, so that one that throws or suspends leaves the others alone. */
export const screenFrame = ({ navigation, children }: FrameProps) => (
  <ScreenBoundary navigation={navigation}>
    <Suspense fallback={<Loader loading />}>{children}</Suspense>
  </ScreenBoundary>
);
