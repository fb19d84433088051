import { useEffect } from 'react';

import { open, type Target, targets } from '@/navigation';
import { type AppShortcut, launchShortcut, onShortcut, setShortcuts } from '@/platform/shortcuts';

const common = { icon: 'short_cut', userInfo: { url: 'url' } };

const shortcuts: AppShortcut[] = [
  { title: 'Post your requirment', type: 'Pbr', ...common },
  { title: 'Received inquiry ', type: 'Enquirey', ...common },
];

const shortcutTargets: Partial<Record<string, Target>> = {
  Pbr: targets.postRequirement,
  Enquirey: targets.receivedInquiries,
};

function openShortcut(type = '') {
  const target = shortcutTargets[type];
  if (target) open(target);
}

let isLaunchHandled = false;

/** Handles the launch shortcut only once, even if the home remounts. */
async function openLaunchShortcut() {
  if (isLaunchHandled) return;
  isLaunchHandled = true;
  openShortcut(await launchShortcut());
}

/** Registers the launcher shortcuts while a home is mounted. */
export function useQuickAction() {
  useEffect(() => {
    void openLaunchShortcut();
    const stop = onShortcut(openShortcut);
    void setShortcuts(shortcuts);
    return () => {
      stop();
      void setShortcuts([]);
    };
  }, []);
}
