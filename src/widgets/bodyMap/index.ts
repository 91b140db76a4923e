export { MusclesPicker, type MusclesPickerProps } from './MusclesPicker';
export { BODY_MUSCLES, MuscleId } from './muscles';
export type { BodyMapPath, BodySide, MinMaxColors, MuscleColorEntry } from './types';
