/*
 * Shows what a program helps with, as a row of cards with an icon and a text. The goal keys come
 * from the store, and a table turns each into a card, with a variant for women where one is
 * defined. Unknown keys are dropped before rendering, so the cards and their margins depend only
 * on the goals that remain.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import { COLORS, generateShadow, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { parts } from './parts';

const { rh, rw } = Responsive;

/**
 * The cards share the row equally. Those at odd positions have a margin on both sides, so with
 * three cards the middle one makes both gaps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(8),
    minHeight: rh(100),
    padding: rw(8),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g100,
    backgroundColor: 'white',
    ...generateShadow(2),
    shadowOpacity: 0.1,
  },
  even: { marginHorizontal: rw(8) },
  text: { ...letters('Bold', 14, '#383838'), textAlign: 'center' },
});

interface Goal {
  text: TextKey;
  icon: IconKey;
}

/**
 * The male entry is required because it is also the fallback. A female entry is needed only where
 * the text or the icon differs: for increaseMuscle it is the icon alone.
 */
const GOALS: Record<string, { male: Goal; female?: Goal }> = {
  fatlose: { male: { text: 'program.helps.to.fatlose.card.text', icon: 'FatLoseSVG' } },
  stamina: { male: { text: 'program.helps.to.stamina.card.text', icon: 'StaminaSVG' } },
  buildMuscle: {
    male: { text: 'program.helps.to.buildMuscle.card.text', icon: 'UpStatisticsSVG' },
    female: { text: 'program.enhance.body.shape.text', icon: 'WomanFitnessSVG' },
  },
  increaseMuscle: {
    male: { text: 'program.helps.to.increaseMuscle.card.text', icon: 'MuscleSVG' },
    female: { text: 'program.helps.to.increaseMuscle.card.text', icon: 'IncreaseMuscleFemaleSVG' },
  },
  sixPackAbs: { male: { text: 'program.helps.to.sixPackAbs.card.text', icon: 'SixPackAbsSVG' } },
};

function goalOf(key: string): Goal | undefined {
  // Looks at the table's own keys only, so a name inherited from Object.prototype, such as
  // toString, counts as unknown.
  const goal = Object.hasOwn(GOALS, key) ? GOALS[key] : undefined;
  // For a female user buildMuscle gives the female variant, while stamina has none and falls
  // through to the male one. An unknown key ends as undefined, which the caller filters out.
  return (State.getUserGender() === 'female' && goal?.female) || goal?.male;
}

/** What the program is good for. Goals that this version doesn't know are left out. */
export function PlanHelpsTo() {
  const goals = State.getUserCurrentProgramGoalsIcons()
    .map(goalOf)
    .filter((goal) => goal !== undefined);
  // Checked after the filter, so a list of nothing but unknown goals also hides the section
  // instead of leaving a title without cards.
  if (!goals.length) return null;
  return (
    <TrivonaView style={parts.section}>
      <TrivonaText accessibilityRole="header" style={parts.title}>
        {translate('planHelpsTo.title')}
      </TrivonaText>
      <TrivonaView style={styles.row}>
        {goals.map(({ text, icon }, position) => {
          const Icon = SVG[icon];
          return (
            <TrivonaView key={text} style={[styles.card, position % 2 === 1 && styles.even]}>
              <Icon width={rw(30)} height={rw(30)} fill={COLORS.orange.o500} />
              <TrivonaText style={styles.text}>{translate(text)}</TrivonaText>
            </TrivonaView>
          );
        })}
      </TrivonaView>
    </TrivonaView>
  );
}
