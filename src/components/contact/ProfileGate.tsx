import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { openProfileCompletion } from '@/navigation';
import { useAppSelector } from '@/state';
import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupInfo } from '../overlays/ModalPopupInfo';

/** Blocks a screen for a profile without an e-mail address or a company name. Both buttons leave the screen. */
export function ProfileGate() {
  const navigation = useNavigation();
  const profile = useAppSelector(state => state.authReducer.profileData);
  const [isShown, setIsShown] = useState(!profile?.default_email || !profile.co_name);
  useFocusLoad(() => {
    if (profile && !profile.default_email) setIsShown(true);
  });

  const closeInfoModal = (leave: () => void) => () => {
    leave();
    setIsShown(false);
  };

  return (
    <ModalPopup visible={isShown}>
      <ModalPopupInfo
        onOkPress={closeInfoModal(() => openProfileCompletion({ leaveFirst: navigation }))}
        onCancel={closeInfoModal(() => navigation.goBack())}
      />
    </ModalPopup>
  );
}
