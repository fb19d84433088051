import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { TextTabs } from '@/components/buttons/TextTabs';
import { Header } from '@/components/headers/Header';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { ScreenProps } from '@/navigation';
import { useAppSelector } from '@/state';
import { clearSuggestedAction, requestSuggestedAction } from '@/state/home/slice';
import { colors } from '@/theme/colors';
import { NotificationDataListComponent } from './NotificationDataListComponent';
import { DeleteSuggestedActionPopup, OptionsSheet } from './SuggestionOptions';

const tabs = [
  { _id: '1', label: 'All Notification(45)' },
  { _id: '2', label: 'Enquirires' },
  { _id: '3', label: 'Orders' },
  { _id: '4', label: 'Product' },
];

/** Lists all suggestions. The service can neither filter nor delete them, so tabs and options change no row. */
export function SuggestedActionScreen({ navigation }: ScreenProps<'SuggestedActionScreen'>) {
  const [selectedTabType, setSelectedTabType] = useState(tabs[0]);
  const [overlay, setOverlay] = useState<'options' | 'deleted'>();
  const list = usePagedList({
    rows: useAppSelector(state => state.homeReducer.suggestedAction),
    request: () => requestSuggestedAction(),
    clear: clearSuggestedAction,
    hasMore: false,
    failsOnErrorCode: true,
  });
  useFocusLoad(list.resume, list.clear);

  const close = () => setOverlay(undefined);

  return (
    <ScreenFrame header={<Header onBackPress={() => navigation.goBack()} />}>
      <TextTabs
        look="fill"
        scrollable
        tabs={tabs}
        labelOf={tab => tab.label}
        selected={selectedTabType}
        onSelect={setSelectedTabType}
        style={styles.tabs}
      />
      <NotificationDataListComponent list={list} onThreeDot={() => setOverlay('options')} />
      <OptionsSheet visible={overlay === 'options'} onClose={close} onDelete={() => setOverlay('deleted')} />
      {overlay === 'deleted' && <DeleteSuggestedActionPopup onDeletePress={close} onCrossPress={close} />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 4, backgroundColor: colors.white, boxShadow: `0 2px 4px ${colors.black}14` },
});
