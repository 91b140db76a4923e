/*
 * Lays a window over the player while `showGuideLine` is on, and leads through the pointing hands
 * to a last page about logging. `Tutorial` holds the page as an index into `POINTERS`, and an
 * index past its end means the logging page. The button on that page and the back key both end in
 * `finishGuide`. The index lives in the component, so a guide that is mounted again starts from
 * the beginning.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { screenReader } from '../../../platform/screenReader';
import { ActionBtn, LeftToRight, letters, Responsive, TrivonaText, TrivonaView, Window } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { finishGuide } from '../pauses';

const { rh, rw } = Responsive;

const HAND = rw(72);

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  pointer: { flexDirection: 'row', alignItems: 'center', width: '100%', height: '80%' },
  toTheLeft: { flexDirection: 'row-reverse' },
  hand: { height: '100%', justifyContent: 'center', paddingHorizontal: rw(12) },
  text: { ...letters('Bold', 26, '#fff'), textAlign: 'center' },
  beside: { flex: 1, paddingHorizontal: rw(20) },
  logging: { alignItems: 'center', gap: rh(28), paddingHorizontal: rw(32) },
  buttonFrame: { width: rw(300) },
  button: { width: rw(300), height: rh(56), backgroundColor: '#fff' },
  buttonText: letters('Bold', 17, '#000'),
});

/**
 * Shown in this order. `look` is written out even where it is undefined, so that `Pointer` can
 * read the same fields from both.
 */
const POINTERS = [
  { icon: SVG.PointerRight, text: 'workout.tutorial.pointerRight', look: undefined },
  { icon: SVG.PointerLeft, text: 'workout.tutorial.pointerLeft', look: styles.toTheLeft },
] as const;

interface PointerProps {
  pointer: (typeof POINTERS)[number];
  onPress: () => void;
}

/** Only a touch on the hand leads on: it points to where to touch. */
function Pointer({ pointer: { icon: Icon, text, look }, onPress }: PointerProps) {
  const words = translate(text, true);
  // The sides are real ones and mustn't swap in a language written from right to left. The hand
  // stands on the right by default, and `row-reverse` moves it to the left.
  return (
    <LeftToRight style={[styles.pointer, look]}>
      <TrivonaText style={[styles.text, styles.beside]}>{words}</TrivonaText>
      <FadingButton accessibilityLabel={words} style={styles.hand} onPress={onPress}>
        <Icon width={HAND} height={HAND} />
      </FadingButton>
    </LeftToRight>
  );
}

/**
 * Used twice, for the words on the page and for their announcement, which have to match.
 */
const LOGGING = 'workouts.logging.onBoarding';

function WorkoutsLoggingTutorial({ onPress }: { onPress: () => void }) {
  return (
    <TrivonaView style={styles.logging}>
      <SVG.WorkoutRecordsIcon width={HAND} height={HAND} />
      <TrivonaText style={styles.text}>{translate(LOGGING, true)}</TrivonaText>
      <ActionBtn
        native
        text={translate('workouts.logging.onBoardingConfirm')}
        containerStyle={styles.buttonFrame}
        style={styles.button}
        textStyle={styles.buttonText}
        onPress={onPress}
      />
    </TrivonaView>
  );
}

interface TutorialProps {
  /** An AMRAP round has no sides to touch. */
  hidePointers: boolean;
  onFinish: () => void;
}

function Tutorial({ hidePointers, onFinish }: TutorialProps) {
  // An AMRAP round starts at 2, the length of `POINTERS`, where there is no pointer, so the
  // logging page comes at once. Only the value at mounting counts.
  const [position, setPosition] = useState(hidePointers ? POINTERS.length : 0);
  const pointer = POINTERS[position];
  // Uses the position of the page that is drawn, so a second touch before the next drawing leads
  // to the same page and skips none.
  const goOn = () => {
    setPosition(position + 1);
    // The window stays open while its content changes, so the new page is read out. From 0 that is
    // the second pointer. From 1 there is no entry at 2, and the logging words are taken.
    screenReader.announce(translate(POINTERS[position + 1]?.text ?? LOGGING, true), true);
  };
  return pointer ? (
    <Pointer key={position} pointer={pointer} onPress={goOn} />
  ) : (
    <WorkoutsLoggingTutorial onPress={onFinish} />
  );
}

/** Explains the player until the user has gone through the guide once. */
export function PlayerGuide() {
  const player = usePlayerObject();
  const isAmrap = usePlayer(({ plan, index }) => plan[index]?.mode === 'amrap');
  // Returns early, so any further hook has to go above this line.
  if (!usePlayer((state) => state.showGuideLine)) return null;
  // Shared by the button and the back key, so leaving early counts as having finished the guide.
  const finish = () => finishGuide(player);
  return (
    <Window
      motion="fade"
      backdrop="rgba(0, 0, 0, .8)"
      label={translate('player.guide')}
      style={styles.window}
      onBackKey={finish}
    >
      <Tutorial hidePointers={isAmrap} onFinish={finish} />
    </Window>
  );
}
