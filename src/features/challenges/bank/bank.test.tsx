/*
 * Runs the bank's questions and the card on the home against a fake service, from the first press
 * to the outcome in the profile. open and openHome mount a screen with a given profile, answer and
 * identify act as the user, and submissions and isWaiting read what was sent and what the profile
 * says afterwards. Timers are faked, so the helpers have to let time pass explicitly. The service
 * and the stored note that the outcome was told are shared between tests and are put back before
 * they run.
 */
import { act, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { keyValueStore } from '../../../platform/keyValueStore';
import { provide, services } from '../../../runtime/services';
import { sendWaiting } from '../../../services/waiting';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { events, openOnline, press, service, type as typeInto, wait } from '../../../widgets/screen/testing';
import { PalmoraBannerCard } from './PalmoraBannerCard';
import { PalmoraChallengeQuestions } from './PalmoraChallengeQuestions';

const PATH = '/social/api/v1/user/addAnswers';
/**
 * The first field of the form has no label, so it is found by its placeholder.
 */
const ID = 'National ID (14 digits)';
/**
 * With this weight and height, answers without a rejection are accepted; tests override single
 * values to change the outcome.
 */
const bank: UserInfo = {
  gender: 'male',
  weight: 80,
  height: 170,
  specialUser: true,
  entity_id: 'PalmoraChallenge1',
};

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

/**
 * The id 217 is also part of the key 'isBankOutcomeTold@217' used further down, so both have to
 * change together.
 */
const stateOf = (info: UserInfo) => ({
  appState: { ac: service.tokenOf('bank'), selectedLanguage: 3 as const, user: { id: 217, info } },
});
async function open(info: UserInfo = {}) {
  // A key given as undefined still overrides the one from bank, which is how a test removes the
  // gender or the weight.
  const opened = await openOnline(PalmoraChallengeQuestions, { state: stateOf({ ...bank, ...info }) });
  // A press just after a question has opened is ignored, as the double tap test shows, so this
  // time has to pass before the first answer.
  await wait(500);
  return opened;
}

async function answer(...names: string[]) {
  // The names are pressed one after another, with the same pause after each, because a press may
  // open the next question.
  for (const name of names) await press(name, 500);
}

/**
 * The default ID and the mobile number are typed in Arabic digits, so a plain submission also
 * covers their conversion. The name has four parts of at least three letters, the least that
 * isValid.userName takes.
 */
async function identify(nationalId = '٢٩٠٠١٠١٠١٢٣٤٥٦') {
  await typeInto(ID, nationalId);
  await typeInto('Full name', 'Omar Nabil Adel Fathy');
  await typeInto('Mobile number', '٠١٠٠١٢٣٤٥١٧');
  await answer('The governorate where you live now', 'Giza');
}

/**
 * Counts refused attempts too, since it looks at the path and not at the status.
 */
const submissions = () => service.log.filter(({ path }) => path === PATH).map(({ body }) => body);
const isWaiting = () => State.getUserInfo().isWaitingReview;

it('sends what was answered on the way, and notes the outcome in the profile', async () => {
  const { stack } = await open();
  // Going back removes the chronic diseases, and with them the rejection for heart disease.
  await answer('Yes', 'Heart disease', 'Diabetes', 'Next', 'Back', 'Back', 'No');
  // The second press on 'Brain surgery' takes the choice back, so only the joint injections are
  // sent.
  await answer('Yes', 'Joint injections', 'Brain surgery', 'Brain surgery', 'Next', 'No', 'No');
  expect(screen.getByText('6 of 7')).toBeTruthy();
  await identify();
  await answer('Next');
  // The ID number is expected twice: as a number in n_id at the top, and as a string inside the
  // answer to id_city_pref.
  expect(submissions()).toEqual([
    expect.objectContaining({
      n_id: 29001010123456,
      user_name: 'Omar Nabil Adel Fathy',
      mobile: '01001234517',
      entity: 'PalmoraChallenge1',
      // Because of the "yes" to an operation. Joint injections alone wouldn't lead to a rejection.
      answers_result: 'reject',
      answers: [
        { question: 'chronic_diseases_pref', answer: 'no' },
        { question: 'surgery_pref', answer: 'yes' },
        { question: 'surgery_choices_pref', answer: [{ name: 'حقن المفاصل' }] },
        { question: 'catheter_pref', answer: 'no' },
        { question: 'clots_pref', answer: 'no' },
        {
          question: 'id_city_pref',
          answer: {
            n_id: '29001010123456',
            city: { id: '2', governorate_name_ar: 'الجيزة', governorate_name_en: 'Giza' },
          },
        },
      ],
    }),
  ]);
  // The questions are gone from the stack after a successful submission, so the user can't go back
  // into them.
  expect(stack()).toEqual(['Tabbed', 'Day']);
  expect(isWaiting()).toBe('reject');
});

// The man answers steps 1, 2, 6 and 3 before the ID form, which makes 5. The woman also gets 8 and
// 9, so 7. A "yes" at 8 skips 9 and gives 6, and a missing gender leads to the women's questions.
// The light man gives no rejected answer, so his rejection comes from the weight of 70.
it.each<[string, UserInfo, string[], count: string, outcome: string]>([
  ['a man', {}, ['No', 'No', 'No', 'No'], '5 of 5', 'accept'],
  ['a woman', { gender: 'female' }, ['No', 'No', 'No', 'No', 'No', 'No'], '7 of 7', 'accept'],
  ['an expecting woman', { gender: undefined }, ['No', 'Yes', 'No', 'No', 'No'], '6 of 6', 'reject'],
  ['a light man', { weight: 70 }, ['No', 'No', 'No', 'No'], '5 of 5', 'reject'],
])('judges %s', async (_, info, answers, count, outcome) => {
  await open(info);
  await answer(...answers);
  expect(screen.getByText(count)).toBeTruthy();
  await identify();
  await answer('Next');
  expect(isWaiting()).toBe(outcome);
});

it('takes the second half of a double tap for no answer to what it has opened', async () => {
  await open();
  // A function, because the checkbox has to be looked up anew after each press.
  const disease = () => screen.getByRole('checkbox', { name: 'Heart disease' });
  // Pressed without the pause, so the next press lands while the new question still ignores input.
  // The one after that comes 500 ms later and counts.
  await press('Yes');
  await press('Heart disease', 500);
  expect(disease()).not.toBeChecked();
  await press('Heart disease');
  expect(disease()).toBeChecked();
});

it('asks for what is missing or wrong before it sends anything', async () => {
  await open({ weight: undefined });
  await answer('No', 'No', 'No', 'No');
  // The ID field is empty and untouched here, so it is invalid but shows no error yet.
  expect(screen.queryByText('A national ID has 14 digits')).toBeNull();
  // Has 14 characters and so fits maxLength, but the last one is no digit.
  await identify('2900101012345x');
  expect(screen.getByText('A national ID has 14 digits')).toBeTruthy();
  await answer('Next');
  // The wrong ID holds the user back first; the alert about the missing weight appears only when
  // the form itself is valid.
  expect(screen.queryByText('Complete your details first')).toBeNull();
  await typeInto(ID, '29001010123456');
  await answer('Next');
  expect(screen.getByText('Complete your details first')).toBeTruthy();
  expect(submissions()).toEqual([]);
});

it('shows why the service refuses, reports nothing of it, and may be sent again', async () => {
  const logError = jest.spyOn(services.SentryManager, 'logError');
  const { stack } = await open();
  await answer('No', 'No', 'No', 'No');
  await identify();
  // Errors that are strings are joined without a separator, hence the blank at the end of the
  // first one.
  service.fault({ path: PATH, body: { status: false, errors: ['This ID ', 'is taken'] }, times: 1 });
  await answer('Next');
  expect(screen.getByText('This ID is taken')).toBeTruthy();
  // An error that is an object can't be shown as words, so the general message takes its place.
  service.fault({ path: PATH, body: { status: false, errors: [{ n_id: 'wrong' }] }, times: 1 });
  await answer('Next');
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  const alert = jest.fn();
  provide({ alert });
  // A dropped connection is reported by an alert instead, and the refusal from the attempt before
  // has to disappear.
  service.fault({ path: PATH, drop: true, times: 1 });
  await answer('Next');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
  expect(isWaiting()).toBeUndefined();
  expect(logError).not.toHaveBeenCalled();
  // Nothing is entered again before this press: the answers have to survive all three failures.
  await answer('Next');
  expect(isWaiting()).toBe('accept');
  expect(stack()).toEqual(['Tabbed', 'Day']);
});

describe('the card on the home', () => {
  const ACCEPTED = "You're signed up for the challenge";
  const REJECTED = "We can't sign you up for the challenge right now";
  const INVITATION = "Your bank's challenge is waiting";
  // The questions are registered as a further screen, so that the card's navigation has somewhere
  // to go.
  const openHome = (info: UserInfo, challengesState?: object) =>
    openOnline(PalmoraBannerCard, {
      state: { ...stateOf(info), challengesState },
      screens: { PalmoraChallengeQuestions },
    });
  const has = (text: string) => screen.queryByText(text) !== null;
  async function submit() {
    await answer('No', 'No', 'No', 'No');
    await identify();
    await answer('Next');
  }

  // The note outlives an unmount, so one left by an earlier test would keep the popup from
  // showing.
  beforeEach(() => keyValueStore.remove('isBankOutcomeTold@217'));

  it('leads to the questions, and tells their outcome once', async () => {
    await openHome(bank);
    // The first press is on the card, the second in the join popup that it opens.
    await answer('Start', 'Start');
    await submit();
    expect(has(ACCEPTED)).toBe(true);
    await answer('OK');
    expect(has(ACCEPTED)).toBe(false);
    expect(events.filter(([name]) => name === 'Palmoraregcomplete')).toHaveLength(1);
    expect([has(INVITATION), has("You're signed up. We're looking at your answers")]).toEqual([false, true]);

    // The app is started again.
    const info = State.getUserInfo();
    // Only the profile and the stored note get across the restart, and the note is what keeps the
    // popup away.
    screen.unmount();
    await openHome(info);
    await wait(500);
    expect(has(ACCEPTED)).toBe(false);
  });

  it('tells it also to who came by a link, and after a start', async () => {
    const { go } = await openHome({ ...bank, weight: 70 });
    go('PalmoraChallengeQuestions');
    await wait(500);
    await submit();
    expect(has(REJECTED)).toBe(true);
    // The app is ended before the user has closed the popup, and started again.
    const info = State.getUserInfo();
    // The popup wasn't closed, so no note was stored and the rejection has to be shown once more.
    screen.unmount();
    await openHome(info);
    await wait(500);
    await answer('Go on with Trivona');
    expect([has(REJECTED), has(INVITATION)]).toEqual([false, false]);
  });

  it('tells it though the profile hears of it later', async () => {
    await openHome(bank);
    await answer('Start', 'Start');
    // Saving the profile fails once, yet the outcome must already show from the local state.
    service.fault({ path: '/api/user/info', status: 500, times: 1 });
    await submit();
    expect(has(ACCEPTED)).toBe(true);
    const saved = () => service.log.filter(({ path, status }) => path === '/api/user/info' && status === 200);
    expect(saved()).toEqual([]);
    await act(() => sendWaiting());
    expect(saved().map(({ body }) => body)).toEqual([{ info: { isWaitingReview: 'accept' } }]);
    // A second run must find nothing left to send, or the outcome would be saved twice.
    await act(() => sendWaiting());
    expect([saved().length, submissions().length]).toEqual([1, 1]);
  });

  it.each<[string, UserInfo, number | undefined]>([
    ["another partner's people", { ...bank, entity_id: 'VELTO202308' }, undefined],
    ['who is in the challenge', { ...bank, isWaitingReview: 'accept' }, 2],
  ])('is not for %s', async (_, info, status) => {
    // Marks the outcome as told; otherwise the popup for 'accept' would show in the second case
    // and match the pattern below, though the card itself is hidden.
    await keyValueStore.set('isBankOutcomeTold@217', 'true');
    await openHome(info, { user_subscriptions: status ? [{ id: 1, group_id: 'c-1', status }] : [] });
    expect(screen.queryByText(/bank|signed up/)).toBeNull();
  });
});
