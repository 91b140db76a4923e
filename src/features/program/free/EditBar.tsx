/*
 * Shows in a row of small bars what the program rests on: the training, the nutrition goal and the
 * level. The parent decides which bars appear by passing their callbacks or values, and the texts
 * come from the user's info in the store. The bars change nothing themselves; a press on an edit
 * icon just calls the parent back.
 */
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../i18n';
import { State } from '../../../store';
import {
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rw } = Responsive;
const text = typography();

/**
 * The touch style pairs its padding with an equal negative margin, which enlarges the area for the
 * finger around the icon without taking more room in the bar.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', gap: rw(8) },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#f7f7f7',
  },
  words: { flex: 1 },
  value: { ...letters('Bold', 13, '#383838'), ...text.alignStart },
  label: { ...letters('Regular', 12, '#6d6d6d'), ...text.alignStart },
  touch: { padding: rw(12), margin: -rw(12) },
  icon: { width: rw(20), height: rw(20) },
  divider: { width: 1, backgroundColor: '#eaeaea' },
});

interface BarProps {
  label: string;
  value: string;
  onEdit?: () => void;
}

/**
 * Without onEdit the bar is plain text. The icon has no words, so its accessibility label joins
 * the edit text with the bar's label.
 */
const Bar = ({ label, value, onEdit }: BarProps) => (
  <TrivonaView style={styles.bar}>
    <TrivonaView style={styles.words}>
      <TrivonaText style={styles.value}>{value}</TrivonaText>
      <TrivonaText style={styles.label}>{label}</TrivonaText>
    </TrivonaView>
    {onEdit && (
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={`${translate('Chat.edit')} ${label}`}
        style={styles.touch}
        onPress={onEdit}
      >
        <TrivonaImage source={IMAGES.editIcon} style={styles.icon} />
      </TrivonaPressable>
    )}
  </TrivonaView>
);

interface EditBarProps {
  /**
   * The training bar is left out without this callback, even if a training text is given.
   */
  togglePopupForWorkout?: () => void;
  /** Shown instead of the place. */
  training?: string;
  /** Opens the change of the nutrition goal. */
  togglePopup?: () => void;
  /**
   * Missing or empty, its bar is left out. It never gets an edit button.
   */
  level?: string;
}

/** What the program is based on, with buttons to change it. */
export function EditBar({ togglePopupForWorkout, training, togglePopup, level }: EditBarProps) {
  // Nothing is shown on a subscription of the type "Free".
  if (State.getDefaultSub().type === 'Free') return null;
  const { place, pref, weight_target } = State.getUserInfo();
  // The place comes before the preference here, and "home" stands in when both are missing or
  // empty. A training text replaces this label in the bar, but the label must still be non-empty
  // for the bar to appear.
  const label = Dict.TranslatePref(place || pref || 'home');
  return (
    <TrivonaView style={styles.bars}>
      {Boolean(label) && togglePopupForWorkout && (
        <>
          <Bar
            label={translate('Landing.TodayPanel.todayWorkout')}
            value={training || label}
            onEdit={togglePopupForWorkout}
          />
          <TrivonaView style={styles.divider} />
        </>
      )}
      {togglePopup && (
        <Bar
          label={translate('Nutrition.titles.nutrition')}
          value={Dict.GoalTranslate(weight_target)}
          onEdit={togglePopup}
        />
      )}
      {Boolean(level) && <Bar label={translate('Profile.level')} value={level ?? ''} />}
    </TrivonaView>
  );
}
