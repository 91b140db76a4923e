/*
 * Plays whole conversations against createChat with fake timers. The helpers build on each other:
 * open starts a chat, listen lets time pass until a question is there, answer replies to it, and
 * answerUntil repeats both up to a given question. A killed app is imitated by closing the chat
 * and opening a new one, so whatever the new one knows comes from the progress kept for the user.
 */
import { createQuestions } from '../../../service/meals/questions';
import { createTrainers } from '../../../service/program/trainers';
import type { ScriptStep, TrainerProfile, UserInfo } from '../../api/records';
import { clearChatProgress } from '../../store/chatProgress';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { type Chat, createChat } from './createChat';
import type { AnswerValue } from './inputs/types';
import { CHAT_MODELS as ASKS } from './models';

// The trainer's lines take time, so a question appears only after a test has moved the clock, as
// listen does.
jest.useFakeTimers();

/**
 * The signed-in user and the cleared progress must share this id, or one test would go on with the
 * chat of the one before.
 */
const USER = 7;
const [trainer] = createTrainers('en');

/** Answers by question. To all other questions, the start value is sent. */
const CHOSEN: Record<number, AnswerValue> = {
  [ASKS.Name]: 'Sara',
  [ASKS.Height]: 165,
  [ASKS.Weight]: 61,
  [ASKS.Tools]: ['Dumbbells', 'Bar'],
  [ASKS.WeekDays]: [1, 3, 5, 7],
  [ASKS.TrainingTarget]: 'Medium',
  [ASKS.mealProgramType]: 'diverse',
  [ASKS.MealsCount]: '4',
};

/**
 * The given info is spread last: a name replaces only the name, while a goal replaces the whole
 * list.
 */
const signIn = (info: UserInfo = {}) =>
  resetStore({
    appState: { ac: 'T', user: { id: USER, info: { name: 'Sara', goal: ['Losing Fat'], ...info } } },
  });

/**
 * The place of a step becomes its message, so steps of the same model can be told apart: the third
 * has the message '2'.
 */
const steps = (...models: number[]): ScriptStep[] =>
  models.map((model, place) => ({ model, message: `${place}`, summary: `${place}` }));

const ABOUT_MEALS = [
  ASKS.NutritionLevel,
  ASKS.mealProgramType,
  ASKS.FoodType,
  ASKS.ExcludeItems,
  ASKS.MealsType,
  ASKS.MealsCount,
  ASKS.MealOptions,
  ASKS.MealsRate,
  ASKS.breakfastIngredients,
  ASKS.launchIngredients,
  ASKS.dinnerIngredients,
];

/** The service's own script asks nothing about meals. Others may: then those questions come last. */
const SCRIPT = (trainer.trainer_script ?? []).flatMap((step) =>
  step.model === ASKS.StartProgram ? [...steps(...ABOUT_MEALS), step] : step,
);

/**
 * Each call creates a new chat object, even for the same script.
 */
const open = async (script = SCRIPT): Promise<Chat> => {
  const chat = createChat({ ...trainer, trainer_script: script } as TrainerProfile);
  await chat.open();
  return chat;
};

/**
 * Undefined while no question is open, for instance between an answer and the next question.
 */
const asked = (chat: Chat): number | undefined => chat.getInput()?.step.model;

/** Waits until the trainer has asked a question. Returns its model. */
function listen(chat: Chat): number | undefined {
  // Lets at most nine seconds pass, and none if a question is already open. A chat that never asks
  // gives undefined instead of an endless loop.
  for (let line = 0; line < 9 && asked(chat) === undefined; line += 1) jest.advanceTimersByTime(1000);
  return asked(chat);
}

function answer(chat: Chat, given?: AnswerValue): void {
  const input = chat.getInput();
  if (!input) throw new Error('Nothing is asked');
  // The explicit answer goes first, then the one in CHOSEN, then the value the question starts
  // with. An explicit 0 or empty list is still sent, because only null and undefined fall through.
  chat.sendMessage({ value: given ?? CHOSEN[input.step.model] ?? input.value });
}

/** Answers all questions before `model`. Returns their models. */
function answerUntil(chat: Chat, model: number): number[] {
  const on: number[] = [];
  // Stops with `model` asked but not answered. If the chat runs out of questions first, answer
  // throws, which ends the loop.
  while (listen(chat) !== model) {
    on.push(asked(chat) as number);
    answer(chat);
  }
  return on;
}

beforeEach(async () => {
  signIn();
  await clearChatProgress(USER);
});

