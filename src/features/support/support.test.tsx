/*
 * Tests the contact form, the question list, the repair buttons and the support button through
 * rendered screens, whose parts are found by their Arabic texts. Each test starts on fake time
 * with quiet services, into which three shared mocks are put. The form and the support button get
 * their replies from `serve`, while the repair buttons work with the testing `service` and a
 * member's token. Checks cover the screen as well as what reached the store, the requests and the
 * mocks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { device } from '../../platform/device';
import { restartApp } from '../../platform/restart';
import { provide, quietServices } from '../../runtime/services';
import { type Call, fakeTime, serve, settle } from '../../store/actions/testing';
import { State } from '../../store/state';
import type { AppState } from '../../store/types';
import { openOnline, openScreen, press, service, wait } from '../../widgets/screen/testing';
import { ContactSupport } from './contact/ContactSupport';
import { FAQ } from './faq/FAQ';
import { Support } from './Support';

// Jest hoists this call above the imports, so the screens get the mock too. It resolves, which
// keeps the error branch of the player change out of these tests.
jest.mock('../../platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

const event = jest.fn();
const displayMessenger = jest.fn();
const alert = jest.fn();

beforeEach(() => {
  fakeTime();
  // Clears recorded calls but keeps implementations, so `restartApp` still returns a promise in
  // later tests.
  jest.clearAllMocks();
  // One method of each quiet manager is replaced below; spreading the manager keeps its other
  // methods.
  const { FacebookManager, IntercomManager } = quietServices();
  provide({
    FacebookManager: { ...FacebookManager, event },
    IntercomManager: { ...IntercomManager, displayMessenger },
    alert,
  });
});
afterEach(() => {
  // Timers still waiting must run before the real clock returns, and inside `act`, since they can
  // update a mounted screen.
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

/**
 * `info` is merged into the default profile, so user({ mobile: '1' }) keeps the name 'Mona'.
 * `more` is spread last and on the top level, so a `user` in it would replace the whole default
 * user.
 */
const user = (info = {}, more: Partial<AppState> = {}): AppState => ({
  ac: 'T',
  user: { id: 7, email: 'mona@example.com', info: { name: 'Mona', ...info } },
  ...more,
});

describe('the contact form', () => {
  const MESSAGE = 'رسالتك';
  const SENT = 'رسالتك وصلت، والرد قريب';
  const field = (label: string) => screen.getByLabelText(label);
  // Waiting inside `act` lets the updates that follow the press be applied before the next check.
  const send = () =>
    act(async () => {
      fireEvent.press(screen.getByText('إرسال'));
      await settle();
    });

  it('sends what is filled in, and keeps it until the service has taken it', async () => {
    // The stub reads this variable at each request, so setting it to 200 later turns the same stub
    // from failing to succeeding.
    let status = 500;
    const calls: Call[] = serve({ 'POST /user/send_message': () => ({ status, body: {} }) });
    openScreen(ContactSupport, { state: { appState: user() } });
    await send();
    // Name and email are filled from the user, while number and message are empty: two warnings,
    // and no request goes out.
    expect(screen.getAllByText(/^\u26A0\uFE0F /)).toHaveLength(2);
    expect(calls).toEqual([]);

    fireEvent.changeText(field('رقم الموبايل'), '0100200');
    fireEvent.changeText(field(MESSAGE), 'My knee hurts');
    await send();
    expect(screen.queryByText(/\u26A0/)).toBeNull();
    expect(screen.queryByText(SENT)).toBeNull();
    expect(alert.mock.calls).toEqual([['حدث خطأ', 'رسالتك ماوصلتش، وهي لسه مكتوبة هنا.']]);
    // The failed attempt must not empty the field, because the second send below relies on the
    // text still being there.
    expect(field(MESSAGE).props.value).toBe('My knee hurts');

    status = 200;
    await send();
    expect(screen.getByText(SENT)).toBeOnTheScreen();
    expect(alert).toHaveBeenCalledTimes(1);
    // calls[0] is the attempt that was answered with 500, so the successful one has index 1.
    expect(calls[1].body).toEqual({
      name: 'Mona',
      email: 'mona@example.com',
      mobile: '0100200',
      message: 'My knee hurts',
    });
    // After success the fields return to what the user's record holds. It has a name and an email
    // but no number, so the typed number is gone along with the message.
    const labels = ['الاسم', 'الايميل', 'رقم الموبايل', MESSAGE];
    expect(labels.map((label) => field(label).props.value)).toEqual(['Mona', 'mona@example.com', '', '']);
  });

  it('knows the number of who has told it, also after a message; a guest has no name yet', async () => {
    serve({ 'POST /user/send_message': () => ({ status: 200, body: {} }) });
    openScreen(ContactSupport, { state: { appState: user({ name: 'Guest', mobile: '201001234567' }) } });
    // The stored name 'Guest' is treated as no name, so one has to be typed before sending.
    expect(field('الاسم').props.value).toBe('');
    fireEvent.changeText(field('الاسم'), 'Mona');
    fireEvent.changeText(field(MESSAGE), 'My knee hurts');
    await send();
    expect(screen.getByText(SENT)).toBeOnTheScreen();
    expect(field('رقم الموبايل').props.value).toBe('201001234567');
  });
});

const ONLY_ANDROID = 'فيديوهات التمارين مش بتشتغل؟';

