import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LOAN_URL } from '@/constants/links';
import { open, webPage } from '@/navigation';
import { useAppStore } from '@/state';
import { logUiEvent } from '@/state/account/slice';
import { heightPixels } from '@/theme/scaling';
import { helpItems, type HelpMenuItem } from '../parts/HelpSpeedDial';
import { HomeFrame } from '../parts/HomeFrame';
import { useHomeShell } from '../useHomeShell';
import { ContactAccountManagerDialog } from './frame/ContactAccountManagerDialog';
import { SellFreeSellerHeader } from './frame/SellFreeSellerHeader';
import { HomeRequests } from './HomeRequests';
import { freeSeller, paidSeller, type Variant } from './variants';

export const SellFreeSellerHomeScreen = () => <SellerHome variant={freeSeller} />;
export const SellPaidSellerHomeScreen = () => <SellerHome variant={paidSeller} />;

function SellerHome({ variant }: { variant: Variant }) {
  const { requests, Sections, pushRows, helpBottom, hasAccountManager, loanScreen } = variant;
  const { dispatch, getState } = useAppStore();
  const shell = useHomeShell();
  const [isManagerOpen, setIsManagerOpen] = useState(false);

  const onLoanPress = () => {
    const event_type = String(getState().authReducer.profileData?.profile_id ?? '');
    dispatch(logUiEvent({ event_type, screen: loanScreen, button: 'Loan' }));
    open(webPage(LOAN_URL, 'Kredora Loan'));
  };

  const managerItem: HelpMenuItem = {
    icon: 'NewAccountManagerIcon',
    label: 'Contact Account Manager',
    screen: () => setIsManagerOpen(true),
  };

  return (
    <HomeRequests requests={requests}>
      <HomeFrame
        shell={shell}
        pushRows={pushRows}
        helpItems={hasAccountManager ? [managerItem, ...helpItems.seller] : helpItems.seller}
        helpBottom={helpBottom}
        header={<SellFreeSellerHeader {...shell.header} onGetLoanPress={onLoanPress} />}
      >
        <View style={styles.sections}>
          <Sections onNotificationPress={shell.onNotificationPress} />
        </View>
      </HomeFrame>
      {isManagerOpen && <ContactAccountManagerDialog onClose={() => setIsManagerOpen(false)} />}
    </HomeRequests>
  );
}

const styles = StyleSheet.create({
  sections: { paddingTop: heightPixels(12) },
});