test('a killed chat goes on at the same question, whichever it is, and in the end knows every answer', async () => {
  let chat = await open();
  let count = 0;
  while (listen(chat) !== ASKS.StartProgram) {
    // Taken before the chat is closed, to compare with what the reopened one restores.
    const [question, { answers, progressValue }] = [asked(chat), chat.getView()];
    chat.close();
    chat = await open();
    expect(listen(chat)).toBe(question);
    expect(chat.getView()).toMatchObject({ answers, progressValue });
    answer(chat);
    count += 1;
    // The app is ended while the trainer types: the answered question isn't asked again.
    chat.close();
    chat = await open();
    expect(listen(chat)).not.toBe(question);
  }
  // Guards against a script so short that the loop would prove little.
  expect(count).toBeGreaterThan(15);
  chat.close();
  chat = await open();
  // With only the start step left, the reopened chat goes straight to the summary.
  expect(chat.getView()).toMatchObject({ show_summary: true, answers: { length: count } });
  // CHOSEN has no number of workout days, so the start value 4 is sent. It matches the four week
  // days in CHOSEN; otherwise these would count as outdated.
  expect(chat.confirm()?.info).toMatchObject({ height: 165, weight: 61, days: 4, duration: 'medium' });
});

test('the service asks nothing in the chat that it asks before it plans the meals', async () => {
  // Uses the plain script, because SCRIPT has meal questions added.
  const chat = await open(trainer.trainer_script);
  answerUntil(chat, ASKS.StartProgram);
  const info = chat.confirm()?.info;
  expect(info).toMatchObject({ weight: 61 });
  for (const { target_prop } of createQuestions('en', true)) expect(info).not.toHaveProperty(target_prop);
});

test('of several questions of one kind, a killed chat goes on at the one that was shown', async () => {
  // All three questions share a model, so a chat that looked only for the model could not tell
  // which one was open.
  const script = steps(ASKS.Choice, ASKS.Choice, ASKS.Choice, ASKS.StartProgram);
  let chat = await open(script);
  listen(chat);
  answer(chat, 'a');
  listen(chat);
  answer(chat, 'b');
  listen(chat);
  expect(chat.getInput()?.step.message).toBe('2');
  chat.close();
  chat = await open(script);
  listen(chat);
  expect(chat.getInput()?.step.message).toBe('2');
});

test('equipment is answered by the names on its cards; what is kept stays as it was', async () => {
  const chat = await open(steps(ASKS.Tools, ASKS.StartProgram));
  listen(chat);
  answer(chat, ['No Equipment', 'Elliptical machine', 'Rope']);
  // The two texts are made differently. The bubble looks a tool up among the required tools first
  // and joins with the comma of the language; the stored text uses the general list and a plain
  // comma. Rope is in neither list and keeps its name.
  const { answers, messages } = chat.getView();
  expect(messages.find(({ isUser }) => isUser)?.text).toBe('وزن الجسم، اليبتيكال، Rope');
  expect(answers[0].value_text).toBe('لا يوجد عندي أدوات للتمرين,اليبتيكال,Rope');
});

test('a question starts afresh after another one of its kind', async () => {
  const chat = await open(steps(ASKS.ContinuesPractice, ASKS.ContinuesPractice, ASKS.StartProgram));
  listen(chat);
  answer(chat, 30);
  listen(chat);
  // Starts at the default 0, not at the 30 given to the question before it.
  expect(chat.getInput()).toMatchObject({ step: { message: '1' }, value: 0 });
});

test('a chat that goes on keeps the name question, so that the summary can change the name', async () => {
  signIn({ name: 'Guest' });
  let chat = await open();
  expect(listen(chat)).toBe(ASKS.Name);
  // A name of spaces is not accepted: the same question stays open.
  answer(chat, '  ');
  expect(asked(chat)).toBe(ASKS.Name);
  answer(chat);
  expect(State.getUserName()).toBe('Sara');
  answerUntil(chat, ASKS.weight_goal);
  // The name question and its answer come first, so the greeting is third. In the reopened chat
  // below it is the first message.
  expect(chat.getView().messages[2].text).toBe('Hello Sara, I am your coach.');
  chat.close();

  chat = await open();
  expect(chat.getView().messages[0].text).toBe('Hello Sara, I am your coach.');
  expect(listen(chat)).toBe(ASKS.weight_goal);
  answerUntil(chat, ASKS.StartProgram);
  chat.startProgram();
  // Place 0 is the name, which was answered before the chat was closed.
  chat.setInputData(0);
  answer(chat, 'Mona');
  expect(State.getUserName()).toBe('Mona');
  expect(chat.confirm()?.info).toMatchObject({ height: 165, weight: 61 });
});

