/*
 * Follows `addToActiveChallenges` through a lost answer, refusals and a change of user, counting
 * the requests that reach the service. The steps build on each other, because the module remembers
 * between calls which photos were posted and whether the last one is unsure.
 */
import { createService } from '../../../service';
import { spoil } from '../../api/faults';
import { resetStore } from '../../store/testing';
import { addToActiveChallenges } from './challengePhoto';

const service = createService();

test('a workout photo whose answer was lost is not posted twice; the next one is another', async () => {
  // The beginning of a JPEG in Base64.
  const photo = { image: '/9j/4AAQSkZJRgABAQEASABIAAD/2w==' };
  const path = '/social/api/v1/social/post/addToActiveChallenges';
  const day = 24 * 60 * 60 * 1000;
  const [from, to] = [-day, day].map((away) => new Date(Date.now() + away).toISOString());
  // Without `timeline_id`, the lost photo could not be looked for and would be posted again.
  const running = { id: 'c-1', timeline_id: 't-1', info: { details: { period: { from, to } } } };
  resetStore({
    appState: { ac: service.tokenOf('member'), user: { id: 200 } },
    challengesState: { subscriptionsChallenges: [running] },
  });
  const attempts = spoil(service, path, 'carried out, answer lost');
  expect(await addToActiveChallenges(photo)).toBe(false);
  const done = jest.fn();
  // Finds one photo where none is known to be posted, 1 > 0, so it reports success without a
  // second request.
  expect(await addToActiveChallenges(photo, done)).toBe(true);
  expect([attempts.count, done.mock.calls.length]).toEqual([1, 1]);
  expect(await addToActiveChallenges(photo)).toBe(true);
  expect(attempts.count).toBe(2);
  // The two posted photos aren't taken for the one that failed.
  service.fault({ path, status: 500, times: 1 });
  expect(await addToActiveChallenges(photo)).toBe(false);
  expect(await addToActiveChallenges(photo)).toBe(true);
  // The retry found two photos, both known, and 2 > 2 is false, so it posted: request 3 was
  // refused, request 4 went through.
  expect(attempts.count).toBe(4);
  // Somebody else signs in while a lost photo is looked for.
  service.fault({ path, status: 500, times: 1 });
  expect(await addToActiveChallenges(photo)).toBe(false);
  // Not awaited yet: the call has already remembered the user when the store changes below.
  const again = addToActiveChallenges(photo);
  resetStore({ appState: { ac: service.tokenOf('free') } });
  expect(await again).toBe(false);
  expect(attempts.count).toBe(5);
});
