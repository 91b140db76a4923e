import type { ScriptStep, TrainerProfile } from '../../api/records';
import { birthDayOf } from '../../helpers/age';
import { blockRestarts } from '../../platform/restart';
import { services } from '../../runtime/services';
import { setInfo } from '../../store/actions';
import { type ChatProgress, readChatProgress, saveChatProgress } from '../../store/chatProgress';
import { root } from '../../store/root';
import { State } from '../../store/state';
import {
  answerText,
  answerTo,
  getDefaultValue,
  isChoice,
  outdatedDays,
  progressShare,
  shownAnswer,
} from './answers';
import type { AnswerValue, ChatAnswer, GivenAnswer, InputProps } from './inputs/types';
import { CHAT_MODELS } from './models';
import { type ChatResult, resultOf } from './profile';
import { placeToResume, pointAnswers } from './resume';
import { buildScript, placeAfter, placeFrom, withName } from './script';
import { replaceTokens, wordLine } from './wording';

/** Milliseconds for which the trainer seems to type. */
const TYPING = 1000;

export interface Bubble {
  id: number;
  isUser: boolean;
  text: string;
  image?: string;
}

export interface ChatView {
  messages: readonly Bubble[];
  /** The step whose input shows. Undefined while the trainer types. */
  current_message?: ScriptStep;
  /** The number of questions asked so far. Each gets an answer panel of its own. */
  turn: number;
  answers: readonly ChatAnswer[];
  /** Percent; may exceed 100. */
  progressValue: number;
  birthDate?: string;
  show_summary: boolean;
  /** Index in `answers` of the answer that is being changed. */
  answer_id?: number;
}

/** The last step, which some scripts lack. */
const START: ScriptStep = { model: CHAT_MODELS.StartProgram };

/**
 * The running questionnaire. Each question takes only one answer, however often the button is pressed. Every step is
 * stored, so that the chat can go on after the app was ended.
 */
