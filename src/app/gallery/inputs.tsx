/*
 * Draws the chat's input for each known model, followed by the day, equipment and selection inputs
 * with fixed props. Each question gets the same choices and the same earlier answer, and prints
 * what it hands back. Answers stay in their own question, so none affects another.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getDefaultValue } from '../../features/chat/answers';
import { INPUTS } from '../../features/chat/inputs';
import type { ChatAnswer } from '../../features/chat/inputs/types';
import { CHAT_MODELS } from '../../features/chat/models';
import { AppColors, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { HIDDEN_TOOLS, QuizWeekDays, SelectionCard, WorkoutToolsCarousel } from '../../widgets/inputs';
import { Section } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  // As in the chat's panel.
  panel: {
    marginHorizontal: -rw(16),
    paddingHorizontal: rw(16),
    paddingTop: rh(16),
    paddingBottom: rh(20),
    backgroundColor: AppColors.fullwhite,
  },
});

const CHOICES = sample(['قصيرة', 'متوسطة', 'طويلة'], ['Short', 'Medium', 'Long']);
/**
 * Stands for a question answered earlier, with 4 workout days, for inputs that look at previous
 * answers.
 */
const ANSWERS = [{ mode_id: CHAT_MODELS.WorkoutDays, value: 4 }] as ChatAnswer[];

/**
 * A model without an entry in INPUTS renders nothing, not even its title.
 */
function Question({ name, model }: { name: string; model: number }) {
  // Holds the answer as JSON, so its type stays visible: the number 4 prints as 4 and the text 4
  // in quotes. Even an empty text prints as two quotes, which tells it apart from no answer yet.
  const [answer, setAnswer] = useState('');
  const step = { model, choices: CHOICES };
  const Input = INPUTS[model];
  return (
    Input && (
      <Section title={name}>
        <TrivonaView testID={name} style={styles.panel}>
          <Input
            step={step}
            value={getDefaultValue(step, {})}
            answers={ANSWERS}
            onAnswer={(given) => setAnswer(JSON.stringify(given))}
          />
        </TrivonaView>
        {Boolean(answer) && <TrivonaText testID="answer">{answer}</TrivonaText>}
      </Section>
    )
  );
}

/** The inputs of the chat's questions, and those for days and equipment in the workout settings. */
export const InputsPart = () => (
  <>
    {Object.entries(CHAT_MODELS).map(([name, model]) => (
      <Question key={name} name={name} model={model} />
    ))}
    <Section title="QuizWeekDays">
      <QuizWeekDays withTitle />
    </Section>
    <Section title="WorkoutToolsCarousel">
      <WorkoutToolsCarousel />
      <WorkoutToolsCarousel grid withTitle={false} preChoices={['Bar']} ignoreTools={HIDDEN_TOOLS} />
      <WorkoutToolsCarousel exclusionMode disabled withTitle={false} preChoices={['Bar', 'Yoga mat']} />
    </Section>
    <Section title="SelectionCard">
      <SelectionCard selected userProgram disabled title={CHOICES[0]} description={CHOICES[1]} />
      <SelectionCard title={CHOICES[1]} description={CHOICES[2]} />
    </Section>
  </>
);
