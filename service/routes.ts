/*
 * Gathers the route tables of accounts, feeds, frame, game, meals, metrics, program and content
 * into one list, so that a new table takes effect for users of this list once it is imported and
 * entered here.
 */
import { accountRoutes } from './accounts/accountRoutes';
import { signInRoutes } from './accounts/signInRoutes';
import type { Routes } from './app';
import { contentRoutes } from './content/contentRoutes';
import { challengeRoutes } from './feeds/challengeRoutes';
import { feedRoutes } from './feeds/feedRoutes';
import { flashRoutes } from './feeds/flashRoutes';
import { peopleRoutes } from './feeds/peopleRoutes';
import { timelineRoutes } from './feeds/timelineRoutes';
import { controlRoutes } from './frame/controlRoutes';
import { startUpRoutes } from './frame/startUpRoutes';
import { gameRoutes } from './game/gameRoutes';
import { loyaltyRoutes } from './game/loyaltyRoutes';
import { mealRoutes } from './meals/mealRoutes';
import { metricRoutes } from './metrics/metricRoutes';
import { setRoutes } from './metrics/setRoutes';
import { followRoutes } from './program/followRoutes';
import { programRoutes } from './program/programRoutes';

/**
 * The order is part of the behaviour: `controlRoutes` must stay at the head, since its check on
 * foreign pages has to come before the other tables. Add new tables below it.
 */
export const routes: Routes[] = [
  // First, because it keeps foreign pages from everything below `/control/`.
  controlRoutes,
  startUpRoutes,
  signInRoutes,
  accountRoutes,
  programRoutes,
  followRoutes,
  mealRoutes,
  metricRoutes,
  setRoutes,
  gameRoutes,
  loyaltyRoutes,
  feedRoutes,
  flashRoutes,
  challengeRoutes,
  timelineRoutes,
  peopleRoutes,
  contentRoutes,
];
