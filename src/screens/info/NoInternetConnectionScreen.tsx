import { useRef } from 'react';

import { NoInternet } from '@/components/placeholders/NoInternet';
import { useBackKey } from '@/hooks/useBackKey';
import { useFocus } from '@/hooks/useFocus';
import type { ScreenProps } from '@/navigation';
import { onNetwork } from '@/platform/network';

/** Can't be left by the user; closes itself once the device is connected. */
export function NoInternetConnectionScreen({ navigation }: ScreenProps<'NoInternetConnectionScreen'>) {
  const unsubscribe = useRef<() => void>(undefined);
  useBackKey(() => {});
  useFocus(
    () => {
      unsubscribe.current = onNetwork(isConnected => isConnected && navigation.isFocused() && navigation.goBack());
    },
    () => unsubscribe.current?.(),
  );

  return <NoInternet />;
}
