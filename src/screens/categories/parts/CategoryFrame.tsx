import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { openSearch } from '@/navigation';

interface CategoryFrameProps {
  title: string;
  searchFrom: string;
  children: ReactNode;
}

export function CategoryFrame({ title, searchFrom, children }: CategoryFrameProps) {
  const navigation = useNavigation();
  return (
    <ScreenFrame
      header={
        <Header title={title} onBackPress={() => navigation.goBack()} onSearchPress={() => openSearch(searchFrom)} />
      }
    >
      {children}
    </ScreenFrame>
  );
}
