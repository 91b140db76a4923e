/*
 * Runs the popup, the picking hook and the cropper together, while the platform calls and the
 * alert are mocked. `open` draws the popup and opens it through its ref, `press` taps a button by
 * its text, and the tests then look at what reached `onImageSelect` and whether the popup still
 * stands. The mocked picture measures 4000 x 3000, and the expected sizes follow from that.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { choosePicture, NoPictureError } from '../../platform/choosePicture';
import { drawPicture } from '../../platform/drawPicture';
import { openAppSettings } from '../../platform/systemSettings';
import { provide } from '../../runtime/services';
import { openScreen } from '../screen/testing';
import { ImagePermissionModal, type ImagePermissionModalHandle } from './ImagePermissionModal';
import type { PictureOptions } from './pictureOptions';

// Keeps the rest of the real module, because `NoPictureError` must be the very class that the hook
// checks with `instanceof`.
jest.mock('../../platform/choosePicture', () => ({
  ...jest.requireActual('../../platform/choosePicture'),
  choosePicture: jest.fn(async () => 'file:///1.jpg'),
}));
// `drawPicture` echoes the size it was asked for, so the result shows what the hook worked out.
jest.mock('../../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 4000, height: 3000 }),
  drawPicture: jest.fn(async (path, _area, size) => ({ path, data: 'JPEG', ...size })),
}));
jest.mock('../../platform/systemSettings', () => ({ openAppSettings: jest.fn(async () => undefined) }));

const onImageSelect = jest.fn();
const alert = jest.fn();

function open(options?: PictureOptions) {
  const chooser = createRef<ImagePermissionModalHandle>();
  provide({ alert });
  openScreen(() => <ImagePermissionModal ref={chooser} onImageSelect={onImageSelect} />);
  act(() => {
    chooser.current?.togglePopup();
    if (options) chooser.current?.setOptions(options);
  });
}
/**
 * The async `act` lets the promises that the press starts settle before the test goes on.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const isOpen = () => screen.queryByText('معرض الصور') !== null;

// Clears the recorded calls but keeps the implementations passed to `jest.fn` above.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('hands over a picture that is small enough to send, and closes', async () => {
  // 400 / 4000 = 0.1 is smaller than 400 / 3000, so both sides shrink by 0.1, to 400 x 300.
  open({ largest: { width: 400, height: 400 } });
  await press('معرض الصور');
  expect(onImageSelect).toHaveBeenCalledWith({
    path: 'file:///1.jpg',
    data: 'JPEG',
    width: 400,
    height: 300,
  });
  expect(isOpen()).toBe(false);
});

it('first lets the user cut out the part that the options ask for', async () => {
  open({ crop: { width: 300.4, height: 400 } });
  await press('الكاميرا');
  expect(choosePicture).toHaveBeenCalledWith('camera');
  expect(onImageSelect).not.toHaveBeenCalled();
  await press('تمام');
  // A 300:400 part at the full height of 3000 is 2250 wide, and half of the remaining 1750 gives x
  // = 875. The width 300.4 is rounded to 300.
  const [, area, size] = jest.mocked(drawPicture).mock.calls[0];
  expect([area, size]).toEqual([
    { x: 875, y: 0, width: 2250, height: 3000 },
    { width: 300, height: 400 },
  ]);
  expect(onImageSelect).toHaveBeenCalledTimes(1);
});

it.each<[string, () => Promise<string | undefined>, settings: number, alerts: unknown[][]]>([
  ['changed his mind', async () => undefined, 0, []],
  ['allowed no access', () => Promise.reject(new NoPictureError('permission')), 1, []],
  [
    'has no camera',
    () => Promise.reject(new NoPictureError('simulator')),
    0,
    [['ATTENTION!', "Can't run camera on simulator"]],
  ],
  ['chose a broken file', () => Promise.reject(new Error('broken')), 0, []],
])('stays open for a user who %s', async (_, outcome, settings, alerts) => {
  // Replaces the outcome of the next call alone, so the following test gets the usual path again.
  jest.mocked(choosePicture).mockImplementationOnce(outcome);
  open();
  await press('معرض الصور');
  expect(isOpen()).toBe(true);
  expect(onImageSelect).not.toHaveBeenCalled();
  expect(openAppSettings).toHaveBeenCalledTimes(settings);
  expect(alert.mock.calls).toEqual(alerts);
});
