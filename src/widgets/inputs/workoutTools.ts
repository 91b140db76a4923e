import { type TextKey, translate } from '../../i18n';
import { State } from '../../store/state';
import type { PictureSource } from '../../ui';
import { IMAGES } from '../../ui/assets';

/** The service's name for a piece of equipment. Upper and lower case matter. */
export type Tool = string;

export const NO_EQUIPMENT: Tool = 'No Equipment';

/** Hidden where the user chooses equipment. */
export const HIDDEN_TOOLS: readonly Tool[] = ['Yoga mat', 'Water bottle'];

export interface ToolTile {
  value: Tool;
  label: TextKey;
  picture?: PictureSource;
}

export const TOOLS: readonly ToolTile[] = [
  { value: NO_EQUIPMENT, label: 'WorkoutToolsCarousel.noEqueipment' },
  { value: 'Dumbbells', label: 'dumbbell.text', picture: IMAGES.Dumblell },
  { value: 'kettlebell', label: 'kettle.bell.text', picture: IMAGES.Kettlebell },
  { value: 'Bar', label: 'bar.text', picture: IMAGES.Bar },
  { value: 'Resistance-band', label: 'resistance.band.text', picture: IMAGES.Resistance },
  { value: 'Water bottle', label: 'water.bottle', picture: IMAGES.waterBottle },
  { value: 'Yoga mat', label: 'yoga.mat.text', picture: IMAGES.littleCarpet },
  { value: 'Pull up bar', label: 'pull.up.bar.text', picture: IMAGES.Pullups },
  { value: 'Treadmill', label: 'treadmill.text', picture: IMAGES.Treadmill },
  { value: 'Stationary Bike', label: 'stationary.bike.text', picture: IMAGES.StationaryBike },
  { value: 'Elliptical machine', label: 'elliptical.machine.text', picture: IMAGES.EllipticalMachine },
];

const tile = (value: Tool): ToolTile => TOOLS.find((tool) => tool.value === value) as ToolTile;

/** Body weight and free weights: a program needs one of them. */
export const REQUIRED_TOOLS: readonly ToolTile[] = [
  { value: NO_EQUIPMENT, label: 'body.weight.text' },
  ...State.requiredTools.map(tile),
];

export const OTHER_TOOLS: readonly ToolTile[] = [
  'Treadmill',
  'Pull up bar',
  'Stationary Bike',
  'Elliptical machine',
  'Yoga mat',
].map(tile);

/** The names of tools, as on the tiles. */
export const toolNames = (tools: readonly Tool[]): string[] =>
  [...REQUIRED_TOOLS, ...OTHER_TOOLS]
    .filter(({ value }) => tools.includes(value))
    .map(({ label }) => translate(label));

export const isRequired = (value: Tool): boolean => REQUIRED_TOOLS.some((tool) => tool.value === value);

/** The tools in `WorkoutToolsCarousel` after a tap. No equipment excludes all others. */
export function toggleTool(chosen: readonly Tool[], value: Tool): Tool[] {
  if (value === NO_EQUIPMENT) return [NO_EQUIPMENT];
  const next = chosen.includes(value) ? chosen.filter((tool) => tool !== value) : [...chosen, value];
  return next.length > 1 ? next.filter((tool) => tool !== NO_EQUIPMENT) : next;
}

/**
 * The tools in `AdvancedWorkoutTools` after a tap. No equipment excludes only the other required tools. It is chosen
 * again when none of them is left, unless `needsWeights` is set.
 */
export function toggleAdvancedTool(chosen: readonly Tool[], value: Tool, needsWeights: boolean): Tool[] {
  const others = chosen.filter((tool) => !isRequired(tool));
  if (value === NO_EQUIPMENT) return chosen.includes(value) ? [...chosen] : [NO_EQUIPMENT, ...others];
  let next = chosen.includes(value) ? chosen.filter((tool) => tool !== value) : [...chosen, value];
  if (isRequired(value) && next.length > 1) next = next.filter((tool) => tool !== NO_EQUIPMENT);
  return next.some(isRequired) || needsWeights ? next : [...next, NO_EQUIPMENT];
}
