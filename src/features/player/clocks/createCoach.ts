import type { VoicePromptSet } from '../../../helpers/voicePrompts';

/** Names of the sections as the service sends them, whatever the user's language. */
const SECTIONS = { warmUp: 'تسخين', main: 'التمرين الرئيسي', coolDown: 'بعد التمرين' };

export interface CoachedStep {
  isRest: boolean;
  sectionName?: string;
  /** Position of the last exercise within the main section, from 0. */
  lastMainIndex: number;
}

/** How many exercises of the current section were shown before. 0 for the other sections. */
type Counts = Record<keyof typeof SECTIONS, number>;

const PARTS = Object.keys(SECTIONS) as (keyof typeof SECTIONS)[];

function choosePrompt(
  sounds: VoicePromptSet,
  { isRest, sectionName, lastMainIndex }: CoachedStep,
  counts: Counts,
): string | undefined {
  if (sectionName === SECTIONS.coolDown && counts.coolDown === 0) return sounds.cool1;
  if (isRest) return sounds.rest();
  if (sectionName === SECTIONS.warmUp && counts.warmUp === 0) return sounds.warmup1;
  if (sectionName !== SECTIONS.main) return undefined;
  if (counts.main === 0) return sounds.main1;
  if (counts.main === 3) return sounds.main4;
  return counts.main === lastMainIndex ? sounds.mainLast : undefined;
}

/** The returned function gives the voice prompt for the next step, if there is one. */
export function createCoach(sounds?: VoicePromptSet | null) {
  const counts: Counts = { warmUp: 0, main: 0, coolDown: 0 };
  let last: CoachedStep | undefined;
  return (step: CoachedStep): string | undefined => {
    const isNews = step.isRest !== last?.isRest || step.sectionName !== last.sectionName;
    last = step;
    // Before the step is counted: the prompt depends on what came before.
    const prompt = sounds && isNews ? choosePrompt(sounds, step, counts) : undefined;
    if (!step.isRest)
      for (const part of PARTS) counts[part] = step.sectionName === SECTIONS[part] ? counts[part] + 1 : 0;
    return prompt;
  };
}
