import { useCallback, useEffect, useRef, useState } from 'react';
import { sameId } from '../../../runtime/sameId';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { useNearEnd } from './useNearEnd';

export const PAGE_LENGTH = 10;

interface Entry {
  id?: string | number;
}

/** Loads the page after `cursor` and passes it to `done`. Resolves whether that worked. */
export type LoadPage<One> = (cursor: string, done: (page: One[]) => void) => Promise<boolean>;

/**
 * A list that loads its next page whenever its end is near. `groupOf` returns the id of the timeline or post that an
 * entry belongs to. Later values of both functions are ignored.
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
    hasFailed: false,
    /** Set after a failure, so that a list that just stays at its end doesn't request the page again and again. */
    isHeld: false,
    /**
     * Ids of all loaded entries. Only these can be a cursor: entries that the user has added since have another place
     * in the service's list.
     */
    known: new Set<string>(),
  }).current;

  const ask = useCallback(
    async (list: One[]) => {
      const { turn, known } = paging;
      const isCurrent = () => turn === paging.turn;
      paging.isBusy = true;
      setLoading(true);
      const last = list.findLast(({ id }) => known.has(String(id)));
      const isLoaded = await given.load(last ? `${given.groupOf(last)},${last.id}` : '', (page) => {
        if (!isCurrent()) return;
        // A page with nothing new would be loaded again and again.
        paging.isComplete = page.length < PAGE_LENGTH || page.every(({ id }) => known.has(String(id)));
        for (const { id } of page) known.add(String(id));
        // Entries may have been added meanwhile, perhaps some of this page.
        const join = (now: One[]) => [
          ...now,
          ...page.filter(({ id }) => !now.some((one) => sameId(one.id, id))),
        ];
        // The next page may be asked for before this one is drawn.
        held.current = join(held.current);
        setEntries(join);
      });
      if (!isCurrent()) return;
      paging.isBusy = false;
      paging.hasFailed = !isLoaded;
      paging.isHeld = !isLoaded;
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

  /** Starts again with the first page. Answers to earlier requests are ignored. */
  const reload = useCallback(() => {
    paging.turn++;
    paging.isComplete = false;
    paging.known.clear();
    held.current = [];
    setEntries([]);
    return ask([]);
  }, [ask, paging]);

  useEffect(() => {
    void ask([]);
    return () => {
      paging.turn++;
    };
  }, [ask, paging]);

  const { watch } = useNearEnd(
    useCallback(() => {
      if (!paging.isHeld) loadMore();
    }, [loadMore, paging]),
    useCallback(() => {
      paging.isHeld = false;
    }, [paging]),
  );

  const hasFailed = paging.hasFailed && !isLoading;
  return {
    entries,
    setEntries,
    isLoading,
    /** Everything is loaded, and there are no entries. */
    isEmpty: paging.isComplete && !entries.length,
    /** Nothing could be loaded. */
    hasFailed: hasFailed && !entries.length,
    /** The next page couldn't be loaded. */
    isCutOff: hasFailed && entries.length > 0,
    loadMore,
    reload,
    /** Returns the event handlers for the list, see `useNearEnd`. */
    watch,
  };
}
