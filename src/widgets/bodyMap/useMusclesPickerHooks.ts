/*
 * Holds the state of one body map and works out how to paint it. Gender and side choose a figure,
 * and the muscle entries become pairs of colours keyed by gradient id. `gradientId`, `stopColor`
 * and `endColor` describe the gradients, while `muscleColor` makes a shape refer to its own.
 * Rotating clears the selection and switches the figure, which computes the colours again. A tap
 * on a muscle sets the selection that `strokeColor` outlines.
 */
import { useId, useMemo, useState } from 'react';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { AppColors } from '../../ui';
import {
  femaleBackMuscles,
  femaleBackMusclesColors,
  femaleFrontMuscles,
  femaleFrontMusclesColors,
  maleBackMuscles,
  maleBackMusclesColors,
  maleFrontMuscles,
  maleFrontMusclesColors,
} from './figures';
import { BODY_MUSCLES } from './muscles';
import type { BodyMapGradient, BodyMapPath, BodySide, MinMaxColors, MuscleColorEntry } from './types';

interface Figure {
  paths: readonly BodyMapPath[];
  colors: readonly BodyMapGradient[];
}

/**
 * Also the fallback for a gender or side without a figure, so it has a name of its own.
 */
const maleFront: Figure = { paths: maleFrontMuscles, colors: maleFrontMusclesColors };
const FIGURES: Record<string, Figure> = {
  'male front': maleFront,
  'male back': { paths: maleBackMuscles, colors: maleBackMusclesColors },
  'female front': { paths: femaleFrontMuscles, colors: femaleFrontMusclesColors },
  'female back': { paths: femaleBackMuscles, colors: femaleBackMusclesColors },
};

const STEP = 0.1;
const NEUTRAL = AppColors.gray_20;

/** The colours of each gradient in a figure, by its id. If a muscle has two entries, the later one counts. */
function coloursOf(paths: readonly BodyMapPath[], entries: readonly MuscleColorEntry[]) {
  const byMuscle = new Map<number | null, MuscleColorEntry['colors'] | undefined>(
    entries.map(({ muscle_id, colors }) => [muscle_id, colors]),
  );
  const coloured = paths.filter((shape) => shape.muscle_id !== null && byMuscle.has(shape.muscle_id));
  return Object.fromEntries(coloured.map((shape) => [shape.fill, byMuscle.get(shape.muscle_id)]));
}

const isMuscle = ({ id }: BodyMapPath) => id !== BODY_MUSCLES.head && id !== BODY_MUSCLES.disabled;

export interface MusclesPickerState {
  muscles?: readonly MuscleColorEntry[];
  /** Used instead of `muscles` when the map is disabled. */
  disabledMuscles?: readonly MuscleColorEntry[];
  /** The side shown first. */
  position?: BodySide;
  /** By default the user's. */
  gender?: string;
  defaultScale?: number;
  disabled?: boolean;
  minMaxColors?: MinMaxColors | null;
}

/**
 * One shared array, so that `entries` keeps its identity between renders. A new `[]` each time
 * would make the memo below run again on every render.
 */
const NONE: readonly MuscleColorEntry[] = [];

export function useMusclesPickerHooks(props: MusclesPickerState) {
  const { disabled = false, minMaxColors, gender = State.getUserGender() } = props;
  const [scale, setScale] = useState(props.defaultScale || 1);
  const [skeletonPosition, setSkeletonPosition] = useState(props.position);
  const [selectedMuscles, setSelectedMuscles] = useState<BodyMapPath>();
  // Makes the gradient ids unique: in a browser, two maps of the same figure share one document.
  const map = useId().replace(/\W/g, '');

  const entries = (disabled ? props.disabledMuscles : props.muscles) ?? NONE;
  const musclesInfo = useMemo(() => {
    // Without a position the key ends in 'undefined' and finds nothing: the male front is drawn,
    // without the muscles' own colours.
    const figure = FIGURES[`${gender} ${skeletonPosition}`];
    const { paths, colors } = figure ?? maleFront;
    return { paths, colors, customColors: figure ? coloursOf(paths, entries) : {} };
  }, [gender, skeletonPosition, entries]);

  // `||` lets an empty colour fall through as well: first the muscle's own, then `minColor`, then
  // the neutral gray.
  const colorAt = (stop: 0 | 1) => (gradient: string) =>
    musclesInfo.customColors[gradient]?.[stop] || minMaxColors?.minColor || NEUTRAL;

  return {
    scale,
    increaseScale: () => setScale((value) => value + STEP),
    // Stops at one step: from 0.1 the difference is 0, so 0.1 stays.
    decreaseScale: () => setScale((value) => Math.max(value - STEP, STEP)),
    skeletonPosition,
    onRotate: () => {
      setSelectedMuscles(undefined);
      // If no side was set, the first turn leads to the front.
      setSkeletonPosition((side) => (side === 'front' ? 'back' : 'front'));
    },
    selectedMuscles,
    onSelectMuscle: (shape: BodyMapPath) => {
      if (disabled || !isMuscle(shape)) return;
      services.FacebookManager.event('clickontargetmuscle', { musclegroup: shape.id });
      setSelectedMuscles(shape);
    },
    musclesInfo,
    // Must build the same id as `muscleColor`, or the shapes would refer to gradients that don't
    // exist.
    gradientId: (gradient: string) => `${map}${gradient}`,
    muscleColor: (shape: BodyMapPath) => {
      if (shape.id === BODY_MUSCLES.head) return AppColors.gray60;
      return isMuscle(shape) ? `url(#${map}${shape.fill})` : NEUTRAL;
    },
    stopColor: colorAt(0),
    endColor: colorAt(1),
    // Compares the muscle, not the shape, so all shapes of the selected muscle get the outline.
    strokeColor: ({ id }: BodyMapPath) => (id === selectedMuscles?.id ? AppColors.black100 : undefined),
  };
}
