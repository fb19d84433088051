import { useState } from 'react';

import { osType } from '@/platform/device';
import { useAppSelector } from '@/state';
import { updateAndroidApp, updateIosApp } from '@/utils/handOff';
import { updateNeeded } from '@/utils/version';
import { useFocus } from './useFocus';

/** Prompts for an update whenever the screen gains focus: `<UpdateAppComponent {...useUpdatePrompt()} />`. */
export function useUpdatePrompt() {
  const version = useAppSelector(state => state.homeReducer.currentVersion);
  const [shown, setShown] = useState<ReturnType<typeof updateNeeded>>();
  const needed = updateNeeded(version);
  useFocus(() => needed && setShown(needed), undefined, needed);

  const isForceUpdate = shown === 'forced';
  return {
    visible: shown !== undefined,
    isForceUpdate,
    onClose: () => !isForceUpdate && setShown(undefined),
    onUpdate: osType === 'IOS' ? updateIosApp : updateAndroidApp,
  };
}
