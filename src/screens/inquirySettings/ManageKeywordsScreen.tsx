import { useState } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { Loader } from '@/components/placeholders/Loader';
import { LoadView } from '@/components/placeholders/LoadView';
import type { ScreenProps } from '@/navigation';
import { KeywordActivateModalPopup, KeywordDeActivateModalPopup } from './parts/KeywordPopups';
import { KeywordsList, NoKeywords, SearchKeyword } from './parts/KeywordsList';
import { useKeywords } from './useKeywords';

export function ManageKeywordsScreen({ navigation }: ScreenProps<'ManageKeywordsScreen'>) {
  const { load, keywords, unsaved, isSaving, onSwitch, confirm, cancel } = useKeywords();
  const [search, setSearch] = useState('');
  const matches = keywords.filter(({ keyword }) => keyword.toLowerCase().startsWith(search.toLowerCase()));

  return (
    <ScreenFrame header={<Header title="Manage Keywords" onBackPress={() => navigation.goBack()} />}>
      <LoadView load={load} empty={<NoKeywords />}>
        <SearchKeyword value={search} onChange={setSearch} />
        <KeywordsList keywords={matches} unsaved={unsaved} onSwitch={onSwitch} />
      </LoadView>
      <Loader loading={isSaving} />
      <ModalPopup visible={unsaved && !isSaving}>
        {unsaved?.status === 'enable' ? (
          <KeywordActivateModalPopup onActive={confirm} onCancel={cancel} />
        ) : (
          <KeywordDeActivateModalPopup onDeactive={confirm} onCancel={cancel} />
        )}
      </ModalPopup>
    </ScreenFrame>
  );
}
