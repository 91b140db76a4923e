import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { captureView } from './capture';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => 'picture') }));

const viewOf = (width: number, height: number) => ({
  current: { getBoundingClientRect: () => ({ width, height }) } as unknown as View,
});

test.each([
  ['a long phone', 390, 844, 498],
  ['a short one', 360, 640, 409],
  ['a celebration that scrolls', 390, 1170, 690],
])('a picture has the shape of %s', async (_, width, height, expected) => {
  await captureView(viewOf(width, height), 230);
  expect(jest.mocked(captureRef).mock.lastCall?.[1]).toMatchObject({ width: 230, height: expected });
});

test('there is no picture of a view that has gone', async () => {
  await expect(captureView({ current: null }, 230)).rejects.toThrow();
});
