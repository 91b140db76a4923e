export type * from './challenges';
export type * from './feeds';
export type * from './metrics';
export type * from './nutrition';
export { MEAL_IDS } from './nutrition';
export type * from './program';
export { SECTION_IDS } from './program';
export type * from './startup';
export type * from './user';