describe('questions', () => {
  const open = (params: object, state = user()) => openScreen(FAQ, { params, state: { appState: state } });
  const COACHES = 'أتواصل مع فريق الكوتشات إزاي؟';

  it('shows given texts as they are, and records the opening', () => {
    // 'faq.cancel' is also a real translation key. Finding it unchanged on the screen proves that
    // given texts bypass the translation.
    open({
      title: 'Help',
      questions: [{ question: 'faq.cancel', answer: 'second.text' }],
      event: 'showappvideos',
    });
    fireEvent.press(screen.getByText('faq.cancel'));
    expect(screen.getByText('second.text')).toBeOnTheScreen();
    expect(event.mock.calls).toEqual([['showappvideos']]);
  });

  it('shows the built-in list to who comes by a link, which names no questions', () => {
    open({});
    expect(screen.getByRole('header', { name: 'الأسئلة الشائعة' })).toBeOnTheScreen();
    expect(screen.getByText(COACHES)).toBeOnTheScreen();
  });

  it('turns the saving of videos off and on, and leaves out what is not for this phone', () => {
    const { store } = open({ type: 'common' });
    expect(screen.getByText(COACHES)).toBeOnTheScreen();
    // Passes only while the default test device counts as 'android'; the second half of the test
    // replaces that platform.
    expect(screen.getByText(ONLY_ANDROID)).toBeOnTheScreen();
    fireEvent.press(screen.getByText('الفيديوهات بتقف أو بتاخد مساحة على الموبايل؟'));
    fireEvent.press(screen.getByText('وقف حفظ الفيديوهات'));
    // The starting state has no caching flag. That the first press stores false shows that a
    // missing flag counts as enabled.
    expect(store.getState().appState.videoCachingEnabled).toBe(false);
    fireEvent.press(screen.getByText('حفظ الفيديوهات على الموبايل'));
    expect(store.getState().appState.videoCachingEnabled).toBe(true);

    // The first screen has to go, or the queries below could find its rows. The platform is read
    // while the list renders, so the replacement is needed just for the opening and is undone
    // right after it.
    screen.unmount();
    const phone = jest.replaceProperty(device, 'platform', 'ios');
    open({ type: 'common' });
    phone.restore();
    expect(screen.getByText(COACHES)).toBeOnTheScreen();
    expect(screen.queryByText(ONLY_ANDROID)).toBeNull();
  });
});

describe('the buttons that repair something', () => {
  async function openQuestion(question: string) {
    // The reset comes before `tokenOf`, so the token is taken from the fresh service.
    service.reset();
    const opened = await openOnline(FAQ, { state: { appState: { ac: service.tokenOf('member') } } });
    provide({ alert });
    fireEvent.press(screen.getByText(question));
    return opened;
  }

  it('load the workouts anew, and lead to the home', async () => {
    const { stack } = await openQuestion('تمارينك مش ظاهرة صح؟');
    await press('تحديث تماريني', 1000);
    expect(State.getDefaultSub().workout?.schedule).not.toHaveLength(0);
    // The reset reaches the service as an empty `randomFW` object in the first PATCH.
    expect(service.log.find(({ method }) => method === 'PATCH')?.body).toEqual({ info: { randomFW: {} } });
    expect(stack()).toEqual(['Tabbed']);
  });

  it('change the player once the user has agreed, by a restart', async () => {
    await openQuestion(ONLY_ANDROID);
    await press('التشغيل بمشغل الموبايل');
    // Read before the confirmation, so that the comparison below holds the old player next to the
    // new one.
    const player = State.getVideoPlayerType();
    // The third argument of the alert is its list of buttons. The first cancels and is skipped;
    // the second carries the player change.
    const [, confirm] = alert.mock.calls[0][2];
    act(() => confirm.onPress());
    expect([player, State.getVideoPlayerType(), State.isCachingEnabled()]).toEqual([
      'ExoPlayer',
      'MediaPlayer',
      false,
    ]);
    // The store changes at once, but the restart waits for its timer of 3000 ms, which the next
    // line lets pass.
    expect(restartApp).not.toHaveBeenCalled();
    await wait(3000);
    expect(restartApp).toHaveBeenCalledTimes(1);
  });
});

describe('the support button', () => {
  const NAME = 'مساعد الكوتش';
  const TOURED = { globalState: { isWorkoutTooltipsDismissed: true } };
  const open = (state: AppState, more = {}) => openScreen(Support, { state: { appState: state, ...more } });
  // The label has an extra word while the dot is shown, so a match on the full label tells that
  // the dot is there.
  const hasDot = () => screen.queryByLabelText(`${NAME}, جديد`) !== null;

  it('draws attention once the tour is over, until the first press', async () => {
    const calls = serve({});
    open(user());
    expect(hasDot()).toBe(false);
    screen.unmount();

    // Unlike the first opening, this one has the tour dismissed, and three messages whose count
    // must drop to 0 with the press.
    const { store } = open(user({}, { intercom_messages: 3 }), TOURED);
    expect(hasDot()).toBe(true);
    await act(async () => {
      fireEvent.press(screen.getByLabelText(`${NAME}, جديد`));
      await settle();
    });
    expect(hasDot()).toBe(false);
    expect(store.getState().appState.intercom_messages).toBe(0);
    expect(calls[0]).toMatchObject({ name: 'PATCH /user/info', body: { info: { chatPressed: true } } });
    expect(event.mock.calls).toEqual([['CheckTrivonaAssistant', { type: 'header' }]]);
    expect(displayMessenger).toHaveBeenCalledTimes(1);
  });
});
