import { screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { provide, services } from '../../../runtime/services';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { events, openOnline, press, service, type as typeInto, wait } from '../../../widgets/screen/testing';
import { PalmoraBannerCard } from './PalmoraBannerCard';
import { PalmoraChallengeQuestions } from './PalmoraChallengeQuestions';

const PATH = '/social/api/v1/user/addAnswers';
const ID = 'National ID (14 digits)';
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

const stateOf = (info: UserInfo) => ({
  appState: { ac: service.tokenOf('bank'), selectedLanguage: 3 as const, user: { id: 217, info } },
});
async function open(info: UserInfo = {}, params?: object) {
  const opened = await openOnline(PalmoraChallengeQuestions, {
    state: stateOf({ ...bank, ...info }),
    params,
  });
  await wait(500);
  return opened;
}

async function answer(...names: string[]) {
  for (const name of names) await press(name, 500);
}

async function identify(nationalId = '٢٩٠٠١٠١٠١٢٣٤٥٦') {
  await typeInto(ID, nationalId);
  await typeInto('Full name', 'Omar Nabil Adel Fathy');
  await typeInto('Mobile number', '٠١٠٠١٢٣٤٥١٧');
  await answer('The governorate where you live now', 'Giza');
}

const submissions = () => service.log.filter(({ path }) => path === PATH).map(({ body }) => body);
const isWaiting = () => State.getUserInfo().isWaitingReview;

it('sends what was answered on the way, and tells its opener the outcome', async () => {
  const setCurrentPop = jest.fn();
  const { stack } = await open({}, { setCurrentPop });
  // Going back takes the chronic diseases, and their marks, out again.
  await answer('Yes', 'Heart disease', 'Diabetes', 'Next', 'Back', 'Back', 'No');
  await answer('Yes', 'Joint injections', 'Brain surgery', 'Brain surgery', 'Next', 'No', 'No');
  expect(screen.getByText('6 of 7')).toBeTruthy();
  await identify();
  await answer('Next');
  expect(submissions()).toEqual([
    expect.objectContaining({
      n_id: 29001010123456,
      user_name: 'Omar Nabil Adel Fathy',
      mobile: '01001234517',
      entity: 'PalmoraChallenge1',
      // The operation itself.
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
  expect(stack()).toEqual(['Tabbed', 'Day']);
  expect(isWaiting()).toBe('reject');
  expect(setCurrentPop.mock.calls).toEqual([['reject']]);
});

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
  const disease = () => screen.getByRole('checkbox', { name: 'Heart disease' });
  await press('Yes');
  await press('Heart disease', 500);
  expect(disease()).not.toBeChecked();
  await press('Heart disease');
  expect(disease()).toBeChecked();
});

it('asks for what is missing or wrong before it sends anything', async () => {
  await open({ weight: undefined });
  await answer('No', 'No', 'No', 'No');
  expect(screen.queryByText('A national ID has 14 digits')).toBeNull();
  await identify('2900101012345x');
  expect(screen.getByText('A national ID has 14 digits')).toBeTruthy();
  await answer('Next');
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
  service.fault({ path: PATH, body: { status: false, errors: ['This ID ', 'is taken'] }, times: 1 });
  await answer('Next');
  expect(screen.getByText('This ID is taken')).toBeTruthy();
  service.fault({ path: PATH, body: { status: false, errors: [{ n_id: 'wrong' }] }, times: 1 });
  await answer('Next');
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  const alert = jest.fn();
  provide({ alert });
  service.fault({ path: PATH, drop: true, times: 1 });
  await answer('Next');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
  expect(isWaiting()).toBeUndefined();
  expect(logError).not.toHaveBeenCalled();
  await answer('Next');
  expect(isWaiting()).toBe('accept');
  expect(stack()).toEqual(['Tabbed', 'Day']);
});

describe('the card', () => {
  const openCard = (info: UserInfo) =>
    openOnline(PalmoraBannerCard, {
      state: stateOf(info),
      screens: { PalmoraChallengeQuestions },
    });

  it('leads to the questions, and tells the outcome over its own screen', async () => {
    await openCard(bank);
    await answer('Start');
    await press('Start', 500);
    await answer('No', 'No', 'No', 'No');
    await identify();
    await answer('Next');
    await wait(500);
    expect(screen.getByText("You're signed up for the challenge")).toBeTruthy();
    await answer('OK');
    expect(screen.queryByText("You're signed up for the challenge")).toBeNull();
    expect(events.filter(([name]) => name === 'Palmoraregcomplete')).toHaveLength(1);
  });

  it('is for nobody else', async () => {
    await openCard({ ...bank, entity_id: 'VELTO202308' });
    expect(screen.queryByText('Start')).toBeNull();
  });
});
