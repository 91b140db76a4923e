import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { View } from 'react-native';
import { ScrollPortContext } from '../../ui/scrolling/scrollPort';
import { useTarget } from './useTarget';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const look = () => act(() => jest.advanceTimersByTime(100));

test('a target counts once it has come to rest in the opening of its page, and no longer when it leaves it', () => {
  const place = { x: 300, y: 40, width: 40, height: 40 };
  const view = { current: { getBoundingClientRect: () => place } as unknown as View };
  // Under a header of 60.
  const port = { current: { getBoundingClientRect: () => ({ x: 0, y: 60, width: 360, height: 500 }) } };
  const { result, rerender } = renderHook(
    ({ isAskedFor }: { isAskedFor: boolean }) => useTarget(view, isAskedFor),
    {
      initialProps: { isAskedFor: true },
      wrapper: ({ children }: { children: ReactNode }) => (
        <ScrollPortContext value={port}>{children}</ScrollPortContext>
      ),
    },
  );
  const seenAt = (...steps: number[]) =>
    steps.map((y) => {
      place.y = y;
      look();
      return result.current.isInSight && result.current.box?.y;
    });
  // Its upper edge is under the header; then it scrolls past, rests, moves a little, and leaves at the lower edge.
  expect(seenAt(50, 50, 300, 200, 200, 210, 210)).toEqual([false, false, false, false, 200, 200, 210]);
  expect(seenAt(530)).toEqual([false]);
  // Of a tall target, a part is enough.
  place.height = 900;
  expect(seenAt(490, 490, 510)).toEqual([false, 490, false]);
  seenAt(200, 200);
  rerender({ isAskedFor: false });
  expect(result.current.isInSight).toBe(false);
});
