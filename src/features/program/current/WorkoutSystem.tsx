/*
 * Tells the user's current way of training in two facts and a paragraph, above a button to change
 * it. Everything hangs on one key taken from the user's info: it selects the paragraph, and
 * without a paragraph nothing is drawn. Callers can ask hasWorkoutSystem beforehand, which looks
 * the same key up in the same map, so both answers agree.
 */
import { StyleSheet } from 'react-native';
import { getWorkoutPeriod } from '../../../helpers/workoutTexts';
import { Dict, getIndianNumber, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import {
  letters,
  Responsive,
  StickyBottomButton,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  root: { paddingVertical: 10, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: rh(62) },
  picture: { width: 52, height: 52 },
  words: { flex: 1, ...letters('Regular', 14, '#383838'), ...text.alignStart },
  value: letters('Bold', 14, '#383838'),
  divider: { height: 0.5, marginStart: 62, backgroundColor: '#e7e7e7' },
  paragraph: {
    ...letters('Regular', 14, '#515151'),
    ...text.alignStart,
    marginTop: rh(16),
    marginBottom: 25,
  },
  button: { width: rw(224), borderRadius: rw(40) },
});

/**
 * These two texts are constants because two keys each share them in the map below.
 */
const FUNCTIONAL: TextKey = 'new.program.details.workout.data.functional.paragraph';
const BODY_BUILDING: TextKey = 'new.program.details.workout.data.body.building.paragraph';

/** The text about each place and style of training. */
const PARAGRAPHS = new Map<string | undefined, TextKey>([
  ['home', 'new.program.details.workout.data.home.paragraph'],
  ['functional', FUNCTIONAL],
  ['functional training', FUNCTIONAL],
  ['bodybuilding', BODY_BUILDING],
  ['gym', BODY_BUILDING],
  ['calisthenics', 'new.program.details.workout.data.calisthenics.paragraph'],
]);

/**
 * The preference wins over the place, and an empty preference falls through to the place. An
 * unknown preference doesn't: "swimming" at "home" finds no paragraph, although "home" has one.
 */
function styleOfUser(): string | undefined {
  const { pref, place } = State.getUserInfo();
  return pref || place;
}

/** Whether there is a text about the way the user trains. */
export const hasWorkoutSystem = (): boolean => PARAGRAPHS.has(styleOfUser());

/** `training_target` is an Arabic text. */
function workoutLength(): string {
  // The default covers a missing target, which then gives an empty value instead of failing.
  const { training_target = '' } = State.getUserInfo();
  // Other languages show the stored text itself, passed through getIndianNumber. An empty target
  // takes this way in English too.
  if (!State.isEnglish() || !training_target) return getIndianNumber(training_target);
  // English can't show the Arabic text, so it gets the period and a translated unit, such as "41 -
  // 60 min".
  return `${getWorkoutPeriod()} ${translate('Minutes.text')}`;
}

interface FactProps {
  picture: typeof IMAGES.muscleCircleIcon;
  name: TextKey;
  value: string;
}

/**
 * One row with a picture and a line below it. The space after the name keeps it apart from the
 * bold value, which is nested in the same text so that both wrap together.
 */
const Fact = ({ picture, name, value }: FactProps) => (
  <>
    <TrivonaView style={styles.row}>
      <TrivonaImage source={picture} style={styles.picture} />
      <TrivonaText style={styles.words}>
        {`${translate(name)} `}
        <TrivonaText style={styles.value}>{value}</TrivonaText>
      </TrivonaText>
    </TrivonaView>
    <TrivonaView style={styles.divider} />
  </>
);

/** How the user trains, with a button to change it. */
export function WorkoutSystem({ onChange }: { onChange: () => void }) {
  const style = styleOfUser();
  const paragraph = PARAGRAPHS.get(style);
  // Leaves out the whole block, button included, for an unknown way of training.
  if (!paragraph) return null;
  return (
    <TrivonaView style={styles.root}>
      <Fact
        picture={IMAGES.muscleCircleIcon}
        name="new.program.details.current.program"
        value={Dict.TranslatePref(style)}
      />
      <Fact picture={IMAGES.fastLoseIcon} name="new.program.details.workout.system" value={workoutLength()} />
      <TrivonaText style={styles.paragraph}>{translate(paragraph)}</TrivonaText>
      <StickyBottomButton
        text={translate('new.program.details.change.workout.system.btn.text')}
        style={styles.button}
        onPress={onChange}
      />
    </TrivonaView>
  );
}
