import { PROFILE_MEASURES } from '../../api/metricIds';
import type { UserId, WaitingKind, WaitingName } from '../../store/keptForUser';
import { root } from '../../store/root';

/** What the service may not have yet, of one kind. Each answer is given: null where there is nothing to be done. */
export interface Waiting<Item> {
  /** In the order in which it goes. */
  read(user: UserId): Promise<Item[]>;
  /** Whether only the answer was lost. Null where a second request changes nothing, or `send` finds out itself. */
  hasArrived: ((item: Item) => Promise<boolean>) | null;
  /** With the time at which it happened. Rejects, or resolves false, unless the service surely has it. */
  send(item: Item): Promise<unknown>;
  /** The service has it now, or, `isRefused`, won't ever take it. Null where `send` forgets what has arrived. */
  forget: ((item: Item, user: UserId, isRefused: boolean) => Promise<unknown>) | null;
  /** It has failed again: the others go first the next time, or one that never gets through would hold them up. */
  putOff: ((item: Item, user: UserId) => Promise<unknown>) | null;
  /** A guest has become a member, whose own it is now. Null where no guest has any. */
  bringAlong: ((guest: UserId, member: UserId) => Promise<unknown>) | null;
}

/** What sorts out by itself what of it has arrived, and forgets that. */
const allAtOnce = (
  send: () => Promise<unknown>,
  bringAlong: Waiting<undefined>['bringAlong'],
): Waiting<undefined> => ({
  read: async () => [undefined],
  hasArrived: null,
  send,
  forget: null,
  putOff: null,
  bringAlong,
});

export interface Kind {
  /** The phone keeps it for each user under the name of its kind, or under these. Without any no code is loaded. */
  names?: WaitingName[];
  // biome-ignore lint/suspicious/noExplicitAny: Each kind has items of its own, which only itself reads.
  load(): Promise<Waiting<any>>;
  /** Not of the present user, but of the phone: it goes whoever is signed in, or nobody. `user` is "" then. */
  isOfPhone?: boolean;
}

/** The one list of what waits, with the object of each that tells how it goes. */
export const KINDS: Record<WaitingKind, Kind> = {
  waitingReports: {
    load: async () => (await import('../metrics/reports')).waitingReports,
  },
  savedMeasures: {
    names: PROFILE_MEASURES.flatMap((id) => [
      `waiting.${id}.saved` as const,
      `waiting.${id}.reported` as const,
    ]),
    load: async () => (await import('../body/savedMeasure')).savedMeasures,
  },
  waitingEfforts: {
    load: async () => (await import('../points/report')).waitingPoints,
  },
  unsentSets: {
    load: async () => (await import('../loggedSets')).waitingSets,
  },
  doneDays: {
    load: async () => {
      const { bringDaysAlong } = await import('../../store/doneDays');
      return allAtOnce((await import('../lateDays')).settleDoneDays, bringDaysAlong);
    },
  },
  unsureProfile: {
    load: async () => {
      const { refreshProfile } = await import('../../store/actions/refreshProfile');
      return allAtOnce(() => root.dispatch(refreshProfile()), null);
    },
  },
  mealRatings: {
    load: async () => (await import('../mealRatings')).waitingRatings,
  },
  bankOutcome: {
    load: async () => (await import('../bankOutcome')).waitingOutcome,
  },
  departures: {
    isOfPhone: true,
    load: async () => (await import('../messaging/departures')).waitingDepartures,
  },
};
