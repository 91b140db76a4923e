import { getModel, getSpecificModel, type StepModels } from '../../helpers/plan/models';
import type { ScreenNavigation } from '../../widgets/screen';
import type { Player, PlayerStore } from './contract';
import { createExits } from './createExits';
import { createMoves } from './createMoves';
import { createStore } from './createStore';
import { openPlayer } from './openPlayer';
import type { PlayerParams } from './routes';
import { startState } from './startState';

/** Caches the models, because each is a copy of its exercise. They are made anew when the day changes. */
function createModels({ getState }: PlayerStore): Pick<Player, 'getModel' | 'getSpecificModel'> {
  let day: object | undefined;
  const models = new Map<number, StepModels>();
  const shownDay = () => ({ ...getState(), trainerId: getState().sub.program?.trainer?.id });
  return {
    getModel(index = getState().index) {
      const { payload } = getState();
      if (payload !== day) models.clear();
      day = payload;
      const model = models.get(index) ?? getModel(shownDay(), index);
      models.set(index, model);
      return model;
    },
    getSpecificModel: (index) => getSpecificModel(shownDay(), index),
  };
}

/** The logic of a workout from the first step to the last, without components and clocks. */
export function createPlayer(params: PlayerParams, navigation: ScreenNavigation): Player {
  const missingMedia: number[] = [];
  const first = startState(params, (elementId) => missingMedia.push(elementId));
  const store = createStore(params, first);
  const moves = createMoves(store);
  const exits = createExits(store, moves, navigation);
  return {
    ...store,
    ...createModels(store),
    ...moves,
    ...exits,
    open: () => openPlayer(store, exits, missingMedia),
  };
}
