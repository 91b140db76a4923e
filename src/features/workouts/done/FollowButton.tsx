/*
 * Draws the control that ends a workout, together with the questions it leads to.
 * `useFollowButton` holds the progress: its `question` decides whether the feedback page, the
 * dialog or neither is shown, and the answers go back to its handlers. Whether the day is done
 * comes from the store; it sets the look and is handed over with the press. The position then
 * chooses between a small entry for a sheet and a button fixed to the bottom.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  ActionBtn,
  COLORS,
  Loading,
  letters,
  ModalContainer,
  Responsive,
  StickyBottomButton,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { FOLLOW_BUTTON_TYPES, type FollowButtonProps } from '../../../widgets/featureParts';
import { useFollowButton } from './useFollowButton';
import { WorkoutFeedback } from './WorkoutFeedback';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  missing: { width: rw(56), height: rw(56) },
  bottom: { width: rw(300) },
  entryFrame: { width: rw(300) },
  entryText: { fontSize: rf(14), color: COLORS.red.r500 },
  dialog: { alignItems: 'center', gap: rh(8), paddingHorizontal: rw(16), paddingBottom: rh(16) },
  picture: { width: rw(88), height: rw(88) },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  message: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  save: { alignSelf: 'stretch', marginTop: rh(12) },
});

/** Not part of `styles`: the button reads its height from a plain object. */
const ENTRY = { width: rw(300), minHeight: rh(30), backgroundColor: '#fff' };
/**
 * A plain object too, since it goes to the same kind of button as `ENTRY`.
 */
const SAVE = { height: rh(52), borderRadius: rw(8) };

const DONE = { bgColor: '#eaeaea', borderColor: '#eaeaea', textColor: '#313131' };
const END = { bgColor: COLORS.green.g600, borderColor: COLORS.green.g600 };
/**
 * The last two hex digits are the opacity: 90 is 144 of 255, so a little over half.
 */
const AFTER_MAIN = { bgColor: '#00000090', borderColor: 'transparent', icon: SVG.CheckIconSvg };

interface Look {
  text: TextKey;
  bgColor: string;
  borderColor: string;
  textColor?: string;
  icon?: typeof SVG.CheckIconSvg;
}

/**
 * A done day takes precedence over the position: after the main section it also gets the grey
 * look, without the check icon. The position matters only while the day is open.
 */
function lookOf(position: FollowButtonProps['follow_button_type'], isDone: boolean): Look {
  if (isDone) return { ...DONE, text: 'Workouts.FollowBTN.buttons.workoutDone' };
  return position === FOLLOW_BUTTON_TYPES.END_OF_MAIN_WORKOUTS_SECTION
    ? { ...AFTER_MAIN, text: 'Workouts.FollowBTN.cooldown.workoutDone' }
    : { ...END, text: 'Workouts.FollowBTN.buttons.endWorkout' };
}

interface DoneDialogProps {
  /** The workout counts in the progress of the program. */
  isCounted: boolean;
  /**
   * Called when the window is closed without saving; the workout then stays as it was.
   */
  onClose: () => void;
  onSave: () => void;
}

/**
 * Has no hidden state: `active` is constant, so the parent shows and hides the dialog by mounting
 * and unmounting it.
 */
function DoneDialog({ isCounted, onClose, onSave }: DoneDialogProps) {
  const title = translate('Workouts.FollowBTN.doneDialog.title');
  return (
    <ModalContainer
      active
      title={title}
      onClose={onClose}
      content={
        <TrivonaView style={styles.dialog}>
          <TrivonaImage source={IMAGES.clap} resizeMode="contain" style={styles.picture} />
          <WindowTitle style={styles.title}>{title}</WindowTitle>
          {isCounted && (
            <TrivonaText style={styles.message}>
              {translate('Workouts.FollowBTN.doneDialog.message')}
            </TrivonaText>
          )}
          <ActionBtn
            native
            text={translate('Workouts.FollowBTN.doneDialog.buttons.saveAndContinue')}
            containerStyle={styles.save}
            style={SAVE}
            onPress={onSave}
          />
        </TrivonaView>
      }
    />
  );
}

/** Button that marks a workout as done, with the questions that follow. */
export function FollowButton(props: FollowButtonProps) {
  const { follow_button_type: position, currentWorkoutMetaData } = props;
  // Metadata without a day or week gives 0, so the selector and the feedback page below still get
  // numbers.
  const { sub_id, day = 0, week = 0 } = currentWorkoutMetaData;
  // Reads through `State`, not the selector's argument. Returning a boolean keeps the button from
  // rendering again until the answer flips.
  const hasProgram = useSelector(() => State.getSubById(sub_id) !== null);
  // The demo day has the number of a real one, which may be done.
  const isDone = useSelector(() => !props.isDemoDay && State.isFinishedDay({ day, week }));
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  const ending = useFollowButton(props);
  // Without the subscription there is nothing to end, so an empty square takes the button's place.
  if (!hasProgram) return <TrivonaView style={styles.missing} />;

  // These two positions lie in the sheet of the back button and get a plain text entry, which
  // keeps its text even if the day is done.
  const isInSheet =
    position === FOLLOW_BUTTON_TYPES.WORKOUTS_BACK_BUTTON ||
    position === FOLLOW_BUTTON_TYPES.FASTWORKOUTS_BACKBUTTON;
  // `text` is split off because it is a key that still has to be translated; the rest fits the
  // props of `StickyBottomButton`.
  const { text, ...look } = lookOf(position, isDone);
  // Passes on the value computed above, so a demo day is reported as not done even if the real day
  // of its number is.
  const press = () => ending.press(isDone);
  return (
    <>
      <WorkoutFeedback
        modalVisible={ending.question === 'feedback'}
        done={{ day, week }}
        onPressClose={ending.closeFeedback}
        onPressSend={ending.sendFeedback}
      />
      {ending.question === 'dialog' && (
        <DoneDialog
          isCounted={!props.isDemoDay && position !== FOLLOW_BUTTON_TYPES.OVER_ALL_END_OF_FASTWORKOUTS}
          onClose={ending.closeDialog}
          onSave={ending.confirm}
        />
      )}
      <Loading active={ending.isSending} />
      {isInSheet ? (
        <ActionBtn
          native
          text={translate('workoutVertical.backButton.iFinishedTraining')}
          containerStyle={styles.entryFrame}
          style={ENTRY}
          textStyle={styles.entryText}
          onPress={press}
        />
      ) : (
        <StickyBottomButton {...look} text={translate(text)} style={styles.bottom} onPress={press} />
      )}
    </>
  );
}
