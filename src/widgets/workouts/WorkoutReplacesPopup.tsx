/*
 * Draws a popup that lists the exercises in `replaces` and reports the one the user picks. Each
 * exercise becomes a numbered row, and a press in that row travels back through `onChoose` to the
 * caller's `onWorkoutReplaceClicked`. No choice is kept here, so the list shows whatever
 * `replaces` holds at each render.
 */
import { StyleSheet } from 'react-native';
import type { ExerciseElement } from '../../api/records';
import { getAlternativeMedia } from '../../helpers/exerciseMedia';
import { shownNumber, translate } from '../../i18n';
import { State } from '../../store/state';
import {
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaFlatList,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import { Separator } from '../basics';
import { VideoPanel } from './VideoPanel';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  // The height of the popup follows the list, up to its limit.
  list: { flexShrink: 1, backgroundColor: '#fff' },
  content: { paddingHorizontal: rw(16), paddingBottom: rh(16) },
  row: { flexDirection: 'row', alignItems: 'stretch' },
  preview: { paddingVertical: rh(12) },
  video: { width: rw(100), height: rh(90) },
  choice: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: rh(6), paddingStart: rw(16) },
  badge: {
    ...letters('SemiBold', 12, COLORS.gray.g600),
    paddingHorizontal: rw(8),
    borderRadius: rw(8),
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g100,
  },
  name: { ...letters('Bold', 16, COLORS.text.t900), textTransform: 'capitalize' },
  empty: { ...letters('Regular', 15, COLORS.text.t500), paddingVertical: rh(32), textAlign: 'center' },
});

/**
 * Kept outside the component so that each render passes the same object.
 */
const PLAY_ICON = { fontSize: rf(24) };

interface RowProps {
  element: ExerciseElement;
  /** From 1. */
  number: number;
  /**
   * Takes no argument: `renderItem` has already bound the exercise, so a row can only report the
   * one it shows.
   */
  onChoose: () => void;
}

function Alternative({ element, number, onChoose }: RowProps) {
  const { image, video } = getAlternativeMedia(element, State.getUserGender());
  // Built once for both wrappers below, which differ only in who takes the touch. In
  // `useVideoPanel` an `init_state` of 1 is READY, so a video waits paused instead of hiding
  // behind its picture; without a video the panel ignores the value and stays on the picture. As
  // `auto_play` isn't passed, the video doesn't start by itself.
  const preview = (
    <VideoPanel
      thumb={image}
      video={video}
      init_state={1}
      resizeMode="cover"
      borderRadius={rw(12)}
      playIconStyle={PLAY_ICON}
      style={styles.video}
    />
  );
  // Without a video the picture chooses the exercise too. That pressable is kept from screen
  // readers and focus because the FadingButton beside it offers the same action, which would
  // otherwise be met twice.
  return (
    <TrivonaView style={styles.row}>
      {video ? (
        // A touch on the preview plays the video, so only a touch beside it chooses the exercise.
        <TrivonaView style={styles.preview}>{preview}</TrivonaView>
      ) : (
        <TrivonaPressable accessible={false} focusable={false} style={styles.preview} onPress={onChoose}>
          {preview}
        </TrivonaPressable>
      )}
      <FadingButton style={styles.choice} onPress={onChoose}>
        <TrivonaText
          style={styles.badge}
        >{`${translate('workout.alternative.number.text')} ${shownNumber(number)}`}</TrivonaText>
        <TrivonaText style={styles.name}>{element.name}</TrivonaText>
      </FadingButton>
    </TrivonaView>
  );
}

export interface WorkoutReplacesPopupProps {
  /**
   * The ids must differ, since each becomes the key of its row. The number on the badge comes from
   * the place in the array: the item at index 1 shows 2, so another order gives other numbers.
   */
  replaces?: ExerciseElement[] | null;
  /** Called when the user closes the popup. */
  onChangeWorkoutBtnClick: () => void;
  /** The caller has to swap the exercise (`replaceWorkoutElement`) and close the popup. */
  onWorkoutReplaceClicked: (alternative: ExerciseElement) => void;
}

/** Offers the exercises that can replace another one. It is visible while it is mounted. */
export const WorkoutReplacesPopup = (props: WorkoutReplacesPopupProps) => (
  <PopupContainer
    show
    withCorner
    disabledScrollView
    title={translate('workout.changeWorkoutPopup.title', true)}
    subTitle={translate('workout.changeWorkoutPopup.subTitle')}
    togglePopup={props.onChangeWorkoutBtnClick}
  >
    <TrivonaFlatList
      data={props.replaces}
      keyExtractor={({ id }) => String(id)}
      ItemSeparatorComponent={Separator}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        <TrivonaText style={styles.empty}>{translate('workout.changeWorkoutPopup.empty')}</TrivonaText>
      }
      renderItem={({ item, index }) => (
        <Alternative element={item} number={index + 1} onChoose={() => props.onWorkoutReplaceClicked(item)} />
      )}
    />
  </PopupContainer>
);
