/*
 * Shows a popup about one exercise: an upright video, the numbered steps of its note, and the
 * muscles as chips and pictures. `KnowMorePopup` picks the medium by the user's gender and draws a
 * section only if the element has data for it. The video section can also remove itself, once the
 * loaded video turns out not to be upright. Nothing is fetched here except by the video and image
 * components; opening and closing are left to the parent through `visible` and `togglePopup`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseElement } from '../../api/records';
import { getElementMedia, parseElementNotes } from '../../helpers/exerciseMedia';
import { Dict, getIndianNumber, translate } from '../../i18n';
import type { VideoInfo } from '../../platform/Video.types';
import { State } from '../../store/state';
import {
  COLORS,
  ImageWithCaching,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { Chip, Separator } from '../basics';
import { muscleText } from '../bodyMap/muscles';
import { VideoPanel } from './VideoPanel';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  name: { textTransform: 'capitalize' },
  content: { gap: rh(20), paddingVertical: rh(20), paddingHorizontal: rw(16) },
  video: { alignSelf: 'center', width: rw(155), height: rh(270) },
  heading: { ...letters('Bold', 16, COLORS.text.t900), ...text.alignStart },
  part: { gap: rh(12) },
  note: { flexDirection: 'row', gap: rw(12) },
  number: {
    width: rw(26),
    height: rw(26),
    borderRadius: rw(13),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.orange.o50,
  },
  digit: letters('Bold', 13, COLORS.orange.o600),
  line: { flex: 1, ...letters('Regular', 15, COLORS.text.t700), ...text.alignStart },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(8) },
  pictures: { flexDirection: 'row', justifyContent: 'center', gap: rw(16) },
  muscle: { width: rw(130), height: rw(130) },
});

/** Only upright videos are shown: others don't fit beside the text. */
function UprightVideo({ video }: { video: string }) {
  // Starts as true because the panel must be mounted to report the size of the video. One of 720
  // by 1280 stays; a wide or square one disappears after loading.
  const [isUpright, setUpright] = useState(true);
  // This unmounts the panel, so no later `onLoad` can bring it back. Another video gets a new
  // chance because the popup uses the URL as `key`, which starts the state afresh.
  if (!isUpright) return null;
  return (
    <VideoPanel
      video={video}
      auto_play
      hidePlayIcon
      backgroundColor="transparent"
      borderRadius={rw(8)}
      style={styles.video}
      onLoad={({ naturalSize: { width, height } }: VideoInfo) => setUpright(height > width)}
    />
  );
}

/**
 * `index` from `parseElementNotes` is both the React key and the number shown, so it must differ
 * between the lines of a note. The separator belongs to this part, so that it disappears together
 * with the note.
 */
function Notes({ note }: { note: string }) {
  return (
    <>
      <TrivonaView style={styles.part}>
        <TrivonaText style={styles.heading}>{translate('workoutVertical.howToPlayText', true)}</TrivonaText>
        {parseElementNotes(note.trim()).map(({ index, text: line }) => (
          <TrivonaView key={index} style={styles.note}>
            <TrivonaView style={styles.number}>
              <TrivonaText style={styles.digit}>{getIndianNumber(index)}</TrivonaText>
            </TrivonaView>
            <TrivonaText style={styles.line}>{line}</TrivonaText>
          </TrivonaView>
        ))}
      </TrivonaView>
      <Separator />
    </>
  );
}

/**
 * The chips show `pmg` first, then `smg`, and a name found in both appears twice. The position can
 * serve as key because the chips are only drawn from the lists and hold no state here.
 */
function Muscles({ pmg, smg, showImages }: { pmg: string[]; smg: string[]; showImages: boolean }) {
  // At most two pictures: the first entry of each list. The filter drops the undefined that an
  // empty list gives, so three names in `pmg` and none in `smg` make three chips but one picture.
  const pictured = [pmg[0], smg[0]].filter(Boolean);
  return (
    <TrivonaView style={styles.part}>
      <TrivonaText style={styles.heading}>{translate('workoutVertical.targetMuscle')}</TrivonaText>
      <TrivonaView style={styles.row}>
        {[...pmg, ...smg].map((muscle, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a muscle may be named twice
          <Chip key={position} title={muscleText(muscle)} />
        ))}
      </TrivonaView>
      {showImages && (
        <TrivonaView style={styles.pictures}>
          {pictured.map((muscle, position) => (
            <ImageWithCaching
              // biome-ignore lint/suspicious/noArrayIndexKey: a muscle may be named twice
              key={position}
              source={Dict.getMuscleImg(muscle.toLowerCase(), State.getUserGender())}
              resizeMode="contain"
              withoutDefault
              style={styles.muscle}
            />
          ))}
        </TrivonaView>
      )}
    </TrivonaView>
  );
}

export interface KnowMorePopupProps {
  visible?: boolean;
  /** Called when the user closes the popup. */
  togglePopup: () => void;
  /**
   * Any field may be missing. Without `smg` the muscles come from `pmg` alone, but without `pmg`
   * the whole muscle section is left out, even if `smg` has entries.
   */
  element: Partial<ExerciseElement>;
  /**
   * True by default. False removes the muscle pictures only; the chips and the video stay.
   */
  showImages?: boolean;
}

/** Explains how an exercise is done, and which muscles it trains. */
export function KnowMorePopup({ visible, togglePopup, element, showImages = true }: KnowMorePopupProps) {
  // Only a medium of type `video` is drawn below; with any other type the popup begins with the
  // note.
  const media = getElementMedia(element, State.getUserGender());
  return (
    <PopupContainer
      show={visible}
      withCorner
      title={element.name}
      titleStyle={styles.name}
      subTitle={element.desc}
      label={translate('workout.preview.howTo')}
      contentContainerStyle={styles.content}
      togglePopup={togglePopup}
    >
      {media.type === 'video' && <UprightVideo key={media.url} video={media.url} />}
      {Boolean(element.note) && <Notes note={element.note!} />}
      {Boolean(element.pmg?.length) && (
        <Muscles pmg={element.pmg!} smg={element.smg ?? []} showImages={showImages} />
      )}
    </PopupContainer>
  );
}
