/*
 * Walks through changing a number and entering a code with the real screens, navigation and store,
 * while the server's answers, the clock and the event log are controlled here. `open` builds a new
 * store and mounts the screens; the helpers then type and press like a user and let promises and
 * timers run through `wait`. The tests compare what is shown, which requests went out and which
 * events were recorded. Answers other than the defaults have to be set before the step that
 * requests them.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { provide, quietServices } from '../../runtime/services';
import { type Call, fakeTime, namesOf, serve, settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import { MobileNumberScreen } from './MobileNumberScreen';
import { MobileVerification } from './MobileVerification';
import { OtpScreen } from './OtpScreen';
import { openCodeScreen } from './openCodeScreen';

const events: unknown[] = [];
provide({
  FacebookManager: { ...quietServices().FacebookManager, event: (...event) => void events.push(event) },
});

const Stack = createNativeStackNavigator();
const MOBILE = '201001234567';
const SEND = 'POST /user/send_otp';
const UPDATE = 'PATCH /user/updateMobile';

let navigation: ReturnType<typeof createNavigationContainerRef<ParamListBase>>;
let store: ReturnType<typeof resetStore>;
let calls: Call[];

beforeEach(() => {
  fakeTime();
  // The provided `event` function pushes into this very array, so it is emptied in place.
  events.length = 0;
  // By default the server accepts both requests; a test that needs another answer calls `serve`
  // again.
  calls = serve({ [SEND]: { body: { status: true } }, [UPDATE]: { body: { status: true } } });
});
afterEach(() => jest.useRealTimers());

const wait = (ms = 0) =>
  act(async () => {
    // Promises go first, so that the timers they start exist before the clock moves. The second
    // `settle` lets through what those timers have set off.
    await settle();
    jest.advanceTimersByTime(ms);
    await settle();
  });

const Nothing = () => null;

/** Opens a screen over "Settings", or only "Settings" without a name. */
async function open(name = '', params?: object, Settings: () => React.ReactNode = Nothing) {
  // The stored number matters: it is the one that the number screen refuses as no change.
  store = resetStore({
    appState: {
      ac: 'T',
      startupdata: { ipcountry: 'EG' },
      user: { id: 3, info: { mobile: '201112223334' } },
    },
  });
  // "Settings" lies at the bottom of the stack, which gives the other screens something to go back
  // to.
  navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <NavigationContainer
            ref={navigation}
            initialState={{ routes: [{ name: 'Settings' }, ...(name ? [{ name, params }] : [])] }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Settings" component={Settings} />
              <Stack.Screen name="MobileNumberScreen" component={MobileNumberScreen} />
              <Stack.Screen name="OtpScreen" component={OtpScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
  await wait();
}

const shown = () => navigation.getCurrentRoute()?.name;
const typeNumber = (text: string) => fireEvent.changeText(screen.getByLabelText('ادخل رقم الهاتف'), text);
const field = () => screen.getByLabelText('الكود');
const typeCode = async (text: string) => {
  fireEvent.changeText(field(), text);
  await wait();
};
/**
 * `ms` is for what takes time after a press, such as the opening of the code screen, for which the
 * tests allow 350 ms in all.
 */
const press = async (text: string, ms = 0) => {
  fireEvent.press(screen.getByText(text));
  await wait(ms);
};
const CONFIRM = 'تأكيد الرقم';
const RESEND = 'إعادة إرسال الرمز';

it('from the settings: number, code, and straight back', async () => {
  const onSuccess = jest.fn();
  const setMobile = jest.fn();
  await open('MobileNumberScreen', { onSuccess, setMobile, from: 'setting' });
  // With the country code this is 201112223334, the user's present number, so it is refused before
  // any request.
  typeNumber('01112223334');
  await press(CONFIRM);
  screen.getByText('برجاء إدخال رقم آخر');
  expect(calls).toEqual([]);

  // The same digits as 01001234567, which have to reach the server in Latin form as 201001234567.
  typeNumber('٠١٠٠١٢٣٤٥٦٧');
  await press(CONFIRM, 300);
  // The code was sent, and its screen is about to open: another press must do nothing.
  await press(CONFIRM, 50);
  expect(shown()).toBe('OtpScreen');
  await typeCode('١٢٣٤');
  // A single request for a code, in spite of the two presses on the button.
  expect(calls.map(({ name, body }) => [name, body])).toEqual([
    [SEND, { mobile: MOBILE, channel: 'sms' }],
    [UPDATE, { mobile: MOBILE, code: '1234', channel: 'sms' }],
  ]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(setMobile).toHaveBeenCalledWith(MOBILE);
  // Two screens were closed at once: the number screen doesn't show up in between.
  expect(shown()).toBe('Settings');
  // The refused number left no event, and the repeated press added none.
  expect(events).toEqual([
    ['confirmmobilenumber', { from: 'setting' }],
    ['changemobilenumber', { type: true }],
    ['mobileotp', { from: 'setting', state: true }],
  ]);
});

it('a code that was not sent leaves the number where it is', async () => {
  serve({ [SEND]: 'no answer' });
  await open('MobileNumberScreen');
  typeNumber('01001234567');
  // As long as the code screen gets to open in the other tests, so its absence afterwards means
  // something.
  await press(CONFIRM, 350);
  screen.getByText('حدث خطأ، برجاء المحاولة مرة اخري');
  expect(shown()).toBe('MobileNumberScreen');
  expect(screen.getByRole('button', { name: CONFIRM })).toBeEnabled();
});

it('a code that comes after the number screen has been left opens nothing', async () => {
  await open('MobileNumberScreen', { from: 'setting' });
  typeNumber('01001234567');
  // Pressed without the `press` helper, whose wait would let the answer arrive before the user
  // goes back.
  fireEvent.press(screen.getByText(CONFIRM));
  fireEvent.press(screen.getByLabelText('رجوع'));
  await wait(350);
  // The request had already gone out; only the opening of the code screen is dropped, as the
  // number screen has lost the focus.
  expect(namesOf(calls)).toEqual([SEND]);
  expect(shown()).toBe('Settings');
});

it('sign-in and sign-up get the code and ask for another try themselves', async () => {
  // Plays a sign-in that fails: the error reaches the screen through the store, and `reset`
  // empties the cells for the next try.
  const onSuccess = jest.fn((_mobile, _code, reset: () => void) => {
    store.dispatch({ type: 'Error', data: 'خطأ في الكود' });
    reset();
  });
  await open();
  const use = { type: 'login', from: 'login', onSuccess } as const;
  // The promise isn't awaited, so that the error below gets into the store while the code screen
  // is still on its way.
  await act(async () => void openCodeScreen(navigation, '٢٠١٠٠١٢٣٤٥٦٧', use));
  // An error from before the code was entered must not appear as the answer to it.
  store.dispatch({ type: 'Error', data: 'from before' });
  await wait(350);
  expect(namesOf(calls)).toEqual([SEND]);
  expect(screen.queryByText('from before')).toBeNull();

  await typeCode('123');
  expect(onSuccess).not.toHaveBeenCalled();
  // A touch on the first cell deletes the whole code.
  fireEvent(screen.getByTestId('codeCells'), 'startShouldSetResponderCapture', {
    nativeEvent: { locationX: 5 },
  });
  expect(field().props.value).toBe('');
  await typeCode('1234');
  expect(onSuccess).toHaveBeenCalledWith(MOBILE, '1234', expect.any(Function));
  screen.getByText('خطأ في الكود');
  expect(field().props.value).toBe('');
  // The same code again has to count as a new try, which works only because the cells were
  // emptied.
  await typeCode('1234');
  expect(onSuccess).toHaveBeenCalledTimes(2);
  // A login never sends the update request: checking the code is left to `onSuccess`.
  expect(namesOf(calls)).toEqual([SEND]);
});

// Each row holds the server's answer, the message shown and what stays in the cells. A known error
// such as `code_expired` is translated, an unknown one is shown as it came, and a missing one
// gives the general text; these three keep the code. Status 400 and a lost answer empty the cells.
it.each([
  [{ body: { status: false, error: 'code_expired' } }, 'انتهت صلاحية كود الOTP', '1234'],
  [{ body: { status: false, error: 'too_late' } }, 'too_late', '1234'],
  [{ body: { status: false } }, 'هناك خطأ ما', '1234'],
  [{ status: 400, body: { error: 'incorrect' } }, 'خطأ في الكود', ''],
  ['no answer' as const, 'هناك خطأ ما', ''],
])('a refused update %j', async (answer, text, left) => {
  serve({ [UPDATE]: answer });
  const onSuccess = jest.fn();
  await open('OtpScreen', { mobile: MOBILE, type: 'update', onSuccess });
  await typeCode('1234');
  screen.getByText(text);
  expect(field().props.value).toBe(left);
  expect(onSuccess).not.toHaveBeenCalled();
  // A refusal must end the busy state too, or the screen would go on showing that it is loading.
  expect(store.getState().appState.busy).toBe(false);
  expect(events).toContainEqual(['changemobilenumber', { type: false }]);
});

it('a new number counts though the answer got lost', async () => {
  // The update may have worked although its answer is missing. The user is therefore fetched, and
  // the number found there, equal to the new one, counts as success.
  calls = serve({ [UPDATE]: 'no answer', 'GET /user/me': { body: { id: 3, info: { mobile: MOBILE } } } });
  const onSuccess = jest.fn();
  await open('OtpScreen', { mobile: MOBILE, type: 'update', onSuccess });
  await typeCode('1234');
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('هناك خطأ ما')).toBeNull();
  expect(namesOf(calls)).toEqual([UPDATE, 'GET /user/me']);
});

it('another code can be asked for after 59 seconds, and a failure leaves the way open', async () => {
  await open('OtpScreen', { mobile: MOBILE, type: 'login' });
  // Opened directly by its route, the screen sends no code itself, but its countdown starts at 59
  // all the same.
  screen.getByText('٠٠:٥٩');
  expect(screen.queryByRole('link', { name: RESEND })).toBeNull();
  await wait(58_000);
  // 59 − 58 leaves one second, and the link appears only when that has passed too.
  screen.getByText('٠٠:١');
  await wait(1000);

  // A failed request must not start the countdown again; the link has to stay for the next press.
  serve({ [SEND]: { body: { status: false } } });
  await press(RESEND);
  screen.getByText('حدث خطأ، برجاء المحاولة مرة اخري');

  calls = serve({ [SEND]: { body: { status: true } } });
  // Half a code, to see that a new one being sent clears the cells.
  fireEvent.changeText(field(), '12');
  // Two presses with no wait in between may lead to only one request.
  fireEvent.press(screen.getByRole('link', { name: RESEND }));
  await press(RESEND);
  expect(namesOf(calls)).toEqual([SEND]);
  screen.getByText('٠٠:٥٩');
  screen.getByText('تم إرسال الكود بنجاح');
  expect(field().props.value).toBe('');
  expect(screen.queryByText('حدث خطأ، برجاء المحاولة مرة اخري')).toBeNull();
});

it('the sheet of the home tab goes from the number to the code, back, and ends with the number', async () => {
  const onFinish = jest.fn();
  // Without a name only "Settings" is opened, and it draws the sheet itself, so no navigation
  // takes part.
  await open('', undefined, () => <MobileVerification onFinish={onFinish} />);
  typeNumber('01001234567');
  await press(CONFIRM);
  // In the code step this leads back to the number, not out of the sheet.
  fireEvent.press(screen.getByLabelText('رجوع'));
  await wait();
  expect(screen.getByLabelText('ادخل رقم الهاتف').props.value).toBe('');

  typeNumber('01001234567');
  await press(CONFIRM);
  await typeCode('1234');
  expect(onFinish).toHaveBeenCalledWith(MOBILE);
  // The sheet has closed by itself after the accepted code.
  expect(screen.queryByLabelText('الكود')).toBeNull();
  expect(events).toContainEqual(['backfromotp', { from: 'homepage' }]);
  // Going back from the code and finishing are both something other than giving up on the number.
  expect(events).not.toContainEqual(['backfrommobileinput', { from: 'homepage' }]);
});
