import { date } from '../../../platform/dates';
import { isOwn } from '../timeline/administrator';

interface Entry {
  id?: string | number;
  user?: { id?: unknown };
  createdAt?: string;
}

/** A post or comment that was sent. If its answer is lost, the service may have stored it all the same. */
export interface Attempt<One> {
  began: ReturnType<typeof date>;
  isLike: (entry: One) => boolean;
  /** Ids of entries that don't come from this attempt. */
  others: Set<string>;
}

/** In minutes. Phones that miss a change to summer time are an hour off. */
const MOST_CLOCK_DIFFERENCE = 90;

/**
 * Finds what the service has stored for an attempt. `listed` are the entries that it has listed so far, by id. The
 * newest ones have to be among them before an attempt begins, or an old entry could pass for what it has sent.
 */
export function createAttempts<One extends Entry>(listed: Map<One['id'], One>) {
  const open = new Set<Attempt<One>>();
  return {
    begin(isLike: Attempt<One>['isLike']): Attempt<One> {
      const attempt = { began: date(), isLike, others: new Set([...listed.keys()].map(String)) };
      open.add(attempt);
      return attempt;
    },
    list(page: One[]): void {
      for (const one of page) if (!listed.has(one.id)) listed.set(one.id, one);
    },
    /** Takes note that the user has deleted an entry: if the same words are sent again, they are new. */
    drop({ id }: One): void {
      listed.delete(id);
    },
    /** The entry that was stored for an attempt, if the service has listed it since. */
    find({ began, isLike, others }: Attempt<One>): One | undefined {
      const earliest = began.subtract(MOST_CLOCK_DIFFERENCE, 'minute');
      return [...listed.values()].find(
        (one) =>
          !others.has(String(one.id)) && isOwn(one.user) && earliest.isBefore(one.createdAt) && isLike(one),
      );
    },
    /** Ends an attempt once it is known what was stored for it. */
    end(attempt: Attempt<One>, stored: One): void {
      open.delete(attempt);
      listed.set(stored.id, stored);
      for (const { others } of open) others.add(String(stored.id));
    },
  };
}
