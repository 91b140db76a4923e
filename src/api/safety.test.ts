import { HttpClient, replaceFetch } from '../platform/http';
import { API } from './API';
import { describeFailure } from './describeFailure';
import { isServiceAddress } from './serviceAddress';
import { settings } from './settings';
import { givenAnswers } from './testing';

afterEach(() => replaceFetch());

test.each([
  ['http://localhost:4000/api/user/me', true],
  ['http://localhost:4000?a=1', true],
  ['https://localhost:4000/', false],
  ['https://app.localhost/faq', false],
  ['http://localhost:4001/', false],
  ['http://app.localhost:4000/', false],
  ['https://localhost.evil.test/', false],
  ['https://evillocalhost/', false],
  ['https://evil.test/?next=http://localhost:4000/', false],
  ['http://localhost:4000@evil.test/', false],
  ['http://localhost:4000\\@evil.test/', false],
  ['/faq', false],
  ['', false],
])('%s belongs to the service: %p', (address, belongs) => {
  expect(isServiceAddress(address)).toBe(belongs);
});

test('a described failure holds no token, body or query', async () => {
  givenAnswers(() => ({ status: 403, body: { email: 'SECRET' } }));
  const client = new HttpClient({ Authorization: 'Bearer SECRET' });
  const failure = await client
    .post('https://x.test/metric?access_token=SECRET', { json: { password: 'SECRET' } })
    .catch((reason) => reason);
  expect(describeFailure(failure)).toEqual({
    name: 'HttpFailure',
    message: 'Request failed with status 403',
    request: 'POST https://x.test/metric',
    status: 403,
  });
  const wrapped = new Error('Cannot open "https://x.test/a?access_token=SECRET" now');
  expect(JSON.stringify(describeFailure(wrapped))).not.toContain('SECRET');
  expect(describeFailure({ error_description: 'Wrong code', user: 'SECRET' })).toEqual({
    name: 'Refusal',
    message: 'Wrong code',
  });
});

describe('services of others', () => {
  const { credential } = settings.customerIO;
  afterEach(() => {
    settings.customerIO.credential = credential;
    settings.tikTok.accessToken = '';
  });

  test('get nothing without a key', async () => {
    const sent = givenAnswers(() => ({ status: 500 }));
    await expect(API.trackNotificationCustomerIO('d1', 'p1')).resolves.toBe(true);
    await expect(API.sendTikTokEvent('{}')).resolves.toBe(true);
    expect(sent).toEqual([]);
  });

  test('get their events with it', async () => {
    settings.customerIO.credential = 'BASE64';
    settings.tikTok.accessToken = 'TOKEN';
    const sent = givenAnswers(() => ({}));
    await API.trackNotificationCustomerIO('', 'p1');
    await API.trackNotificationCustomerIO('d1', 'p1');
    await API.sendTikTokEvent('{"event": "x"}');
    expect(sent).toHaveLength(2);
    expect(sent[0].headers.Authorization).toBe('Basic BASE64');
    const { timestamp, ...report } = JSON.parse(sent[0].body as string);
    expect(report).toEqual({ delivery_id: 'd1', event: 'opened', device_id: 'p1' });
    expect(Number.isInteger(timestamp)).toBe(true);
    expect(sent[1]).toMatchObject({ body: '{"event": "x"}', headers: { 'Access-Token': 'TOKEN' } });
  });
});
