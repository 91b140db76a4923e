import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * The answer of `load` for `key`. Loads at first, when the key changes, and at each `reload`; if requests overlap, the
 * newest one counts. `answer` is undefined during the first load, and null if that failed. A failed reload keeps the
 * earlier answer.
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
