import { useEffect, useRef, useState } from 'react';
import type { Action } from 'redux';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import type { LoadStatus } from '@/hooks/useLoad';
import { useRead } from '@/hooks/useRead';
import type { CategoryNodeRecord } from '@/services/search';
import { type AppState, useAppStore } from '@/state';
import * as category from '@/state/category/slice';
import { getIncompletePbr } from '@/state/home/slice';

type Id = string | number;

interface LevelSource {
  select: (state: AppState) => CategoryNodeRecord[];
  request: (id: Id) => Action;
  /** Without it, the nodes are kept until the app restarts. */
  clear?: () => Action;
  beforeLoad?: () => Action;
}

const sources: Record<'top' | 'sub' | 'micro', LevelSource> = {
  top: { select: state => state.categoryReducer.categoryData, request: () => category.requestCategoryData() },
  sub: {
    select: state => state.categoryReducer.subCategoryData,
    request: cat_id => category.requestSubCategory({ cat_id }),
    clear: category.clearSubCategoryData,
  },
  micro: {
    select: state => state.categoryReducer.microCategoryData,
    request: cate_id => category.requestMicroCategoryData({ cate_id }),
    clear: category.clearMicroCategoryData,
    beforeLoad: getIncompletePbr,
  },
};

const noNodes: CategoryNodeRecord[] = [];

/** The children of category `id`, or of a node drilled into. Returns only the results of its own requests. */
export function useCategoryLevel(depth: keyof typeof sources, id: Id = '') {
  const { select, request, clear, beforeLoad } = sources[depth];
  const { dispatch, getState } = useAppStore();
  const read = useRead();
  const [loaded, setLoaded] = useState<{ id: Id; status: LoadStatus; nodes: CategoryNodeRecord[] } | undefined>(() => {
    const nodes = select(getState());
    return !clear && nodes.length ? { id, status: 'loaded', nodes } : undefined;
  });
  const level = loaded?.id === id ? loaded : undefined;
  const lastRequest = useRef<{ id: Id; parent: Id }>(null);

  const fetchNodes = (parent: Id, onEmpty?: () => void) => {
    lastRequest.current = { id, parent };
    if (parent === id && beforeLoad) dispatch(beforeLoad());
    read.start(request(parent), ({ status }) => {
      const wasServed = status === 'success' || status === 'noData';
      const nodes = status === 'success' ? select(getState()) : noNodes;
      if (nodes.length) setLoaded({ id, status: 'loaded', nodes });
      else if (wasServed && onEmpty) onEmpty();
      else setLoaded({ id, status: wasServed ? 'empty' : 'failed', nodes });
    });
  };

  // A drill-down keeps no history, so an empty one returns to the first level.
  const drillInto = (parent: Id) => fetchNodes(parent, parent === id ? undefined : () => fetchNodes(id));

  const show = (parent: Id) => {
    setLoaded(undefined);
    if (clear) dispatch(clear());
    drillInto(parent);
  };
  const reload = () => show(lastRequest.current?.id === id ? lastRequest.current.parent : id);

  const keepFresh = () => {
    const isCurrent = level?.status === 'loaded' && level.nodes === select(getState());
    if (!isCurrent || read.isPending()) reload();
  };
  useFocusLoad(keepFresh, undefined, id);

  useEffect(() => () => void (clear && dispatch(clear())), [clear, dispatch]);

  return {
    nodes: level?.nodes ?? noNodes,
    load: { status: level?.status ?? 'loading', reload },
    /** The current nodes stay until the response replaces them. */
    drillInto,
    backToStart: () => show(id),
  };
}
