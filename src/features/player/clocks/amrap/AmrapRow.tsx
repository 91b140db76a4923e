import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../../helpers/plan/models';
import { translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  ROOM_FOR_TAILS,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../../ui';
import { type IconKey, SVG } from '../../../../ui/assets/SVG';
import { FadingButton } from '../../../../ui/wrappers/FadingButton';
import { GranText } from '../../../../widgets/workouts/GranText';
import { VideoPanel } from '../../../../widgets/workouts/VideoPanel';
import { ADD_RECORDS_POPUP_TYPES, ExerciseRecords, noteSavedSets } from '../../../records';
import { usePlayerObject } from '../../PlayerContext';
import { chooseAlternative, holdTime, showExerciseInfo } from './amrapState';
import { fitName } from './fitName';

const { rf, rh, rw } = Responsive;
const text = typography();

const ICON = rw(24);
const PICTURE = rw(84);
const GAP = rw(12);
const AROUND = rh(8);
const BUTTON = rw(44);
const PLAY_ICON = { fontSize: rf(24) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingVertical: AROUND },
  // Lies under everything else and takes touches beside the picture and the buttons.
  target: { position: 'absolute', inset: 0 },
  picture: { width: PICTURE, height: PICTURE, alignSelf: 'center' },
  about: { flex: 1, justifyContent: 'center', gap: rh(4), pointerEvents: 'box-none' },
  // Wraps each text: on Android a text takes touches whatever its own `pointerEvents` say.
  passive: { pointerEvents: 'none' },
  name: {
    ...letters('Bold', 19, COLORS.text.t900),
    ...ROOM_FOR_TAILS,
    ...text.alignStart,
    textTransform: 'capitalize',
  },
  below: { flexDirection: 'row', alignItems: 'center', gap: rw(6), pointerEvents: 'box-none' },
  amountRoom: { flex: 1, pointerEvents: 'none' },
  amount: { ...letters('Bold', 26, COLORS.orange.o600), ...text.alignStart },
  button: { width: rw(36), height: BUTTON, alignItems: 'center', justifyContent: 'center' },
});

const Action = ({ icon, label, onPress }: { icon: IconKey; label: string; onPress: () => void }) => {
  const Icon = SVG[icon];
  return (
    <FadingButton accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Icon width={ICON} height={ICON} />
    </FadingButton>
  );
};

interface AmrapRowProps {
  model: StepModel;
  /** Position in the group. */
  position: number;
  sectionId?: number;
  /** Width and minimum height of the row. */
  width: number;
  height: number;
  onPress: () => void;
}

export function AmrapRow({ model, position, sectionId, width, height, onPress }: AmrapRowProps) {
  const player = usePlayerObject();
  const { active_week: week = '', active_day: day = '' } = player.params;
  const { id = 0, name = '', desc = '', image, video, log_type } = model.element ?? {};
  const gran = model.gran ?? undefined;
  const forName = Math.max(height - 2 * AROUND, PICTURE) - BUTTON;
  return (
    <TrivonaView style={[styles.row, { minHeight: height }]}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={name}
        style={styles.target}
        onPress={onPress}
      />
      <VideoPanel
        muted
        init_state={1}
        resizeMode="cover"
        thumb={image}
        video={video}
        borderRadius={rw(10)}
        playIconStyle={PLAY_ICON}
        style={styles.picture}
      />
      <TrivonaView style={styles.about}>
        <TrivonaView style={styles.passive}>
          <TrivonaText numberOfLines={3} style={[styles.name, fitName(name, width - PICTURE - GAP, forName)]}>
            {name}
          </TrivonaText>
        </TrivonaView>
        <TrivonaView style={styles.below}>
          <TrivonaView style={styles.amountRoom}>
            <GranText gran={State.parseGran(gran)} style={styles.amount} />
          </TrivonaView>
          <Action
            icon="GreyOutlinedInfo"
            label={translate('player.info')}
            onPress={() => showExerciseInfo(player, model)}
          />
          <Action
            icon="ReplaceSVG"
            label={translate('workout.preview.swap', true)}
            onPress={() => chooseAlternative(player, model, position)}
          />
          <ExerciseRecords.AddRecordsPopup
            type={ADD_RECORDS_POPUP_TYPES.icon}
            from="Showworkoutvideo"
            name={name}
            des={desc}
            gran={gran}
            setType={log_type?.toLowerCase()}
            workoutData={{ workoutID: id, sectionID: sectionId, week, day }}
            onOpen={() => holdTime(player, true)}
            onClose={() => holdTime(player, false)}
            onSaveRecords={noteSavedSets('Showworkoutvideo')}
          />
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
}