export function createChat(trainer: TrainerProfile, flow?: string) {
  const { id } = State.getUser();
  let script = buildScript(trainer, flow, State.getUserInfo());
  const listeners = new Set<() => void>();
  let view: ChatView = { messages: [], turn: 0, answers: [], progressValue: 20, show_summary: false };
  let reached: ScriptStep | null = null;
  let script_pointer = -1;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOpen = false;

  function show(change: Partial<ChatView>): void {
    view = { ...view, ...change };
    for (const listener of listeners) listener();
  }

  /** If earlier answers can't be read now, nothing is stored over them: the next start may be able to read them. */
  let hidesEarlier = false;

  function save(): void {
    if (hidesEarlier) return;
    const { answers, progressValue, birthDate } = view;
    // The chat goes on even if this fails.
    saveChatProgress(id, { question: reached, answers, progressValue, birthDate }).catch(() => undefined);
  }

  const withBubble = (bubble: Omit<Bubble, 'id'>) => [
    ...view.messages,
    { ...bubble, id: view.messages.length },
  ];

  const continueAt = (next: number): void => {
    timer = setTimeout(() => scriptStep(next), TYPING);
  };

  const say = ({ message, image }: ScriptStep) =>
    withBubble({ isUser: false, text: wordLine(message), image });

  function scriptStep(next: number): void {
    script_pointer = next;
    const step = script[script_pointer];
    const isLine = step?.model === CHAT_MODELS.Info;
    reached = step ?? START;
    const messages = step ? say(step) : view.messages;
    show({
      messages,
      ...(isLine ? { current_message: undefined } : { current_message: reached, turn: view.turn + 1 }),
    });
    if (isLine) continueAt(placeFrom(script, script_pointer + 1, view.answers));
    save();
  }

  function resume(stored: ChatProgress): void {
    // The name is known by now, but the summary still has to show it, and to let the user change it.
    if (answerTo(stored.answers, CHAT_MODELS.Name)) script = withName(script);
    const answers = pointAnswers(script, stored.answers);
    const next = placeToResume(script, { ...stored, answers });
    const show_summary = stored.question?.model === CHAT_MODELS.StartProgram;
    reached = stored.question;
    show({ answers, progressValue: stored.progressValue, birthDate: stored.birthDate, show_summary });
    if (show_summary) return;
    const greeting = script.findIndex(({ model }) => model !== CHAT_MODELS.Name);
    if (next !== undefined && next > greeting && script[greeting]?.model === CHAT_MODELS.Info) {
      // Greets the user again. This isn't stored: the stored question stays the one that they had reached.
      show({ messages: say(script[greeting]) });
      continueAt(next);
    } else {
      scriptStep(next ?? placeFrom(script, 0, answers));
    }
  }

  // Through an action: a name written directly into the state would only be saved with the next action, and lost if the
  // app ended before.
  const noteName = (name: string): void => {
    root.dispatch(setInfo({ name }));
    services.FacebookManager.event('guestlogin');
  };

  function add(answer: ChatAnswer): void {
    const answers = [...view.answers, answer];
    const messages = withBubble({ isUser: true, text: replaceTokens(shownAnswer(answer)) });
    show({ answers, messages, current_message: undefined });
    State.addScreenAction('Chat_Click_Send');
    continueAt(placeAfter(script, answer, answers));
  }

  function change(index: number, answer: Pick<ChatAnswer, 'value' | 'value_text'>): void {
    const answers = view.answers.map((old, at) => (at === index ? { ...old, ...answer } : old));
    // If the number of workout days was changed, the user is asked for the week days at once.
    show({ answers, answer_id: outdatedDays(answers) });
  }

  const stepInInput = ({
    current_message,
    answer_id,
    answers,
    show_summary,
  }: ChatView): ScriptStep | undefined => {
    if (!show_summary) return current_message;
    return answer_id === undefined ? undefined : script[answers[answer_id].pointer];
  };

  /** The start value of the input: the earlier answer to this very question, if there is one. */
  function firstValue(step: ScriptStep): AnswerValue {
    const { answer_id, answers } = view;
    const answer =
      answer_id === undefined
        ? answers.findLast(({ pointer }) => pointer === script_pointer)
        : answers[answer_id];
    const isOutdated = step.model === CHAT_MODELS.WeekDays && outdatedDays(answers) !== undefined;
    return answer && !isOutdated ? answer.value : getDefaultValue(step, State.getUserInfo());
  }

  return {
    get script() {
      return script;
    },
    getView: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** The props of the current input. Undefined while none shows. */
    getInput(): Omit<InputProps, 'onAnswer'> | undefined {
      const step = stepInInput(view);
      const { answers, birthDate = birthDayOf(State.getUserInfo().birthDate) } = view;
      return step && { step, value: firstValue(step), answers, birthDate };
    },

    /** Starts the conversation, or goes on with the one that was interrupted. */
    async open(): Promise<void> {
      isOpen = true;
      root.dispatch(setInfo({ fav_trainer: trainer.id }));
      blockRestarts();
      const stored = await readChatProgress(id).catch(() => {
        hidesEarlier = true;
        return undefined;
      });
      if (!isOpen) return;
      if (stored) resume(stored);
      else scriptStep(placeFrom(script, 0, []));
    },
    close(): void {
      isOpen = false;
      clearTimeout(timer);
    },

    sendMessage(given: GivenAnswer): void {
      const { answer_id } = view;
      const step = stepInInput(view);
      if (!step) return;
      const { value, suffix = '', birthDate = view.birthDate } = given;
      if (step.model === CHAT_MODELS.Name) {
        if (!String(value).trim()) return;
        noteName(String(value));
      }
      if (isChoice(step)) State.addScreenAction('Chat_Click_Choose');
      const value_text = answerText(step, given);
      const progressValue = view.progressValue + progressShare(step, State.getUserInfo());
      show({ progressValue, birthDate });
      if (answer_id === undefined)
        add({ value, value_text, suffix, pointer: script_pointer, mode_id: step.model });
      else change(answer_id, { value, value_text });
      save();
    },

    startProgram: () => show({ show_summary: true, current_message: undefined }),

    /** Opens an earlier answer, by its index in `answers`. Undefined closes it unchanged. */
    setInputData(index?: number): void {
      if (index !== undefined) services.FacebookManager.event('Edit_info');
      show({ answer_id: index });
    },

    /**
     * Puts the answers into the profile; they are sent when the program is prepared. Undefined if a question is still
     * open.
     */
    confirm(): ChatResult | undefined {
      const { answers, birthDate } = view;
      const answer_id = outdatedDays(answers);
      if (answer_id !== undefined) {
        show({ answer_id });
        return undefined;
      }
      const result = resultOf({ trainer, script, answers, birthDate, flow }, State.getUserInfo());
      root.dispatch(setInfo({ ...result.info }));
      services.FacebookManager.event('confirminfo');
      show({ progressValue: view.progressValue + 10 });
      return result;
    },
  };
}

export type Chat = ReturnType<typeof createChat>;
