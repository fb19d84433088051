import { useEffect, useState } from 'react';

import { SidePanel } from '@/components/overlays/SidePanel';
import { useSellerCatalog } from '@/hooks/useSellerCatalog';
import { useStartSelling } from '@/hooks/useStartSelling';
import { onOpenDrawer } from '@/navigation/drawer';
import { appVersion } from '@/platform/device';
import { accountMenu, type AccountMenuEntry, logMenuEntry, runMenuEntry } from '@/screens/account/menu/accountMenu';
import { useAppSelector, useAppStore } from '@/state';
import { isSellerView } from '@/state/role';
import { ProfileCard } from './ProfileCard';
import { Section } from './Section';

interface CustumSideDrawerProps {
  visible: boolean;
  onClose: () => void;
}

/** @public */
export function CustumSideDrawer({ visible, onClose }: CustumSideDrawerProps) {
  const { dispatch, getState } = useAppStore();
  const profileId = useAppSelector(state => state.authReducer.profileData?.profile_id);
  const hasDeletedAccount = useAppSelector(state => state.accountReducer.hasDeletedAccount);
  const sellerView = useAppSelector(isSellerView);
  // Lives here because the card unmounts when the drawer closes, which would cancel its request.
  const { startSelling } = useStartSelling();
  const [openHeading, setOpenHeading] = useState('');
  const [selectedLabel, setSelectedLabel] = useState('');

  const close = () => {
    setOpenHeading('');
    onClose();
  };

  const handleItemPress = (entry: AccountMenuEntry) => {
    close();
    logMenuEntry(entry, getState().authReducer.profileData?.userid);
    runMenuEntry(entry, dispatch);
  };

  if (!visible) return null;
  return (
    <SidePanel title="Account" onClose={close}>
      <ProfileCard onClose={close} startSelling={startSelling} />
      {accountMenu({ sellerView, hasDeletedAccount, version: appVersion, profileId }).map(section => (
        <Section
          key={section.heading}
          {...section}
          openHeading={openHeading}
          selectedLabel={selectedLabel}
          onToggle={() => setOpenHeading(openHeading === section.heading ? '' : section.heading)}
          onSelect={entry => {
            // Entries that navigate don't stay highlighted.
            if (!section.isEntry) setSelectedLabel(entry.target ? '' : entry.label);
            handleItemPress(entry);
          }}
        />
      ))}
    </SidePanel>
  );
}

/** Mounted with the home tabs. Screens open it with `openDrawer`. */
export function SideDrawer() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onOpenDrawer(() => setIsVisible(true)), []);
  useSellerCatalog();
  return <CustumSideDrawer visible={isVisible} onClose={() => setIsVisible(false)} />;
}
