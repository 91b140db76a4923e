import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { TrainerProfile } from '../../api/records';
import { clearChatProgress } from '../../store/chatProgress';
import { resetStore } from '../../store/testing';
import type { AppState } from '../../store/types';
import { ThemeProvider } from '../../ui';
import { Chat } from '.';
import type { InputProps } from './inputs/types';
import { CHAT_MODELS } from './models';

jest.mock('./inputs', () => {
  const { Text } = jest.requireActual('react-native');
  const Send = ({ value, onAnswer }: InputProps) => (
    <Text onPress={() => onAnswer({ value: Number(value) + 1, suffix: 'cm' })}>send</Text>
  );
  return { INPUTS: { 1: Send } };
});

jest.useFakeTimers();

const trainer: TrainerProfile = {
  id: 9,
  trainer_script: [
    { model: CHAT_MODELS.Info, message: 'أهلاً $name$، اختار براحتك' },
    { model: CHAT_MODELS.Height, message: 'طولك؟', summary: 'الطول' },
    { model: CHAT_MODELS.StartProgram, message: 'جاهز؟' },
  ],
};

const navigate = jest.fn();
const replace = jest.fn();
const navigation = { navigate, replace, isFocused: () => navigate.mock.calls.length === 0 };

async function open(params?: object, state?: AppState): Promise<void> {
  const user = { id: 3, info: { name: 'منى', gender: 'female', height: 150 } };
  const store = resetStore({ appState: { user, trainers: [], ...state } });
  await clearChatProgress(3);
  navigate.mockClear();
  render(
    <Provider store={store}>
      <ThemeProvider>
        <Chat navigation={navigation as never} route={{ params } as never} />
      </ThemeProvider>
    </Provider>,
  );
  await act(async () => jest.advanceTimersByTime(0));
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const typing = () => act(async () => jest.advanceTimersByTime(1000));

test('from the greeting to the summary, a change there, and on with the answers', async () => {
  await open({ profile: trainer, flow: 'all' });
  screen.getByText('أهلاً منى، اختاري براحتك');
  expect(screen.queryByText('send')).toBeNull();
  await typing();
  await press('send');
  screen.getByText('١٧١ cm');
  await typing();
  await press('يلا نبدأ');
  // The second half of a double press. It hits the summary's button, and must not confirm.
  await press('تأكيد بياناتي');
  await typing();

  await press('١٧١ cm');
  // Also part of a double press: the sheet has just opened under the finger, and must not take an answer yet.
  await press('send');
  screen.getByText('send');
  await typing();
  await press('send');
  screen.getByText('١٧٢ cm');
  expect(screen.queryByText('send')).toBeNull();
  await press('تأكيد بياناتي');
  expect(navigate).not.toHaveBeenCalled();
  await typing();
  await press('تأكيد بياناتي');
  await press('تأكيد بياناتي');
  expect(navigate).toHaveBeenCalledTimes(1);
  const [route, { flow, result }] = navigate.mock.calls[0];
  expect([route, flow, result.trainer_id]).toEqual(['Prepare', 'all', 9]);
  expect(result.info).toMatchObject({ height: 172, name: 'منى' });
});

test('where people sign up after the questions, those who have an account only get their program', async () => {
  const remoteConfig = { conv_config: { signup: { flow: 'after' } } };
  const guest = { id: 3, info: { reg_method: 'guest', name: 'منى' } };
  for (const [state, next] of [
    [{}, 'Register'],
    [{ ac: 'T', user: guest }, 'Register'],
    [{ ac: 'T' }, 'Prepare'],
  ] as const) {
    await open({ profile: { ...trainer, trainer_script: [] } }, { remoteConfig, ...state });
    await press('يلا نبدأ');
    await typing();
    await press('تأكيد بياناتي');
    expect(navigate.mock.lastCall[0]).toBe(next);
    screen.unmount();
  }
});

test('without a trainer the quiz finds one', async () => {
  await open();
  expect(replace).toHaveBeenCalledWith('Wizard');
});
