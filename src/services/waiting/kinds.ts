import { PROFILE_MEASURES } from '../../api/metricIds';
import type { UserId } from '../../store/keptForUser';
import { root } from '../../store/root';

/** What the service may not have yet, of one kind. */
export interface Waiting<Item> {
  /** In the order in which it goes. */
  read(user: UserId): Promise<Item[]>;
  /** Whether only the answer was lost. Left out where a second request changes nothing, or `send` finds out itself. */
  hasArrived?(item: Item): Promise<boolean>;
  /** With the time at which it happened. Rejects, or resolves false, unless the service surely has it. */
  send(item: Item): Promise<unknown>;
  /** The service has it now, or, `isRefused`, won't ever take it. */
  forget?(item: Item, user: UserId, isRefused: boolean): Promise<unknown>;
  /** It has failed again: the others go first the next time, or one that never gets through would hold them up. */
  putOff?(item: Item, user: UserId): Promise<unknown>;
  /** A guest has become a member, whose own it is now. */
  bringAlong?(guest: UserId, member: UserId): Promise<unknown>;
}

/** What sorts out by itself what of it has arrived, and forgets that. */
const allAtOnce = (
  send: () => Promise<unknown>,
  bringAlong?: Waiting<undefined>['bringAlong'],
): Waiting<undefined> => ({
  read: async () => [undefined],
  send,
  bringAlong,
});

export interface Kind {
  /** Under these the phone keeps it for each user, as `keptForUser` does: without any of them no code is loaded. */
  names: string[];
  // biome-ignore lint/suspicious/noExplicitAny: Each kind has items of its own, which only itself reads.
  load(): Promise<Waiting<any>>;
  /** Not of the present user, but of the phone: it goes whoever is signed in, or nobody. `user` is "" then. */
  isOfPhone?: boolean;
}

/** The one list of what waits. A new kind needs a line here, and an object that tells how it goes. */
export const KINDS: Kind[] = [
  {
    names: ['waitingReports'],
    load: async () => (await import('../metrics/reports')).waitingReports,
  },
  {
    names: PROFILE_MEASURES.flatMap((id) => [`waiting.${id}.saved`, `waiting.${id}.reported`]),
    load: async () => (await import('../body/savedMeasure')).savedMeasures,
  },
  {
    names: ['waitingEfforts'],
    load: async () => (await import('../points/report')).waitingPoints,
  },
  {
    names: ['unsentSets'],
    load: async () => {
      const { restoreUnsentSets, sendUnsentSets } = await import('../../api/setLogSync');
      return allAtOnce(sendUnsentSets, restoreUnsentSets);
    },
  },
  {
    names: ['doneDays'],
    load: async () => {
      const { bringDaysAlong } = await import('../../store/doneDays');
      return allAtOnce((await import('../doneDay')).settleDoneDays, bringDaysAlong);
    },
  },
  {
    names: ['unsureProfile'],
    load: async () => {
      const { refreshProfile } = await import('../../store/actions/refreshProfile');
      return allAtOnce(() => root.dispatch(refreshProfile()));
    },
  },
  {
    names: ['mealRatings'],
    load: async () => (await import('../mealRatings')).waitingRatings,
  },
  {
    names: ['bankOutcome'],
    load: async () => (await import('../bankOutcome')).waitingOutcome,
  },
  {
    names: ['departures'],
    isOfPhone: true,
    load: async () => (await import('../messaging/departures')).waitingDepartures,
  },
];
