import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../helpers/plan/models';
import type { PlanStep } from '../../../helpers/plan/steps';
import {
  LeftToRight,
  letters,
  Responsive,
  ROOM_FOR_TAILS,
  Shade,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { EmomTimer } from '../clocks/EmomTimer';
import { StepAmount } from '../clocks/StepAmount';
import { usePlayer } from '../PlayerContext';
import { ExerciseVideo } from './ExerciseVideo';
import { SetsLabel } from './SetsLabel';

const { rf, rh, rw } = Responsive;

/** Keeps the words readable if the exercise is light. */
const SHADE = ['rgba(0, 0, 0, .57)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, .9)'] as const;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#000' },
  shade: { position: 'absolute', inset: 0 },
  words: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  // Left of the player's buttons.
  about: {
    position: 'absolute',
    start: rw(20),
    end: rw(80),
    bottom: rh(20),
    alignItems: 'flex-start',
    gap: rh(4),
    pointerEvents: 'box-none',
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: rw(20), pointerEvents: 'box-none' },
  // Lets touches through to the video. On Android a text takes them whatever its own `pointerEvents` say.
  passive: { pointerEvents: 'none' },
  // Has to be readable from two metres away.
  name: { ...letters('Bold', 34, '#fff'), lineHeight: rf(44), ...ROOM_FOR_TAILS },
});

interface ExercisePanelProps {
  model: StepModel;
  step: PlanStep;
  /** Shown behind a rest, without words and amount. */
  isBackground?: boolean;
}

/**
 * An exercise with its amount or time. Video and clocks have keys, so that they restart with each step, even if the
 * same exercise comes twice. Everything else only gets new words, so that the next exercise can be read at once.
 */
export function ExercisePanel({ model, step, isBackground }: ExercisePanelProps) {
  const isReady = usePlayer((state) => state.show_video);
  const index = usePlayer((state) => state.index);
  const { element } = model;
  if (!element) return null;
  const { id, name, video, image } = element;
  const turn = `${id}-${index}`;
  return (
    <TrivonaView style={styles.root}>
      <ExerciseVideo key={turn} video={video} image={image} />
      {isReady && <Shade colors={SHADE} style={styles.shade} />}
      {isReady && !isBackground && (
        <LeftToRight style={styles.words}>
          <TrivonaView style={styles.about}>
            <SetsLabel step={step} gran={model.gran} />
            <TrivonaView style={styles.passive}>
              <TrivonaText numberOfLines={3} style={styles.name}>
                {name}
              </TrivonaText>
            </TrivonaView>
            <TrivonaView style={styles.amount}>
              <StepAmount key={turn} model={model} />
              {step.mode === 'emom' && <EmomTimer key={index} />}
            </TrivonaView>
          </TrivonaView>
        </LeftToRight>
      )}
    </TrivonaView>
  );
}
