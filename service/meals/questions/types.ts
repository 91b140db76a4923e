/*
 * Describes questions and choices before a language is chosen, with Words in place of the records'
 * finished texts.
 */
import type { NutritionChoice, NutritionQuestion } from '../../../src/api/records';
import type { Words } from '../../words';

/**
 * Removed from the record's type so that Choice can declare desc and sub_title anew as Words.
 */
type ShownByChoice = 'title' | 'summary' | 'desc' | 'sub_title';
type ShownByQuestion = 'message' | 'subMessage' | 'title' | 'summary' | 'choices';

export interface Choice extends Omit<NutritionChoice, ShownByChoice> {
  words: Words;
  /** Shown in the settings, where there is less room. */
  short?: Words;
  desc?: Words;
  sub_title?: Words;
}

export interface Question extends Omit<NutritionQuestion, ShownByQuestion> {
  message: Words;
  subMessage?: Words;
  title?: Words;
  summary: Words;
  choices: readonly Choice[];
}
