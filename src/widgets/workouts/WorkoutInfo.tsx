/*
 * Explains training modes on cards with an icon, a title, a description, an example and numbered
 * steps. `WorkoutInfo` draws a card from plain props, `ModeInfo` fills those props from the table
 * of modes, and `WorkoutInfoCarousel` puts one `ModeInfo` per chosen mode side by side. The table
 * holds text keys for the longer texts, and they are translated when the card is drawn.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { modeOf, WORKOUT_MODES } from '../../helpers/trainingModes';
import { getIndianNumber, type TextKey, translate } from '../../i18n';
import { useWindowSize } from '../../platform/window';
import { CarouselHack, COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import { type IconComponent, SVG } from '../../ui/assets/SVG';
import { Separator } from '../basics';

const { rh, rw } = Responsive;
/**
 * Read once when the module loads; `alignStart` is then copied into the styles below and doesn't
 * change afterwards.
 */
const text = typography();

const styles = StyleSheet.create({
  card: { gap: rh(10), paddingVertical: rh(20), paddingHorizontal: rw(16), backgroundColor: '#fff' },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(64),
    height: rw(64),
    borderRadius: rw(32),
    backgroundColor: COLORS.primary.orange,
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  fullName: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  plain: { ...letters('Regular', 15, COLORS.text.t700), ...text.alignStart },
  heading: { ...letters('Bold', 16, COLORS.text.t900), ...text.alignStart },
  subheading: { ...letters('SemiBold', 15, COLORS.text.t700), ...text.alignStart },
  detail: { fontStyle: 'italic' },
  step: { flexDirection: 'row', gap: rw(12) },
  dot: {
    width: rw(24),
    height: rw(24),
    borderRadius: rw(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.orange.o50,
  },
  number: letters('Bold', 12, COLORS.orange.o600),
  line: { flex: 1 },
});

export interface WorkoutInfoProps {
  /**
   * Shown as it is, after the translated word for the program. `fullName` isn't translated here
   * either, unlike the `TextKey` fields.
   */
  title: string;
  fullName?: string;
  description: TextKey;
  example: TextKey;
  exampleDesc: TextKey;
  SVGIcon: IconComponent;
  /**
   * The order gives the numbers, which start at 1. Each key also serves as the React key of its
   * row, so a list must not hold the same one twice.
   */
  howToSteps: TextKey[];
  /**
   * White if missing, to stand out from the orange badge. `ModeInfo` doesn't set it, so its cards
   * have white icons.
   */
  svgFill?: string;
  svgStyle?: StyleProp<ViewStyle>;
}

/** Explains one training mode. */
export function WorkoutInfo(props: WorkoutInfoProps) {
  const { SVGIcon, svgFill = '#fff' } = props;
  return (
    <TrivonaView style={styles.card}>
      <TrivonaView style={styles.badge}>
        <SVGIcon width={rw(32)} height={rw(32)} fill={svgFill} style={props.svgStyle} />
      </TrivonaView>
      <TrivonaText
        accessibilityRole="header"
        style={styles.title}
      >{`${translate('workout.program')} ${props.title}`}</TrivonaText>
      <TrivonaText style={styles.fullName}>{props.fullName}</TrivonaText>
      <Separator />
      <TrivonaText style={styles.plain}>{translate(props.description)}</TrivonaText>
      <TrivonaText style={styles.heading}>{translate('workout.howToWork')}</TrivonaText>
      <TrivonaText style={styles.subheading}>{translate('workout.program.example')}</TrivonaText>
      <TrivonaText style={styles.plain}>{translate(props.example)}</TrivonaText>
      <TrivonaText style={[styles.plain, styles.detail]}>{translate(props.exampleDesc)}</TrivonaText>
      {props.howToSteps.map((step, index) => (
        <TrivonaView key={step} style={styles.step}>
          <TrivonaView style={styles.dot}>
            <TrivonaText style={styles.number}>{getIndianNumber(index + 1)}</TrivonaText>
          </TrivonaView>
          <TrivonaText style={[styles.plain, styles.line]}>{translate(step)}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}

/** The explanation of a mode. Use `withFullName` where there is room for it. */
export function ModeInfo({ mode, withFullName }: { mode?: string; withFullName?: boolean }) {
  // For a missing or unknown mode the lookup gives no row, and then nothing is drawn, not even an
  // empty card.
  const row = modeOf(mode);
  return (
    row && (
      <WorkoutInfo
        title={row.title}
        fullName={withFullName ? row.fullName : undefined}
        description={row.desc}
        example={row.example}
        exampleDesc={row.exampleDesc}
        SVGIcon={SVG[row.svg]}
        howToSteps={row.steps}
      />
    )
  );
}

/** The cards of several modes, always in the same order, each once. The last card is shown first. */
export const WorkoutInfoCarousel = memo(({ workoutModesKeys }: { workoutModesKeys: readonly string[] }) => {
  // `memo` compares the array by identity, so a new array with the same keys draws the carousel
  // again.
  const { width } = useWindowSize();
  // The filter walks through the table and not through the prop, which settles order and
  // duplicates: with a table of a, b, c, the keys b, a, b give a, b. A key that the table doesn't
  // have is dropped. A card takes 0.9 of the window, so in one 400 wide it is 360 and leaves 40
  // for its neighbours.
  return (
    <CarouselHack
      data={Object.keys(WORKOUT_MODES).filter((mode) => workoutModesKeys.includes(mode))}
      carouselItem={({ item }) => <ModeInfo mode={item} withFullName />}
      carouselProps={{ width, itemWidth: width * 0.9 }}
    />
  );
});
