import { useState } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { TextTabs } from '@/components/buttons/TextTabs';
import { InquirySubmittedPopup } from '@/components/contact/InquirySubmittedPopup';
import { ProfileGate } from '@/components/contact/ProfileGate';
import { Header } from '@/components/headers/Header';
import { LoadFailed } from '@/components/placeholders/NoDataFoundComponent';
import type { ScreenProps } from '@/navigation';
import { useAppSelector } from '@/state';
import { sameId } from '@/utils/records';
import { ActionBar } from './parts/ActionBar';
import { HeaderComponentForDetail } from './parts/HeaderComponentForDetail';
import { SellerContent } from './parts/SellerContent';
import { Sellerdtailstyles as styles } from './styles';
import { useSellerRecord } from './useSellerRecord';

const tabs = ['Product', 'About Us'] as const;

/** A seller's company and products, and on other people's pages the ways to contact them. */
export function SellerDetailScreen({ navigation, route }: ScreenProps<'SellerDetailScreen'>) {
  const { profileId, from = 1 } = route.params;
  const { seller, hasFailed, load } = useSellerRecord(profileId);
  const isOwn = useAppSelector(state => sameId(state.authReducer.profileData?.profile_id, profileId));
  const [tab, setTab] = useState(tabs[from] ?? 'About Us');
  const goBack = () => navigation.goBack();

  const top = (
    <>
      <HeaderComponentForDetail seller={seller} onBackPress={goBack} />
      <TextTabs
        look="fill"
        size={14}
        tabs={tabs}
        selected={tab}
        onSelect={setTab}
        style={styles.tabs}
        tabStyle={styles.tab}
      />
    </>
  );

  return (
    <ScreenFrame header={hasFailed && <Header onBackPress={goBack} />}>
      {hasFailed ? (
        <LoadFailed onRetry={load} />
      ) : (
        <SellerContent seller={seller} profileId={profileId} top={top} showsProducts={tab === 'Product'} />
      )}
      {seller && !isOwn && <ActionBar seller={seller} />}
      <InquirySubmittedPopup onExplore={() => setTab('Product')} />
      <ProfileGate />
    </ScreenFrame>
  );
}
