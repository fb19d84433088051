import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { Picture } from '../base/Picture';
import { ScreenFrame } from '../base/ScreenFrame';
import { BuyLeadTabComponent, inboxTabs } from './BuyLeadTabComponent';
import { HeaderWithSearchandFilter } from './HeaderWithSearchandFilter';
import type { InboxMode } from './inboxFilter';
import { NewBuyLeadFilter } from './NewBuyLeadFilter';
import type { Inbox } from './useInbox';

interface InboxFrameProps {
  /** From `useInbox`. */
  inbox: Inbox;
  title: string;
  from: InboxMode;
  /** Shows the back arrow. */
  onBack?: () => void;
  /** The list. */
  children: ReactNode;
}

/** Search header, tabs and filter sheet around an inbox's list. */
export function InboxFrame({ inbox, title, from, onBack, children }: InboxFrameProps) {
  const { search, setSearch, tab, pressTab, sheet, filter, applyFilter } = inbox;
  const closeSheet = () => sheet.current?.close();

  return (
    <ScreenFrame>
      <View>
        <Picture source={images.HeaderGreadient} contentFit="fill" style={styles.gradient} />
        <HeaderWithSearchandFilter
          headerName={title}
          searchMethod={search}
          setSearchValue={setSearch}
          onHeaderPress={onBack}
          style={styles.header}
        />
        <BuyLeadTabComponent data={inboxTabs} selectedTab={tab} onSelectedTabPress={pressTab} />
      </View>
      {children}
      <NewBuyLeadFilter
        from={from}
        refRBSheet={sheet}
        filterJson={{ current: filter }}
        setFilterJson={applyFilter}
        onApplyFilter={closeSheet}
        onCrossPress={closeSheet}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  gradient: { position: 'absolute', width: '100%', height: '100%' },
  header: { borderBottomWidth: 0, backgroundColor: colors.transparent },
});
