/*
 * Translates the question tables into records of one language, passing each question and its
 * choices through a mapper that already knows the language.
 */
import type { NutritionChoice, NutritionQuestion } from '../../../src/api/records';
import { type Language, say } from '../../words';
import { diverseQuestions } from './diverse';
import { fixedQuestions } from './fixed';
import type { Choice, Question } from './types';

/**
 * Without a short text the summary repeats the title, as for '5' meals a day. A missing desc or
 * sub_title stays missing instead of becoming an undefined field.
 */
const choiceIn =
  (language: Language) =>
  ({ words, short = words, desc, sub_title, ...choice }: Choice): NutritionChoice => ({
    ...choice,
    title: say(words, language),
    summary: say(short, language),
    ...(desc && { desc: say(desc, language) }),
    ...(sub_title && { sub_title: say(sub_title, language) }),
  });

/**
 * Fields not named here pass through unchanged, so a new field of Words must be named, or it would
 * stay untranslated.
 */
const questionIn =
  (language: Language) =>
  ({ message, subMessage, title, summary, choices, ...question }: Question): NutritionQuestion => ({
    ...question,
    message: say(message, language),
    summary: say(summary, language),
    ...(subMessage && { subMessage: say(subMessage, language) }),
    ...(title && { title: say(title, language) }),
    choices: choices.map(choiceIn(language)),
  });

/** `withFixed`: whether the fixed meal plan is offered. Only then are its questions asked. */
export const createQuestions = (language: Language, withFixed: boolean): NutritionQuestion[] =>
  [...diverseQuestions, ...(withFixed ? fixedQuestions : [])].map(questionIn(language));
