import { useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { sameId } from '../../../runtime/sameId';
import { useWhenBack } from '../../../widgets/useWhenBack';

export const PAGE_LENGTH = 10;
/** Of the list's visible height. */
export const END_THRESHOLD = 0.01;

interface Entry {
  id?: string | number;
}

/** Asks for the page after `cursor`, hands it to `done`, and tells whether there was one. */
export type LoadPage<One> = (cursor: string, done: (page: One[]) => void) => Promise<boolean>;

const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height * (1 + END_THRESHOLD) >= contentSize.height;

/**
 * A list that comes page by page. `groupOf` names the timeline or the post that an entry belongs to. Only what `load` was at first counts.
 */
export function usePages<One extends Entry>(load: LoadPage<One>, groupOf: (last: One) => unknown) {
  const [entries, setEntries] = useState<One[]>([]);
  const [isLoading, setLoading] = useState(false);
  const held = useRef(entries);
  held.current = entries;
  const [given] = useState(() => ({ load, groupOf }));
  const paging = useRef({
    turn: 0,
    isBusy: false,
    isComplete: false,
    wasFlung: false,
    hasFailed: false,
  }).current;

  const ask = useCallback(
    async (list: One[]) => {
      const { turn } = paging;
      const isCurrent = () => turn === paging.turn;
      paging.isBusy = true;
      paging.wasFlung = false;
      setLoading(true);
      // What was written just now has no id yet.
      const last = list.filter(({ id }) => id != null).at(-1);
      const isLoaded = await given.load(last ? `${given.groupOf(last)},${last.id}` : '', (page) => {
        if (!isCurrent()) return;
        paging.isComplete = page.length < PAGE_LENGTH;
        // The page joins what is there by now, which may hold some of it.
        setEntries((now) => [...now, ...page.filter(({ id }) => !now.some((one) => sameId(one.id, id)))]);
      });
      if (!isCurrent()) return;
      paging.isBusy = false;
      paging.hasFailed = !isLoaded;
      setLoading(false);
    },
    [given, paging],
  );

  const loadMore = useCallback(() => {
    if (!paging.isBusy && !paging.isComplete) void ask(held.current);
  }, [ask, paging]);

  useWhenBack(() => {
    if (paging.hasFailed) loadMore();
  });

  /** Begins anew; pages that are still on their way are dropped. */
  const reload = useCallback(() => {
    paging.turn++;
    paging.isComplete = false;
    setEntries([]);
    return ask([]);
  }, [ask, paging]);

  useEffect(() => {
    void ask([]);
    return () => {
      paging.turn++;
    };
  }, [ask, paging]);

  const onMomentumScrollBegin = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      paging.wasFlung = true;
      // A finger that pulled the list to its end has already used up the list's own report.
      if (isAtEnd(nativeEvent)) loadMore();
    },
    [loadMore, paging],
  );
  const onMomentumScrollEnd = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Rows that were drawn late have kept the list from reporting its end.
      if (paging.wasFlung && isAtEnd(nativeEvent)) loadMore();
    },
    [loadMore, paging],
  );
  const onEndReached = useCallback(() => {
    if (paging.wasFlung) loadMore();
  }, [loadMore, paging]);

  return {
    entries,
    setEntries,
    isLoading,
    /** There is nothing, as opposed to nothing yet. */
    isEmpty: paging.isComplete && !entries.length,
    /** Nothing came, because nothing could. */
    hasFailed: paging.hasFailed && !isLoading && !entries.length,
    loadMore,
    reload,
    /** For a list that loads more when the user flings it to its end. */
    scrolling: {
      onMomentumScrollBegin,
      onMomentumScrollEnd,
      onEndReached,
      onEndReachedThreshold: END_THRESHOLD,
    },
  };
}
