import { useCallback, useEffect, useRef, useState } from 'react';
import { sameId } from '../../../runtime/sameId';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { useNearEnd } from './useNearEnd';

export const PAGE_LENGTH = 10;

interface Entry {
  id?: string | number;
}

/** Asks for the page after `cursor`, hands it to `done`, and tells whether there was one. */
export type LoadPage<One> = (cursor: string, done: (page: One[]) => void) => Promise<boolean>;

/**
 * A list that comes page by page, the next one whenever its end is near. `groupOf` names the timeline or the post that
 * an entry belongs to. Only what `load` was at first counts.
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
    /** A page that failed isn't asked for again by itself while the list just stands at its end. */
    isHeld: false,
    /** All that came in pages. What the user has written since stands where the service doesn't have it. */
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
        // Nothing but what came before would come for ever.
        paging.isComplete = page.length < PAGE_LENGTH || page.every(({ id }) => known.has(String(id)));
        for (const { id } of page) known.add(String(id));
        // The page joins what is there by now, which may hold some of it.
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

  /** Begins anew; pages that are still on their way are dropped. */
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
    /** There is nothing, as opposed to nothing yet. */
    isEmpty: paging.isComplete && !entries.length,
    /** Nothing came, because nothing could. */
    hasFailed: hasFailed && !entries.length,
    /** The page after these couldn't be had. */
    isCutOff: hasFailed && entries.length > 0,
    loadMore,
    reload,
    /** The list's own properties, beside what else its screen wants to hear. */
    watch,
  };
}
