import { PROFILE_MEASURES } from '../../api/metricIds';
import { keyValueStore } from '../../platform/keyValueStore';
import type { UserId, WaitingKind, WaitingName } from '../../store/keptForUser';
import { userKey } from '../../store/localStorage';
import { root } from '../../store/root';

/** How one kind of waiting item is sent. Null where there is nothing to do. */
export interface Waiting<Item> {
  /** In the order of sending. */
  read(user: UserId): Promise<Item[]>;
  /**
   * Whether the item has arrived and only the answer was lost. Null if sending twice does no harm or `send` checks it.
   */
  hasArrived: ((item: Item) => Promise<boolean>) | null;
  /** Sends the item with its original time. Rejects or resolves false unless the service certainly has it. */
  send(item: Item): Promise<unknown>;
  /**
   * Called when the service has the item, or (`isRefused`) will never take it. Null if `send` removes what has arrived.
   */
  forget: ((item: Item, user: UserId, isRefused: boolean) => Promise<unknown>) | null;
  /** Called after a failure: moves the item to the end, so that it doesn't hold up the others for ever. */
  putOff: ((item: Item, user: UserId) => Promise<unknown>) | null;
  /** Called when a guest becomes a member: hands over the guest's items. Null if guests have none. */
  bringAlong: ((guest: UserId, member: UserId) => Promise<unknown>) | null;
}

/** For kinds that find out by themselves what has arrived, and remove it. */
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
  /** The storage names, by default that of the kind. If nothing is stored under them, the code isn't loaded. */
  names?: WaitingName[];
  // biome-ignore lint/suspicious/noExplicitAny: Each kind has items of its own, which only itself reads.
  load(): Promise<Waiting<any>>;
  /** Belongs to the phone, not to the signed-in user: it is sent even if nobody is signed in, and `user` is "". */
  isOfPhone?: boolean;
}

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

export async function isAnyKept(kind: WaitingKind, user: UserId): Promise<boolean> {
  const { names = [kind] } = KINDS[kind];
  return (await Promise.all(names.map((name) => keyValueStore.get(userKey(name, user))))).some(Boolean);
}
