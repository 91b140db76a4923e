/*
 * Shows a question as a labelled box holding the current answer, and a popup in which another
 * answer can be picked. Neither the answer nor the open state is kept here: both arrive as props
 * and changes leave through `onChoose` and `setOpen`, so nothing moves on screen until the parent
 * passes new values back.
 */
import { StyleSheet } from 'react-native';
import {
  AppColors,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { fieldLook } from '../inputs/fieldLook';

const { rh, rw } = Responsive;

/**
 * An answer's row is at least 48 high whatever the scaling gives: if `rh(56)` came to 42, the row
 * would still get 48.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  pressed: { opacity: 0.6 },
  value: { ...letters('Regular', 16, COLORS.text.t900), flex: 1, textAlign: 'left' },
  none: { color: COLORS.text.t500 },
  list: { paddingVertical: rh(16) },
  answer: { justifyContent: 'center', minHeight: Math.max(rh(56), 48), paddingHorizontal: rw(24) },
  touched: { backgroundColor: COLORS.gray.g100 },
  answerText: { ...letters('SemiBold', 16, COLORS.text.t700), textAlign: 'left' },
  chosen: { color: AppColors.pumpkinOrange },
});

interface AnswerSelectorProps {
  question: string;
  /**
   * The texts must differ from each other, since each one is the React key of its row and is
   * compared with `value` to find the checked row.
   */
  answers: readonly string[];
  /**
   * An empty string means that nothing is chosen yet. The placeholder then takes its place in a
   * paler colour.
   */
  value: string;
  placeholder: string;
  onChoose: (answer: string) => void;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** A field for one of several answers, which are offered in a popup. */
export function AnswerSelector(props: AnswerSelectorProps) {
  const { question, answers, value, onChoose, isOpen, setOpen } = props;
  // With `||` an empty answer falls back to the placeholder as well, which `??` would not do.
  const shown = value || props.placeholder;
  return (
    <TrivonaView style={fieldLook.field}>
      <TrivonaText style={fieldLook.label}>{question}</TrivonaText>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={`${question}, ${shown}`}
        aria-expanded={isOpen}
        style={({ pressed }) => [fieldLook.box, styles.row, pressed && styles.pressed]}
        onPress={() => setOpen(true)}
      >
        <TrivonaText style={[styles.value, !value && styles.none]}>{shown}</TrivonaText>
        <SVG.DropDownSVG width={rw(20)} height={rw(20)} fill={COLORS.text.t500} />
      </TrivonaPressable>
      <PopupContainer withCorner show={isOpen} label={question} togglePopup={() => setOpen(false)}>
        <TrivonaView role="radiogroup" aria-label={question} style={styles.list}>
          {answers.map((answer) => (
            <TrivonaPressable
              key={answer}
              role="radio"
              aria-checked={answer === value}
              style={({ pressed }) => [styles.answer, pressed && styles.touched]}
              onPress={() => {
                // Runs for the answer that is already chosen too, so `onChoose` has to cope with
                // an unchanged value.
                onChoose(answer);
                setOpen(false);
              }}
            >
              <TrivonaText style={[styles.answerText, answer === value && styles.chosen]}>
                {answer}
              </TrivonaText>
            </TrivonaPressable>
          ))}
        </TrivonaView>
      </PopupContainer>
    </TrivonaView>
  );
}
