export { MusclesPicker, type MusclesPickerProps } from './MusclesPicker';
export { BODY_MUSCLES, MuscleId, muscleText } from './muscles';
export type { BodyMapPath, BodySide, MinMaxColors, MuscleColorEntry } from './types';
