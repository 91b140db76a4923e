import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  NewResponsive,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets';
import { BtnWithAccessory } from '../../widgets/basics';
import { AddRecord } from './editors/AddRecord';
import { RecordsReadings } from './RecordsReadings';
import { BADGE, SetTitle } from './SetNumber';
import type { SetEntry } from './setEntries';
import type { useAddRecordsHooks } from './useAddRecordsHooks';
import { useWithinReach } from './useWithinReach';

const { rw } = NewResponsive;

const SAVE = rw(54);
const SAVE_ROOM = SAVE + rw(20);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { paddingHorizontal: rw(16), paddingBottom: rw(8) },
  row: { flexDirection: 'row', gap: rw(8) },
  /** From the middle of a row's circle to that of the next one. */
  toNext: { position: 'absolute', top: '50%', height: '100%' },
  line: { width: 1, marginStart: BADGE / 2 - 0.5, backgroundColor: COLORS.gray.g200 },
  add: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rw(8), height: rw(52) },
  plus: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 1.5,
    borderColor: COLORS.primary.orange,
    backgroundColor: COLORS.primary.white,
  },
  addText: letters('Bold', 16, COLORS.primary.orange),
  save: { height: SAVE_ROOM, justifyContent: 'center' },
  overEdge: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingHorizontal: rw(16),
    backgroundColor: COLORS.primary.white,
  },
  saveButton: { width: '100%', height: SAVE, borderRadius: rw(14), backgroundColor: COLORS.primary.orange },
  disabled: { backgroundColor: AppColors.black55 },
  saveRow: { gap: rw(8) },
  saveText: letters('Bold', 17, COLORS.primary.white),
});

interface LoggingTabProps {
  logging: ReturnType<typeof useAddRecordsHooks>;
  workoutID: number;
  setType?: string;
}

/** The form for an exercise's sets, with the latest ones below. */
export function LoggingTab({ logging, workoutID, setType }: LoggingTabProps) {
  const { sets, isDisabled } = logging;
  const reach = useWithinReach(SAVE_ROOM);

  const renderSet = (entry: SetEntry, place: number) => (
    // A row whose position changes is mounted again, with the values of its entry.
    <TrivonaView key={`${entry.id}${place}`} {...reach.itemProps(String(place))}>
      <TrivonaView style={[styles.row, styles.toNext]}>
        <SetTitle isUnseen />
        <TrivonaView style={styles.line} />
      </TrivonaView>
      <AddRecord
        type={setType}
        setNumber={logging.numbers[place]}
        value={entry.value}
        canDelete={sets.length > 1}
        onFinish={(value) => {
          // Changed in place: a new list would render all editors again while the user types.
          entry.value = value;
          logging.setIsDisabled(logging.isDisabledCheck());
        }}
        onEdit={() => logging.isChangedData || logging.setIsChangedData(true)}
        onDelete={() => logging.onDelete(entry)}
        onFocus={() => reach.keepInSight(String(place))}
      />
    </TrivonaView>
  );

  const renderAddSetButton = () => (
    <TrivonaView style={styles.row}>
      <SetTitle isUnseen />
      <TrivonaPressable
        accessibilityRole="button"
        style={styles.add}
        onPress={() => {
          logging.addSet();
          reach.keepEndInSight();
        }}
      >
        <TrivonaView style={styles.plus}>
          <SVG.PlusIcon width={rw(18)} height={rw(18)} fill={COLORS.primary.orange} />
        </TrivonaView>
        <TrivonaText style={styles.addText}>{translate('workouts.logging.addSet', true)}</TrivonaText>
      </TrivonaPressable>
    </TrivonaView>
  );

  const renderSaveButton = () => (
    <BtnWithAccessory
      text={translate(logging.addButtonTitle)}
      leftVector={() => logging.buttonIcon(COLORS.primary.white)}
      disable={isDisabled}
      containerStyle={[styles.saveButton, isDisabled && styles.disabled]}
      rowStyle={styles.saveRow}
      titleStyle={styles.saveText}
      onPress={logging.onSave}
    />
  );

  const renderFooter = () => (
    <>
      <TrivonaView style={styles.save}>{!reach.isOverEdge && renderSaveButton()}</TrivonaView>
      <RecordsReadings workoutID={workoutID} />
    </>
  );

  return (
    <TrivonaView style={styles.tab}>
      <TrivonaScrollView
        {...reach.scrollerProps}
        // The first press on a button counts, instead of only closing the keyboard.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <TrivonaView {...reach.itemsProps}>
          {sets.map(renderSet)}
          {renderAddSetButton()}
        </TrivonaView>
        {renderFooter()}
      </TrivonaScrollView>
      {reach.isOverEdge && (
        <TrivonaView style={[styles.save, styles.overEdge]}>{renderSaveButton()}</TrivonaView>
      )}
    </TrivonaView>
  );
}