test('in another script, the answers stay with their questions', async () => {
  const { Age, Height, Weight, StartProgram } = ASKS;
  let chat = await open(steps(Age, Height, Weight, StartProgram));
  answerUntil(chat, Weight);
  chat.close();

  chat = await open(steps(Height, Weight, StartProgram));
  expect(listen(chat)).toBe(Weight);
  // Without the age question, height moves from place 1 to place 0 and its answer's pointer moves
  // along. The answer about age has no question left and is dropped.
  expect(chat.getView().answers).toMatchObject([{ mode_id: Height, pointer: 0, value: 165 }]);
});

test('killed at a line, the script plays again: from the earlier answers, and the later ones count', async () => {
  const { Info, Age, WorkoutDays, WeekDays, StartProgram } = ASKS;
  const script = steps(Info, Age, WorkoutDays, WeekDays, Info, StartProgram);
  let chat = await open(script);
  listen(chat);
  chat.sendMessage({ value: 30, birthDate: '1990-05-01' });
  listen(chat);
  answer(chat, 5);
  listen(chat);
  answer(chat, [1, 2, 3, 4, 5]);
  // Lets the trainer go on to the line after the week days, so that the chat is killed there and
  // not at a question.
  jest.advanceTimersByTime(1000);
  chat.close();

  chat = await open(script);
  expect(listen(chat)).toBe(Age);
  // Only the first line and the first question are back: the script plays from its start, with the
  // earlier answers as start values.
  expect(chat.getView().messages.map(({ text }) => text)).toEqual(['0', '1']);
  expect(chat.getInput()).toMatchObject({ value: 30, birthDate: '1990-05-01' });
  answer(chat);
  expect(listen(chat)).toBe(WorkoutDays);
  expect(chat.getInput()?.value).toBe(5);
  answer(chat, 3);
  listen(chat);
  // The five days kept from before don't fit the new number 3, so the list starts empty.
  expect(chat.getInput()?.value).toEqual([]);
  answer(chat, [2, 4, 6]);
  expect(chat.confirm()?.info).toMatchObject({ age: 30, days: 3, weekDaysNumbers: [2, 4, 6] });
});

test('each question takes one answer, however often the button is pressed', async () => {
  const chat = await open();
  listen(chat);
  // No time passes between the presses, so the second and third find the question already
  // answered. The next question must not take them either, which is why height is still asked
  // below.
  for (let press = 0; press < 3; press += 1) chat.sendMessage({ value: 30, birthDate: '1990-05-01' });
  expect(chat.getView().answers).toHaveLength(1);
  expect(listen(chat)).toBe(ASKS.Height);
  expect(chat.confirm()?.info).toMatchObject({ age: 30, birthDate: '1990-05-01' });
});

// Tools are asked only at home, and the training mode only if losing fat is the sole goal.
test.each([
  [{ place: 'home', goal: ['Build Muscle'] }, [ASKS.Tools]],
  [{ place: 'home', goal: ['Losing Fat'] }, [ASKS.Tools, ASKS.TrainingMode]],
  [{ place: 'gym', goal: ['Losing Fat'] }, [ASKS.TrainingMode]],
  [{ place: 'gym', goal: ['Build Muscle', 'Losing Fat'] }, []],
])('asks %j only what concerns them', async (info, asks) => {
  signIn(info);
  const { Ramadan, Tools, TrainingMode, StartProgram } = ASKS;
  // The chat's script is the filtered one. Both Ramadan steps are gone in each case, so places in
  // it differ from those in the script passed in.
  const { script } = await open(steps(Ramadan, Ramadan, Tools, TrainingMode, StartProgram));
  expect(script.map(({ model }) => model)).toEqual([...asks, StartProgram]);
});

test.each([
  ['workouts', [ASKS.Level], ASKS.Level],
  ['workouts', [], ASKS.Weight],
  ['all', [ASKS.Level], ASKS.Weight],
])('for %s, a trainer whose workout questions are %j asks %d', (flow, own, question) => {
  // The workout questions are used only for the workout flow and only if there are some; an empty
  // list falls back to the general script. The script is ready before the chat is opened.
  const scripts = { trainer_script: steps(ASKS.Weight), workout_script: steps(...own) };
  expect(createChat({ id: 9, ...scripts }, flow).script).toMatchObject([{ model: question }]);
});

