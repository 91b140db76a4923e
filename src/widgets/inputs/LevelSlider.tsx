/*
 * Lets the user set a level from 25 to 100 on a slider and shows the level's name above it.
 * Sliding updates the shown value at once, but the parent hears of it only after a pause. With the
 * send button, a hint and a pale handle take the place of the level until the first move, and the
 * button then hands over the current value without waiting for the pause. The names and end texts
 * come in as props, so the same slider can ask different questions.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { normalizeUserLevel } from '../../helpers/trainingLevel';
import { type TextKey, translate } from '../../i18n';
import { direction } from '../../platform/direction';
import {
  AppColors,
  generateShadow,
  letters,
  Responsive,
  Slider,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import { SendButton } from './SendButton';

const { rh, rw } = Responsive;
/**
 * With LEVEL at 25, the range holds four level marks: 25, 50, 75 and 100.
 */
const [MIN, MAX] = [25, 100];
/** From one level to the next. */
const LEVEL = 25;
/** The value until the user has chosen one. */
const START = 75;
/**
 * Milliseconds without a further slide before onValueChange is called.
 */
const PAUSE = 100;
/**
 * Never below 40, so that the handle stays big enough for a finger on a narrow screen.
 */
const HANDLE = Math.max(rw(44), 40);

const styles = StyleSheet.create({
  card: {
    ...generateShadow(3),
    marginHorizontal: rw(24),
    padding: rw(16),
    borderRadius: rw(12),
    backgroundColor: AppColors.fullwhite,
  },
  // Always as high as two lines, so that the slider doesn't move away from the finger.
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
    minHeight: rh(60),
  },
  hint: { ...letters('Regular', 17, AppColors.dimGray), flexShrink: 1, textAlign: 'center' },
  level: { ...letters('Bold', 18, AppColors.semiBlack), flexShrink: 1, textAlign: 'center' },
  bar: { height: HANDLE, justifyContent: 'center', marginVertical: rh(8), paddingHorizontal: HANDLE / 2 },
  picture: { position: 'absolute', start: 0, width: '100%', height: rh(28) },
  mirrored: { transform: [{ scaleX: -1 }] },
  handle: {
    ...generateShadow(3),
    width: HANDLE,
    height: HANDLE,
    borderRadius: HANDLE / 2,
    borderWidth: rw(5),
    borderColor: AppColors.fullwhite,
    backgroundColor: AppColors.green,
  },
  resting: { backgroundColor: 'rgba(229, 229, 229, 0.8)' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: letters('SemiBold', 15, AppColors.dimGray),
});

export interface LevelSliderProps {
  /** From 25 to 100. */
  value?: number;
  /** What the level describes, for screen readers. */
  label?: string;
  /** Called once the handle has paused. */
  onValueChange?: (value: number) => void;
  /**
   * Gets the value as it is at the press, even if onValueChange hasn't been called for it yet.
   */
  onPressSend?: (value: number) => void;
  withSendButton?: boolean;
  withCard?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called when the user starts to slide, so that the page around can stop scrolling. */
  onStartChange?: () => void;
  /**
   * Called on release. The last onValueChange may come after it, because that one waits for the
   * pause.
   */
  onEndChange?: () => void;
}

interface LevelWords {
  /** The names of the levels 1 to 4. */
  labels: readonly TextKey[];
  /** The texts under the two ends. */
  ends: readonly [TextKey, TextKey];
}

/**
 * The list counts from 0 and the levels from 1, hence the minus one: level 3 reads labels[2].
 */
export const levelText = (labels: readonly TextKey[], value: number): string =>
  translate(labels[normalizeUserLevel(value, false) - 1]);

/** Asks how fit or how active the user is. The send button works only after the slider has been moved. */
export function LevelSlider({ labels, ends, onValueChange, ...props }: LevelSliderProps & LevelWords) {
  const { withSendButton = false, withCard = true } = props;
  // Only the first render reads the prop, so a later change of it doesn't move the handle. A
  // missing value or 0 becomes 75.
  const [value, setValue] = useState(props.value || START);
  const [isMoved, setMoved] = useState(false);
  // The width of the bar including its padding, 0 until the first layout. The padding takes half a
  // handle at each end, so with a bar of 300 and a handle of 44 the slider gets 256. Before the
  // layout the difference would be negative, so it is held at 0.
  const [width, setWidth] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a waiting call on unmount, so that the parent isn't called by a slider that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  function start(): void {
    setMoved(true);
    props.onStartChange?.();
  }
  // Each slide restarts the timer: 60, 61 and 62 in quick succession lead to one call, with 62.
  function slide(next: number): void {
    setMoved(true);
    setValue(next);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onValueChange?.(next), PAUSE);
  }
  // Without a send button there is no resting state: the starting value is shown as a level right
  // away.
  const isResting = withSendButton && !isMoved;

  return (
    <TrivonaView style={[withCard && styles.card, props.containerStyle]}>
      <TrivonaView style={styles.head}>
        {isResting && <SVG.IllustrativeHandSVG width={rw(32)} height={rw(32)} />}
        <TrivonaText style={isResting ? styles.hint : styles.level}>
          {isResting ? translate('user.activity.move.circle.title', true) : levelText(labels, value)}
        </TrivonaText>
      </TrivonaView>
      <TrivonaView style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <TrivonaImage
          source={IMAGES.activityLevelBar}
          resizeMode="stretch"
          style={[styles.picture, direction.isRightToLeft() && styles.mirrored]}
        />
        <Slider
          hidesTrack
          label={props.label || translate('user.activity.move.circle.title', true)}
          value={value}
          valueText={levelText(labels, value)}
          min={MIN}
          max={MAX}
          step={1}
          leap={LEVEL}
          width={Math.max(width - HANDLE, 0)}
          handleSize={HANDLE}
          onStart={start}
          onSlide={slide}
          onRelease={() => props.onEndChange?.()}
        >
          <TrivonaView style={[styles.handle, isResting && styles.resting]} />
        </Slider>
      </TrivonaView>
      <TrivonaView style={styles.ends}>
        {ends.map((end) => (
          <TrivonaText key={end} style={styles.end}>
            {translate(end)}
          </TrivonaText>
        ))}
      </TrivonaView>
      {withSendButton && <SendButton disabled={!isMoved} onPress={() => props.onPressSend?.(value)} />}
    </TrivonaView>
  );
}
