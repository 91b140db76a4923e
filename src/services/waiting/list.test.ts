/*
 * Checks in which order ratings reach the service when it answers with errors or the line drops.
 * Each test sets a fault, rates recipes, moves the faked clock and calls sendWaiting; rated then
 * reads the order of the attempts from the service's log, failed ones included.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { resetStore } from '../../store/testing';
import { sendRating } from '../mealRatings';
import { sendWaiting } from '.';

const service = createService();
const RATING = '/api/feedback';
const DAY = 24 * 60 * 60 * 1000;

/** The rated recipes, in the order in which their ratings have reached the service. */
const rated = () =>
  service.log
    .filter(({ path }) => path === RATING)
    .map(({ body }) => Number((body as { element_id: string }).element_id));
const rate = (recipe_id: number) => sendRating('happy', { recipe_id, gamification: {} });

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T12:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await AsyncStorage.clear();
  service.reset();
  replaceFetch(service.fetch);
  resetStore({ appState: { ac: service.tokenOf('member'), user: { id: 51 } } });
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

// Both 404 answers meet recipe 1. Recipe 2 then gets through before 1 is tried a third time, hence
// 1, 1, 2, 1.
test('what the service answers with an error holds up nothing behind it', async () => {
  service.fault({ path: RATING, status: 404, times: 2 });
  await rate(1);
  jest.setSystemTime(Date.now() + 1);
  await rate(2);
  await sendWaiting();
  await sendWaiting();
  expect(rated()).toEqual([1, 1, 2, 1]);
});

test('the service may say no for thirty days, a dead line for as long as it likes', async () => {
  service.fault({ path: RATING, drop: true, times: 2 });
  await rate(1);
  jest.setSystemTime(Date.now() + 40 * DAY);
  await sendWaiting();
  // The rating is 40 days old by now, so this 404 ends it: the last sendWaiting adds no fourth
  // entry.
  service.fault({ path: RATING, status: 404, times: 1 });
  await sendWaiting();
  await sendWaiting();
  expect(rated()).toEqual([1, 1, 1]);
});
