/*
 * Shows four buttons as a radio group, one for each possible count of reminders a day. It keeps no
 * state: the parent passes the chosen count and gets the index of the pressed button. The two
 * differ by one, so the parent has to add 1 before it passes the choice back.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * The order carries the meaning, since the place of a label gives its count: the first stands for
 * 1, the fourth for 4.
 */
const LABELS: TextKey[] = [
  'Profile.WS.countsOfReminding.0',
  'Profile.WS.countsOfReminding.1',
  'Profile.WS.countsOfReminding.2',
  'Profile.WS.countsOfReminding.3',
];

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: rh(12) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48%',
    minHeight: 48,
    padding: rw(8),
    borderRadius: rw(12),
    backgroundColor: COLORS.gray.g100,
  },
  chosen: { backgroundColor: COLORS.primary.orange },
  text: letters('Regular', 15, COLORS.text.t500),
  chosenText: letters('Bold', 15, COLORS.primary.white),
});

interface ReminderBtnsListProps {
  /** Called with the index of the button, from 0. */
  onPress: (index: number) => void;
  /** The chosen count, from 1. */
  selected: number;
}

/** How many times a day. */
export const ReminderBtnsList = ({ onPress, selected }: ReminderBtnsListProps) => (
  <TrivonaView
    role="radiogroup"
    aria-label={translate('Profile.WS.countsOfRemindingWater')}
    style={styles.list}
  >
    {LABELS.map((label, index) => {
      // With 4 selected, the button with index 3 is the chosen one. A count outside 1 to 4 leaves
      // all of them unchosen.
      const isChosen = index + 1 === selected;
      return (
        <TrivonaPressable
          key={label}
          role="radio"
          aria-checked={isChosen}
          style={[styles.button, isChosen && styles.chosen]}
          onPress={() => onPress(index)}
        >
          <TrivonaText style={isChosen ? styles.chosenText : styles.text}>{translate(label)}</TrivonaText>
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);
