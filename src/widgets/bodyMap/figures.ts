/*
 * Gives the JSON drawings of the four bodies their types, as a list of shapes and a list of
 * gradients for each.
 */
import femaleBack from '../../../assets/bodyMap/femaleBack.json';
import femaleFront from '../../../assets/bodyMap/femaleFront.json';
import maleBack from '../../../assets/bodyMap/maleBack.json';
import maleFront from '../../../assets/bodyMap/maleFront.json';
import type { BodyMapGradient, BodyMapPath } from './types';

// Drawn and written by tools/bodyMap.
export const maleFrontMuscles = maleFront.muscles as BodyMapPath[];
/**
 * Gradients fit their type as imported. The shapes need a cast, which checks little, so a changed
 * drawing should pass `figures.test.ts`.
 */
export const maleFrontMusclesColors: BodyMapGradient[] = maleFront.colors;
export const maleBackMuscles = maleBack.muscles as BodyMapPath[];
export const maleBackMusclesColors: BodyMapGradient[] = maleBack.colors;
export const femaleFrontMuscles = femaleFront.muscles as BodyMapPath[];
export const femaleFrontMusclesColors: BodyMapGradient[] = femaleFront.colors;
export const femaleBackMuscles = femaleBack.muscles as BodyMapPath[];
export const femaleBackMusclesColors: BodyMapGradient[] = femaleBack.colors;
