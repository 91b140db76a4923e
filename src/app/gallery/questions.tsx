/*
 * Shows the building blocks of questionnaires with a few fixed choices. The texts are turned into
 * choice records once, when the module loads. Of all the samples only ChoicesList reacts to a
 * choice, through the state in QuestionsPart; the others get a callback that does nothing.
 */
import { useState } from 'react';
import type { NutritionChoice } from '../../api/records';
import { ExcludeFood } from '../../features/nutrition/questionnaires/bubbles/ExcludeFood';
import { ChoicesList, RamadanNutritionConfirmation } from '../../widgets/inputs';
import { Question, QuestionsProgress } from '../../widgets/questions';
import { Section } from './Section';
import { sample } from './sample';

const WORDS = sample(
  {
    question: 'اختار الأكل اللي مش عايزه',
    foods: ['لبن', 'سمك', 'مكسرات', 'فول', 'بيض'],
    often: ['كل يوم', 'ممكن تتكرر'],
  },
  {
    question: 'Which foods should we leave out?',
    foods: ['Milk', 'Fish', 'Nuts', 'Beans', 'Eggs'],
    often: ['Every day', 'They may repeat'],
  },
);
/**
 * A choice's value is its position, so Milk is 0 and Fish is 1. Both languages must therefore list
 * the foods in the same order.
 */
const FOODS: NutritionChoice[] = WORDS.foods.map((title, value) => ({ value, title }));
/**
 * Here the text goes into summary, not title as for the foods.
 */
const OFTEN: NutritionChoice[] = WORDS.often.map((summary, value) => ({ value, summary }));
/**
 * With this as onChoose, both ExcludeFood samples keep the first two foods selected whatever is
 * pressed.
 */
const ignore = () => undefined;

/** The components of questionnaires, and the question about fasting, which no screen uses yet. */
export function QuestionsPart() {
  // Starts at 0, "Every day". The type is unknown so that a value of whatever type a choice
  // carries can be stored.
  const [often, setOften] = useState<unknown>(0);
  return (
    <>
      <Section title="QuestionsProgress, Question">
        <QuestionsProgress progress={40} currentNum={3} totalNum={7} goBack={ignore} />
        <Question question={{ message: WORDS.question }} />
      </Section>
      <Section title="ExcludeFood">
        <ExcludeFood choices={FOODS} selectedChoices={FOODS.slice(0, 2)} onChoose={ignore} />
        <ExcludeFood choices={FOODS} selectedChoices={FOODS.slice(0, 2)} mealType="fixed" onChoose={ignore} />
      </Section>
      <Section title="ChoicesList">
        <ChoicesList
          ui_type="row"
          target_prop="often"
          choices={OFTEN}
          selectedChoices={[{ target_prop: 'often', value: often }]}
          onChoice={({ value }) => setOften(value)}
        />
      </Section>
      <Section title="RamadanNutritionConfirmation">
        <RamadanNutritionConfirmation userType="ramadan" onPressContinue={ignore} />
      </Section>
    </>
  );
}
