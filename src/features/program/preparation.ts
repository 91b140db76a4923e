import type { Program, UserInfo } from '../../api/records';
import { getFlashes, getNutrSamples, programMatch, setInfo, updateUserInfo } from '../../store/actions';
import { clearChatProgress, saveChatProgress } from '../../store/chatProgress';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { ChatResult } from '../chat';

/** Both in milliseconds after the program was found. */
const SAMPLES_AFTER = 10_000;
const OPENS_AFTER = 15_000;

export type Phase = 'working' | 'failed' | 'notFound';

/**
 * A sign-up after the questionnaire has written these fields. The profile has their right values, not the
 * questionnaire.
 */
const WRITTEN_BY_SIGN_UP = [
  'reg_method',
  'name',
  'email',
  'mobile',
  'already_registered',
  'entity_id',
  'specialUser',
] as const;

/** What is matched and saved: the answers of the questionnaire, or without any the current profile. */
function answersOf(answered: UserInfo | undefined): UserInfo {
  const present = State.getUserInfo();
  const written = WRITTEN_BY_SIGN_UP.map((field) => [field, present[field]]);
  return { ...(answered ?? present), ...Object.fromEntries(written) };
}

interface Preparation {
  /** The outcome of the questionnaire. */
  result?: ChatResult;
  onPhase: (phase: Phase) => void;
  /** Called when the program is saved and the user has seen what it is made of. */
  onReady: (program: Program) => void;
}

/** Finds the program that fits, then saves it with the answers. A failed step can be tried again. */
export function createPreparation({ result, onPhase, onReady }: Preparation) {
  const info = answersOf(result?.info);
  const { id } = State.getUser();
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let isOver = false;
  let isRunning = false;
  let found: { program: Program; at: number } | undefined;

  const after = (milliseconds: number, step: () => void) =>
    void timers.add(setTimeout(() => !isOver && step(), milliseconds));

  /** If the app were killed now, users who answered before signing up would have to answer again. */
  function keepAnswers({ script, answers, info: { birthDate } }: ChatResult): void {
    const progress = { question: script.at(-1) ?? null, answers, progressValue: 100, birthDate };
    saveChatProgress(id, progress).catch(() => undefined);
  }

  async function match(): Promise<void> {
    // An earlier match must not count as this one.
    State.resetStateValue('premiumProgram', null);
    const isAnswered = await root.dispatch(programMatch(info));
    const program = State.getPremiumProgram(false);
    if (!isAnswered || !program) return;
    found = { program, at: Date.now() };
    info.finish_wizard = true;
    if (program.id !== 0) info.selected_program = program.id;
  }

  /**
   * The profile shows the answers at once, but `finish_wizard` only counts when they are saved: an app that is killed
   * before has to return to the questions.
   */
  async function save(): Promise<boolean> {
    const { finish_wizard = false } = State.getUserInfo();
    const saving = root.dispatch(updateUserInfo(info));
    root.dispatch(setInfo({ finish_wizard }));
    const isSaved = await saving;
    if (isSaved) root.dispatch(setInfo({ finish_wizard: true }));
    return isSaved;
  }

  async function run(): Promise<void> {
    // A second press.
    if (isRunning) return;
    isRunning = true;
    onPhase('working');
    if (!found) await match();
    const isSaved = found && !isOver && (await save());
    isRunning = false;
    if (isOver) return;
    if (!found || !isSaved) {
      onPhase('failed');
      return;
    }
    // After a failure the next questionnaire just starts with the old answers.
    clearChatProgress(id).catch(() => undefined);
    const { program, at } = found;
    if (program.id === 0) {
      onPhase('notFound');
      return;
    }
    root.dispatch(getFlashes());
    const left = (wait: number) => Math.max(at + wait - Date.now(), 0);
    after(left(SAMPLES_AFTER), () => root.dispatch(getNutrSamples()));
    after(left(OPENS_AFTER), () => onReady(program));
  }

  if (result) keepAnswers(result);

  return {
    run,
    end(): void {
      isOver = true;
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