test('neither a step without words nor a question of a later version holds the user up', async () => {
  const [line, question] = steps(ASKS.Info, ASKS.Height);
  // The null message becomes an empty bubble, and the unknown model 99 is passed over on the way
  // to height.
  const chat = await open([{ ...line, message: null as never }, { model: 99 }, question]);
  expect(chat.getView().messages[0].text).toBe('');
  expect(listen(chat)).toBe(ASKS.Height);
});

test('answers lead past questions that they make needless', async () => {
  const { mealProgramType, FoodType, MealsType, MealOptions, MealsRate, StartProgram } = ASKS;
  const { breakfastIngredients, Info, Weight } = ASKS;
  const script = steps(
    mealProgramType,
    FoodType,
    MealsType,
    MealOptions,
    MealsRate,
    breakfastIngredients,
    Info,
    StartProgram,
  );
  // A fixed program leads straight to the ingredients. With the usual answers the program is
  // diverse and the food type is 'all', so the ingredients are left out instead. A vegan is not
  // asked for meal options.
  const cases: [given: Record<number, AnswerValue>, way: number[]][] = [
    [{ [mealProgramType]: 'fixed' }, [mealProgramType, breakfastIngredients]],
    [{}, [mealProgramType, FoodType, MealsType, MealOptions, MealsRate]],
    [{ [FoodType]: 'vegan' }, [mealProgramType, FoodType, MealsType, MealsRate]],
  ];
  for (const [given, way] of cases) {
    // beforeEach runs once per test, so each round has to clear the progress itself or it would go
    // on where the last one ended.
    await clearChatProgress(USER);
    const chat = await open(script);
    const walked: number[] = [];
    while (listen(chat) !== StartProgram) {
      const model = asked(chat) as number;
      walked.push(model);
      answer(chat, given[model]);
    }
    expect(walked).toEqual(way);
    // Questions that were passed over leave no answer behind.
    expect(chat.getView().answers.map(({ pointer }) => script[pointer].model)).toEqual(way);
  }

  // This script lacks the questions to which the answers lead, and the last step. The chat goes on all the same.
  await clearChatProgress(USER);
  const chat = await open(steps(MealsRate, mealProgramType, Weight));
  listen(chat);
  answer(chat);
  listen(chat);
  answer(chat, 'fixed');
  expect(listen(chat)).toBe(Weight);
  answer(chat);
  // The chat ends with a start step although the script has none.
  expect(listen(chat)).toBe(StartProgram);
});

test('the summary changes an answer in its place; another number of days asks for other days', async () => {
  const chat = await open();
  answerUntil(chat, ASKS.StartProgram);
  chat.startProgram();
  const count = chat.getView().answers.length;
  // Looks the place up at each call, because setInputData takes an index into the answers and not
  // a model.
  const edit = (model: number) =>
    chat.setInputData(chat.getView().answers.findIndex(({ mode_id }) => mode_id === model));

  edit(ASKS.Height);
  expect(chat.getInput()).toMatchObject({ value: 165 });
  // The stored text is put together from value and suffix, which gives '166 Cm'.
  chat.sendMessage({ value: 166, suffix: 'Cm' });
  expect(chat.getInput()).toBeUndefined();

  edit(ASKS.WorkoutDays);
  answer(chat, 3);
  // Four week days were chosen, so after the change to 3 they are outdated and are asked for at
  // once, with nothing preselected.
  expect(chat.getInput()).toMatchObject({ step: { model: ASKS.WeekDays }, value: [] });
  // Closing the question doesn't make it needless.
  chat.setInputData();
  // Confirming is refused while the days are outdated, and it opens their question again: without
  // that, the next answer would throw.
  expect(chat.confirm()).toBeUndefined();
  answer(chat, [2, 4, 6]);
  const { answers, messages } = chat.getView();
  expect(answers).toHaveLength(count);
  expect(answers.find(({ mode_id }) => mode_id === ASKS.Height)?.value_text).toBe('166 Cm');
  expect(answers.find(({ mode_id }) => mode_id === ASKS.WeekDays)?.value_text).toBe(
    '3 أيام تمرين , 4 أيام راحة ',
  );
  jest.advanceTimersByTime(5000);
  // Compares the array itself: after five more seconds, no line of the trainer has followed the
  // changes.
  expect(chat.getView().messages).toBe(messages);
  expect(chat.confirm()?.info).toMatchObject({ height: 166, days: 3, weekDaysNumbers: [2, 4, 6] });
});
