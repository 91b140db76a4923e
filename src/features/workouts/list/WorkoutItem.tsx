import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseItem } from '../../../api/records';
import { getImageUrlFromElement } from '../../../helpers/exerciseMedia';
import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { exerciseOf } from '../../../store/state/entries';
import {
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { TOOLTIPS_KEYS } from '../../../widgets/featureParts';
import { WorkoutOnBoardingTooltip } from '../../../widgets/tour/WorkoutOnBoardingTooltip';
import { GranText } from '../../../widgets/workouts/GranText';
import { ADD_RECORDS_POPUP_TYPES, ExerciseRecords, noteSavedSets } from '../../records';

const { rh, rw } = Responsive;
const PICTURE = rw(80);

const noteSaved = noteSavedSets('Workoutoverview');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: rh(10), backgroundColor: '#fff' },
  line: { borderBottomWidth: 1, borderBottomColor: COLORS.gray.g100 },
  exercise: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  pressed: { opacity: 0.6 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g100,
  },
  image: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: rh(2) },
  name: { ...letters('Bold', 15, COLORS.text.t900), textAlign: 'left', textTransform: 'capitalize' },
  amount: { ...letters('SemiBold', 13, COLORS.text.t500), textAlign: 'left' },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', width: rw(36), height: rw(44) },
});

interface IconButtonProps {
  icon: IconKey;
  label: TextKey;
  onPress: () => void;
}

function IconButton({ icon, label, onPress }: IconButtonProps) {
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Icon width={rw(22)} height={rw(22)} fill={COLORS.text.t500} />
    </TrivonaPressable>
  );
}

export interface WorkoutItemActions {
  onPress: (item: ExerciseItem) => void;
  onPressReplace: (item: ExerciseItem) => void;
  onPressKnowMore: (item: ExerciseItem) => void;
  /** Called when sets were logged and are being sent. */
  onSaveSets?: () => void;
}

export interface WorkoutItemProps extends WorkoutItemActions {
  /** The day's own item, not a copy. */
  item: ExerciseItem;
  /** A swap changes `item` in place. This makes the memoized row redraw. */
  elementId?: number;
  sectionId?: number;
  /** Missing in quick workouts, whose sets belong to no day. */
  active_day?: number;
  active_week?: number;
  /** The tour points at it. */
  isTourAnchor?: boolean;
  hasLine?: boolean;
}

/** One exercise of a day. */
export const WorkoutItem = memo((props: WorkoutItemProps) => {
  const { item, sectionId, active_day, active_week, isTourAnchor, hasLine } = props;
  const element = exerciseOf(item);
  if (!element) return null;
  const { id, name = '', desc = '', log_type } = element;
  const picture = getImageUrlFromElement(element, State.getUserGender());

  const onSaveRecords = () => {
    noteSaved();
    props.onSaveSets?.();
  };
  const swap = (
    <IconButton
      icon="ReplaceSVG"
      label="Workouts.workoutList.swap"
      onPress={() => props.onPressReplace(item)}
    />
  );
  const row = (
    <TrivonaView style={[styles.row, hasLine && styles.line]}>
      <TrivonaPressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.exercise, pressed && styles.pressed]}
        onPress={() => props.onPress(item)}
      >
        <TrivonaView style={styles.picture}>
          {picture && (
            <ImageWithCaching withoutDefault source={picture} resizeMode="cover" style={styles.image} />
          )}
        </TrivonaView>
        <TrivonaView style={styles.texts}>
          <TrivonaText style={styles.name}>{name}</TrivonaText>
          <GranText gran={State.parseGran(item.gran)} style={styles.amount} />
        </TrivonaView>
      </TrivonaPressable>
      <TrivonaView style={styles.buttons}>
        <IconButton
          icon="InfoOutlined"
          label="Workouts.workoutList.learnMore"
          onPress={() => props.onPressKnowMore(item)}
        />
        {isTourAnchor ? (
          <WorkoutOnBoardingTooltip
            withCloseBtn
            tooltipKey={TOOLTIPS_KEYS.WORKOUT_HELPERS}
            placement="bottom"
            onClose={() => undefined}
          >
            {swap}
          </WorkoutOnBoardingTooltip>
        ) : (
          swap
        )}
        <TrivonaView style={styles.button}>
          <ExerciseRecords.AddRecordsPopup
            type={ADD_RECORDS_POPUP_TYPES.icon}
            from="overview"
            name={name}
            des={desc}
            gran={item.gran}
            setType={log_type?.toLowerCase()}
            workoutData={{ workoutID: id, sectionID: sectionId, week: active_week, day: active_day }}
            onSaveRecords={onSaveRecords}
          />
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
  if (!isTourAnchor) return row;
  return (
    <WorkoutOnBoardingTooltip withCloseBtn tooltipKey={TOOLTIPS_KEYS.WORKOUT_VIEW_VIDEO} placement="bottom">
      {row}
    </WorkoutOnBoardingTooltip>
  );
});
