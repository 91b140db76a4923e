/*
 * Loads the nutrition questions and samples into the store, and notes there that the questions
 * were answered. Both loads resolve to a boolean and set no error handler of their own.
 */
import { API } from '../../api/API';
import type { Action, Deferred } from '../types';
import { askOnce, request } from './protocol';

export const getNutrQuestions = (): Deferred<Promise<boolean>> => (dispatch) =>
  askOnce('nutrition questions', () =>
    request(dispatch, {
      call: () => API.GetNutrQuestions(),
      onSuccess: (nutr_questions) => dispatch({ type: 'GET_NUTR_QUESTIONS', nutr_questions }),
    }),
  );

export const getNutrSamples = (): Deferred<Promise<boolean>> => (dispatch) =>
  request(dispatch, {
    call: () => API.GetNutrSamples(),
    onSuccess: (nutr_samples) => dispatch({ type: 'GET_NUTR_SAMPLES', nutr_samples }),
  });

/**
 * Sets the flag in the store only; the answers aren't sent from here.
 */
export const nutrQuestionAnswered = (): Action => ({
  type: 'NUTR_QUESTIONS_ANSWERED',
  nutrQuestionsAnswered: true,
});
