/*
 * Draws the common row of the editors: the set's number, one input for each field, and an optional
 * delete button. The texts live in the editor that renders the row; a keystroke goes up through
 * the field's `setText`, and the editor's next render brings back new `fields` and `isFinished`.
 * Reporting to `onFinish` is left to the editors too.
 */
import { StyleSheet } from 'react-native';
import { fillIn, getIndianNumber, shownNumber, translate } from '../../../i18n';
import { COLORS, NewResponsive, TrivonaPressable, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { RecordDigit } from '../RecordDigit';
import type { RecordUnit } from '../recordUnits';
import { SetNumber } from '../SetNumber';
import type { SetValue } from '../setEntries';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8), paddingVertical: rw(6) },
  fields: { flex: 1, flexDirection: 'row', gap: rw(8) },
  field: { flex: 1 },
  unfinished: { borderWidth: 0.5, borderColor: COLORS.gray.g200 },
  finished: { backgroundColor: COLORS.green.g100 },
  delete: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(32),
    height: rw(32),
    borderRadius: rw(8),
    backgroundColor: COLORS.red.r50,
  },
});

export interface EditorProps {
  setNumber: number;
  /** Only read when the editor is mounted. */
  value?: SetValue;
  /** Called with the whole value after mounting, and after each change. */
  onFinish?: (value: SetValue) => void;
  /** Called whenever the user types. */
  onEdit?: () => void;
  /**
   * Can only be called when `canDelete` is true, since there is no button otherwise.
   */
  onDelete?: () => void;
  canDelete?: boolean;
  onFocus?: () => void;
}

/**
 * Describes one input. `unit.id` serves as its React key, so the units within a row must differ;
 * the key also keeps an input's identity if the order changes.
 */
export interface Field {
  unit: RecordUnit;
  initialValue: string;
  /**
   * Receives each changed text and may store something else, as the weight editor does with "12.",
   * which it stores as empty.
   */
  setText: (text: string) => void;
  maxLength: number;
  isWhole: boolean;
}

interface EditorRowProps extends EditorProps {
  /** In the order of reading. */
  fields: Field[];
  /**
   * Colours all the fields of the row together, not just the one that was filled in.
   */
  isFinished: boolean;
}

export function EditorRow({ setNumber, fields, isFinished, ...props }: EditorRowProps) {
  const { canDelete = false, onEdit, onDelete, onFocus } = props;
  return (
    <TrivonaView style={styles.row}>
      <SetNumber number={setNumber} />
      <TrivonaView style={styles.fields}>
        {fields.map(({ unit, initialValue, setText, maxLength, isWhole }) => (
          <RecordDigit
            key={unit.id}
            name={`${translate('workouts.logging.set')} ${getIndianNumber(setNumber)}${translate('list.comma')}${unit.title}`}
            initialValue={initialValue}
            unit={unit}
            maxLength={maxLength}
            isWhole={isWhole}
            styleContainer={[styles.field, isFinished ? styles.finished : styles.unfinished]}
            onChange={(text) => {
              setText(text);
              // Runs on each change, even if `setText` stored the same text as before. The report
              // to `onFinish` follows later, from an effect after the render.
              onEdit?.();
            }}
            onFocus={onFocus}
          />
        ))}
      </TrivonaView>
      {canDelete && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={fillIn(translate('workouts.logging.deleteSet'), '###', shownNumber(setNumber))}
          hitSlop={rw(8)}
          style={styles.delete}
          onPress={onDelete}
        >
          <SVG.CloseIcon width={rw(18)} height={rw(18)} fill={COLORS.red.r500} />
        </TrivonaPressable>
      )}
    </TrivonaView>
  );
}
