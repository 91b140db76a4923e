import type { SampleName, StandIn } from './types';

/** Sends requests as a sample user, such as "GET /api/sub/profile", and reads the answers. */
export const asUser =
  (service: StandIn, sample: SampleName, headers: Record<string, string> = { lang: 'en' }) =>
  async (call: string, body?: object) => {
    const [method, path] = call.split(' ');
    const answer = await service.fetch(`http://localhost:4000${path}`, {
      method,
      headers: {
        ...headers,
        Authorization: `Bearer ${service.tokenOf(sample)}`,
        'Content-Type': 'application/json',
      },
      ...(body && { body: JSON.stringify(body) }),
    });
    if (!answer.ok) throw new Error(`${call}: ${answer.status}`);
    return answer.json();
  };

/** Sets the clock. What the service needs for its answers stays real. */
export const setTime = (now: Date | string): void =>
  void jest.useFakeTimers({ now: new Date(now), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
