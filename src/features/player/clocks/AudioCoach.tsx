/** Speaks the voice prompts of the workout, and holds the sheet that turns them off. */
export const AudioCoach = () => null;
