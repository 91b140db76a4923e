import { API } from '../../api/API';
import type { NotificationSystem, User } from '../../api/records';
import { quietServices, services } from '../../runtime/services';
import { State } from '../state';
import { resetStore } from '../testing';
import { saveReminders, updateUserInfo } from './index';
import { type Call, fakeTime, serve, settle } from './testing';

const SAVE = 'PATCH /user/info';
const refused = { status: 400, body: { error: 'x', error_description: 'No' } };
const once = { enabled: true, times_per_day: 1 };
const twice = { enabled: true, times_per_day: 2 };
const upcoming_classes: NotificationSystem['upcoming_classes'] = [];

/** The reminders that the phone was last told to schedule; "as before" if none. */
let onPhone: unknown;

beforeEach(() => {
  onPhone = 'as before';
  Object.assign(services, quietServices());
  services.CloudMessagingManager.reBuildNotificationSystem = (settings) => {
    onPhone = settings;
  };
  fakeTime();
});
afterEach(() => jest.useRealTimers());

const given = (notification_system: NotificationSystem) =>
  resetStore({ appState: { ac: 'T', user: { id: 1, info: { notification_system } } } });

/**
 * A service whose profile has the settings `held`. `spoil` tells for each save whether it or its answer fails. The load
 * of the profile with the number `silent` gets no answer.
 */
function serviceWith(
  held: NotificationSystem,
  spoil: (save: number) => 'refused' | 'lost' | undefined,
  silent?: number,
) {
  const user = { id: 1, info: { notification_system: held } };
  let saves = 0;
  let loads = 0;
  const calls = serve({
    'GET /user/me': () => (++loads === silent ? 'no answer' : { body: structuredClone(user) }),
    [SAVE]: (body) => {
      const { info } = body as { info: object };
      if (!('notification_system' in info)) return { body: structuredClone(user) };
      const trouble = spoil(++saves);
      if (trouble === 'refused') return refused;
      Object.assign(user.info, info);
      return trouble ? 'no answer' : { body: structuredClone(user) };
    },
  });
  return { user, sent: () => calls.filter(savesReminders).map(({ body }) => body) };
}
const savesReminders = ({ name, body }: Call) =>
  name === SAVE && 'notification_system' in (body as { info: object }).info;

it('keeps what others have set; a refused part counts as it was, and the next save leaves it at home', async () => {
  const store = given({ water: once, upcoming_classes });
  const service = serviceWith({ water: once, upcoming_classes }, (save) =>
    save === 1 ? 'refused' : undefined,
  );
  const meals = [{ id: 34, enabled: true, schedule: '08:00:00' }];
  const results = [
    store.dispatch(saveReminders({ water: twice })),
    // Sent before the first save has its answer.
    store.dispatch(saveReminders({ meals })),
  ];
  expect(await Promise.all(results)).toEqual([false, true]);
  await settle();
  const record = { water: once, upcoming_classes, meals };
  expect(service.sent()[1]).toEqual({ info: { notification_system: record } });
  expect([State.getNotificationSystem(), onPhone]).toEqual([record, record]);
});

it.each([
  ['at once', undefined, true],
  // The first question is asked before the save.
  ['after a second question', 2, false],
])('a save whose answer was lost counts when the service tells of it: %s', async (_, silent, outcome) => {
  const store = given({ water: once });
  const service = serviceWith({ water: once }, () => 'lost', silent);
  expect(await store.dispatch(saveReminders({ water: twice }))).toBe(outcome);
  await settle();
  const record = { water: twice };
  expect([service.user.info.notification_system, State.getNotificationSystem(), onPhone]).toEqual([
    record,
    record,
    record,
  ]);
});

it('the late answer to something else brings no old reminders back', async () => {
  const store = given({ water: once });
  let answer: (user: User) => void = () => undefined;
  const late = new Promise<User>((resolve) => {
    answer = resolve;
  });
  const send = jest.spyOn(API, 'UserUpdateInfo').mockReturnValueOnce(late);
  const other = store.dispatch(updateUserInfo({ name: 'Mona' }));
  serviceWith({ water: once }, () => undefined);
  await store.dispatch(saveReminders({ water: twice }));
  answer({ id: 1, info: { name: 'Mona', notification_system: { water: once } } });
  await other;
  expect([State.getNotificationSystem(), onPhone]).toEqual([{ water: twice }, { water: twice }]);
  send.mockRestore();
});
