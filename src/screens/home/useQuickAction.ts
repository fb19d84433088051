import { useEffect } from 'react';

import { open, type Target, targets } from '@/navigation';
import { type AppShortcut, launchShortcut, onShortcut, setShortcuts } from '@/platform/shortcuts';

const rest = { icon: 'short_cut', userInfo: { url: 'url' } };

const shortcuts: AppShortcut[] = [
  { title: 'Post your requirment', type: 'Pbr', ...rest },
  { title: 'Received inquiry ', type: 'Enquirey', ...rest },
];

const places: Partial<Record<string, Target>> = {
  Pbr: targets.postRequirement,
  Enquirey: targets.receivedInquiries,
};

function follow(type = '') {
  const place = places[type];
  if (place) open(place);
}

let isLaunchTaken = false;

/** The shortcut that started the app counts for the first home, not for each that comes after it. */
async function followLaunch() {
  if (isLaunchTaken) return;
  isLaunchTaken = true;
  follow(await launchShortcut());
}

/** Offers shortcuts on the launcher's icon while a home is there. */
export function useQuickAction() {
  useEffect(() => {
    followLaunch();
    const stop = onShortcut(follow);
    setShortcuts(shortcuts);
    return () => {
      stop();
      setShortcuts([]);
    };
  }, []);
}
