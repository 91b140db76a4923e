import type { ScriptStep, TrainerProfile } from '../../api/records';
import { blockRestarts } from '../../platform/restart';
import { services } from '../../runtime/services';
import { setInfo } from '../../store/actions';
import { type ChatProgress, readChatProgress, saveChatProgress } from '../../store/chatProgress';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { answeredValue, answerText, answerTo, getDefaultValue, progressShare } from './answers';
import type { AnswerValue, ChatAnswer, GivenAnswer, InputProps } from './inputs/types';
import { CHAT_MODELS } from './models';
import { type ChatResult, resultOf } from './profile';
import { placeToResume, pointAnswers } from './resume';
import { buildScript, placeAfter, placeFrom } from './script';
import { replaceTokens, wordLine } from './wording';

/** How long the trainer types. */
const TYPING = 1000;

export interface Bubble {
  id: number;
  isUser: boolean;
  text: string;
  image?: string;
}

export interface ChatView {
  bubbles: readonly Bubble[];
  /** The step whose input shows; while there is none, the trainer types. */
  asked?: ScriptStep;
  answers: readonly ChatAnswer[];
  /** In percent; it may go beyond 100. */
  progress: number;
  birthDate?: string;
  isSummary: boolean;
  /** The place in `answers` of the one being changed. */
  edited?: number;
}

/** A script may lack its last step. */
const START: ScriptStep = { model: CHAT_MODELS.StartProgram };

/**
 * The questionnaire as it runs: what it shows, and what the user can do. Each question takes one answer, however
 * often the button is pressed. Every step is stored, so that the chat goes on after the app was killed.
 */
export function createChat(trainer: TrainerProfile, flow?: string) {
  const user = State.getUser();
  const script = buildScript(trainer, flow, user);
  const listeners = new Set<() => void>();
  let view: ChatView = { bubbles: [], answers: [], progress: 20, isSummary: false };
  let reached: ScriptStep | null = null;
  let place = -1;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOpen = false;

  function show(change: Partial<ChatView>): void {
    view = { ...view, ...change };
    for (const listener of listeners) listener();
  }

  function save(): void {
    const { answers, progress, birthDate } = view;
    // The chat works without it.
    saveChatProgress(user.id, { question: reached, answers, progress, birthDate }).catch(() => undefined);
  }

  const withBubble = (bubble: Omit<Bubble, 'id'>) => [
    ...view.bubbles,
    { ...bubble, id: view.bubbles.length },
  ];

  const continueAt = (next: number): void => {
    timer = setTimeout(() => showStep(next), TYPING);
  };

  const say = ({ message, image }: ScriptStep) =>
    withBubble({ isUser: false, text: wordLine(message), image });

  function showStep(next: number): void {
    place = next;
    const step = script[place];
    const isLine = step?.model === CHAT_MODELS.Info;
    reached = step ?? START;
    show({ asked: isLine ? undefined : reached, ...(step && { bubbles: say(step) }) });
    if (isLine) continueAt(placeFrom(script, place + 1, view.answers));
    save();
  }

  function resume(stored: ChatProgress): void {
    const answers = pointAnswers(script, stored.answers);
    const next = placeToResume(script, { ...stored, answers });
    const isSummary = stored.question?.model === CHAT_MODELS.StartProgram;
    reached = stored.question;
    show({ answers, progress: stored.progress, birthDate: stored.birthDate, isSummary });
    if (isSummary) return;
    if (next !== undefined && script[0]?.model === CHAT_MODELS.Info) {
      // Greets those who come back. What is stored stays the question that they had reached.
      show({ bubbles: say(script[0]) });
      continueAt(next);
    } else {
      showStep(next ?? placeFrom(script, 0, answers));
    }
  }

  // By an action: a name written in place would only be saved with the next one, and lost with the app.
  const noteName = (name: string): void => {
    root.dispatch(setInfo({ name }));
    services.FacebookManager.event('guestlogin');
  };

  function add(answer: ChatAnswer): void {
    const answers = [...view.answers, answer];
    const bubbles = withBubble({ isUser: true, text: replaceTokens(answer.value_text) });
    show({ answers, bubbles, asked: undefined });
    continueAt(placeAfter(script, answer, answers));
  }

  function change(index: number, answer: Pick<ChatAnswer, 'value' | 'value_text'>): void {
    const answers = view.answers.map((old, at) => (at === index ? { ...old, ...answer } : old));
    const days = answerTo(answers, CHAT_MODELS.WeekDays);
    const isOtherCount =
      answers[index].mode_id === CHAT_MODELS.WorkoutDays &&
      (days?.value as number[])?.length !== answer.value;
    // Another number of days needs other days: they are asked at once.
    show({ answers, edited: days && isOtherCount ? answers.indexOf(days) : undefined });
  }

  const stepInInput = ({ asked, edited, answers, isSummary }: ChatView): ScriptStep | undefined => {
    if (!isSummary) return asked;
    return edited === undefined ? undefined : script[answers[edited].pointer];
  };

  /** Where the input starts. */
  function firstValue(step: ScriptStep): AnswerValue {
    const { edited, answers } = view;
    if (edited === undefined) return getDefaultValue(step, State.getUserInfo());
    const { value } = answers[edited];
    const count = answeredValue(answers, CHAT_MODELS.WorkoutDays);
    const isOutdated =
      step.model === CHAT_MODELS.WeekDays && count !== undefined && (value as number[]).length !== count;
    return isOutdated ? [] : value;
  }

  return {
    script,
    getView: () => view,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** What the input that shows now is given, if there is one. */
    getInput(): Omit<InputProps, 'onAnswer'> | undefined {
      const step = stepInInput(view);
      const { answers, birthDate, edited } = view;
      return step && { step, value: firstValue(step), isEditing: edited !== undefined, answers, birthDate };
    },

    /** Starts the conversation, or goes on with the one that was interrupted. */
    async open(): Promise<void> {
      isOpen = true;
      root.dispatch(setInfo({ fav_trainer: trainer.id }));
      blockRestarts();
      const stored = await readChatProgress(user.id).catch(() => undefined);
      if (!isOpen) return;
      if (stored) resume(stored);
      else showStep(placeFrom(script, 0, []));
    },
    close(): void {
      isOpen = false;
      clearTimeout(timer);
    },

    answer(given: GivenAnswer): void {
      const { edited } = view;
      const step = stepInInput(view);
      if (!step) return;
      const { value, suffix = '', birthDate = view.birthDate } = given;
      if (step.model === CHAT_MODELS.Name) {
        if (!String(value).trim()) return;
        noteName(String(value));
      }
      const value_text = answerText(step, given);
      const progress = view.progress + progressShare(step, State.getUserInfo());
      show({ progress, birthDate });
      if (edited === undefined) add({ value, value_text, suffix, pointer: place, mode_id: step.model });
      else change(edited, { value, value_text });
      save();
    },

    startProgram: () => show({ isSummary: true, asked: undefined }),

    /** Opens an earlier answer; undefined closes it unchanged. */
    edit(index?: number): void {
      if (index !== undefined) services.FacebookManager.event('Edit_info');
      show({ edited: index });
    },

    /** Keeps the answers in the profile; they are sent when the program is prepared. */
    confirm(): ChatResult {
      const { answers, birthDate } = view;
      const result = resultOf({ trainer, script, answers, birthDate, flow }, State.getUserInfo());
      root.dispatch(setInfo({ ...result.info }));
      services.FacebookManager.event('confirminfo');
      show({ progress: view.progress + 10 });
      return result;
    },
  };
}

export type Chat = ReturnType<typeof createChat>;
