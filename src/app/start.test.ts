import { killApp, newPhone, service, startApp, wait } from './testing';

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
