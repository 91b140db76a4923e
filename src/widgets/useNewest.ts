import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * What `load` gives for `key`: at first, whenever the key changes, and at each `reload`. Of requests that overtake
 * one another the newest counts. `answer` is undefined until there is one, and null when none could be had; one that
 * is there survives a failed reload.
 */
export function useNewest<Answer>(key: string, load: () => Promise<Answer | undefined>) {
  const [known, setKnown] = useState<Record<string, Answer | null>>({});
  const newest = useRef(0);
  const latest = useRef(load);
  latest.current = load;

  const reload = useCallback(async () => {
    newest.current++;
    const turn = newest.current;
    const answer = await latest.current().catch(() => undefined);
    if (turn === newest.current) setKnown((old) => ({ ...old, [key]: answer ?? old[key] ?? null }));
  }, [key]);

  useEffect(() => {
    void reload();
    return () => {
      newest.current++;
    };
  }, [reload]);

  return { answer: known[key], reload };
}
