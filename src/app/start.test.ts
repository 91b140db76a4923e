import { ask, beElsewhere, killApp, newPhone, phone, service, setLine, startApp, wait } from './testing';

/** GET requests that this run has sent more than once, except the regular check of the connection. */
function askedAgain(): string[] {
  const asked = service.log
    .filter(({ method, path }) => method === 'GET' && path !== '/analytics/health')
    .map(({ path, query: { now, ...query } }) => `${path} ${JSON.stringify(query)}`);
  return asked.filter((one, index) => asked.indexOf(one) < index);
}

const startAnew = async () => {
  killApp();
  service.log.length = 0;
  await startApp();
  await wait(20);
};

test('a start asks for everything once, however slow the line is', async () => {
  newPhone(new Date('2026-03-02T09:00'));
  for (const delay of [0, 6000]) {
    const end = service.fault({ path: '*', delay });
    await startAnew();
    expect(askedAgain()).toEqual([]);
    expect(service.log.filter(({ path }) => path === '/api/startupdata')).toHaveLength(1);
    end();
  }
});

test('the home asks for what the splash has asked for in vain', async () => {
  newPhone(new Date('2026-03-02T09:00'));
  for (const path of ['/api/startupdata', '/api/elementv2/nutScript'])
    service.fault({ path, status: 500, delay: 6000, times: 1 });
  await startAnew();
  expect(askedAgain()).toHaveLength(2);
  const { State } = require('../store');
  expect(State.getAppState()).toMatchObject({ startupdata: { stepssync: 20 }, startupDataCallStatus: true });
  expect(State.getNutrQuestions().length).toBeGreaterThan(0);
});

test('a start brings the remote switches; start and return bring news from the service', async () => {
  newPhone(new Date('2026-03-02T09:00'));
  const conv_config = { signup: { flow: 'after' } };
  await ask('PATCH /control/remote-config', { conv_config });
  const tell = (title: string) => ask('POST /control/flashes', { notification: [{ id: title, title }] });
  await tell('Hello');
  await startAnew();
  const { State } = require('../store');
  const told = () => State.getAppState().notificationsList.map(({ title }: { title: string }) => title);
  expect([State.getRemoteConfig(), told()]).toEqual([{ conv_config }, ['Hello']]);
  await tell('Welcome back');
  await beElsewhere(10);
  expect(told()).toEqual(['Welcome back', 'Hello']);
});

test('a start without a connection shows its user the own hints, whoever used the phone last', async () => {
  newPhone(new Date('2026-03-02T09:00'));
  phone.stored.set('GLOBAL_STORAGE', JSON.stringify({ isDemoWorkoutHidden: true, '@user': 201 }));
  phone.stored.set('isDemoDayFinished@200', 'true');
  await setLine(false);
  await startAnew();
  const { globalState } = require('../store').store.getState();
  expect(globalState).toMatchObject({ isDemoWorkoutHidden: false, isDemoDayFinished: true });
});
