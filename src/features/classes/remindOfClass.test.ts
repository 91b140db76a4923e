import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { fakeTime, settle } from '../../store/actions/testing';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { remindOfClass } from './remindOfClass';

afterEach(() => {
  replaceFetch();
  jest.useRealTimers();
});

test('on a slow line, a reminder of one class leaves those of the others', async () => {
  fakeTime();
  const service = createService();
  replaceFetch(service.fetch);
  service.fault({ path: '/api/user/info', delay: 5000 });
  resetStore({ appState: { ac: service.tokenOf('member'), user: { id: 200, info: {} } } });
  for (const id of ['7', '8', '9']) {
    remindOfClass({ id, name: id, date: '2027-01-05' }, '2027-01-05T18:00');
    await settle();
  }
  for (let second = 0; second < 20; second++) {
    await jest.advanceTimersByTimeAsync(1000);
    await settle();
  }
  expect(State.getNotificationSystem()?.upcoming_classes?.map(({ id }) => id)).toEqual(['7', '8', '9']);
});
