import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Accordion } from './Accordion';
import { InputRange } from './InputRange';
import { Slider } from './Slider';
import { ToggleContent } from './ToggleContent';

const { measureInWindow } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a section opens itself after a moment, then follows presses', () => {
  const onToggle = jest.fn();
  render(<Accordion title=" Title " content="body" opened onToggle={onToggle} />);
  expect(screen.queryByText('body')).toBeNull();
  fireEvent.press(screen.getByText('Title'));
  fireEvent.press(screen.getByText('Title'));
  wait(50);
  expect(screen.getByText('body')).toBeTruthy();
  fireEvent.press(screen.getByText('Title'));
  expect(screen.queryByText('body')).toBeNull();
  expect(onToggle.mock.calls).toEqual([[false], [true], [true]]);
});

test('a disabled section hands its presses on', () => {
  const disableAction = jest.fn();
  render(<Accordion title="Title" content="body" disable disableAction={disableAction} />);
  fireEvent.press(screen.getByText('Title'));
  expect(disableAction).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('body')).toBeNull();
});

test('the server may leave out any text', () => {
  render(<Accordion title={null} content={null} links={null} opened />);
  wait(50);
  expect(screen.getByRole('button')).toBeExpanded();
});

test('links lead to pages, mail and calls only', () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app for it'));
  const urls = [
    ' https://a.test/x ',
    'mailto:a@b.test',
    'tel:+201',
    'javascript:alert(1)',
    'file:///etc',
    'intent:x',
  ];
  render(<Accordion title="Title" opened links={urls.map((url, i) => ({ text: `link ${i}`, url }))} />);
  wait(50);
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(open.mock.calls).toEqual([['https://a.test/x'], ['mailto:a@b.test'], ['tel:+201']]);
});

test('buttons change a number by 1 beyond its bounds, the slider by its step inside them', () => {
  const onChangeValue = jest.fn();
  render(<InputRange label="Weight" value="80" min={70} max={81} step={5} onChangeValue={onChangeValue} />);
  const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
  press('+1');
  press('+1');
  expect(screen.getByText('82')).toBeTruthy();
  for (let i = 0; i < 3; i++) press('-1');
  const slider = screen.getByRole('adjustable');
  const slide = (actionName: string) =>
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });
  slide('decrement');
  slide('decrement');
  slide('decrement');
  slide('increment');
  expect(onChangeValue.mock.calls.flat()).toEqual([81, 82, 81, 80, 79, 74, 70, 70, 75]);
});

test('a touch beside the handle brings it there and counts once, however short it was', () => {
  const onChangeValue = jest.fn();
  render(<InputRange label="Weight" value={30} min={30} max={130} onChangeValue={onChangeValue} />);
  const places: ((left: number) => void)[] = [];
  measureInWindow.mockImplementationOnce((tell: (left: number) => void) => places.push(tell));
  const track = screen.UNSAFE_getByType(Slider).children[0] as ReturnType<typeof screen.getByRole>;
  const touch = { pageX: track.props.style[1].width / 2, pageY: 0 };
  const finger = { touchActive: true, currentTimeStamp: 1, currentPageX: touch.pageX, currentPageY: 0 };
  const event = {
    nativeEvent: touch,
    touchHistory: { numberActiveTouches: 1, indexOfSingleActiveTouch: 0, touchBank: [finger] },
  };
  act(() => {
    track.props.onResponderGrant(event);
    track.props.onResponderRelease(event);
    for (const tell of places) tell(0);
  });
  expect(onChangeValue.mock.calls).toEqual([[80]]);
});

test('a long text shows its beginning until it is asked for', () => {
  render(<ToggleContent content=" a long text " limit={6} />);
  expect(screen.getByText('a long...')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByText('a long text')).toBeTruthy();
  render(<ToggleContent content="  " />);
  expect(screen.toJSON()).toBeNull();
  render(<ToggleContent content={null} />);
  expect(screen.toJSON()).toBeNull();
});
