/*
 * Draws a vertical timeline that starts at the user's present weight and runs through three phases
 * towards the goal. The goal, and for 'gain' also the gender, decide which phases appear. The
 * phases supply text and icon, while their headings come from a separate list matched by position.
 * All user values are read from State during render, so the component itself doesn't subscribe to
 * their changes.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
const text = typography();

const GREY = '#e9e8e8';
/**
 * Both the size of the step circles and the measure from which the line and its foot are centred.
 */
const CIRCLE = rw(32);

/**
 * The line is 2 wide and starts 1 before the middle of the circles, and the foot starts half its
 * own width before it, so both share the circles' axis. Being absolute, they take no room among
 * the steps. The bottom padding of steps makes the line run on past the last step and end in the
 * foot.
 */
const styles = StyleSheet.create({
  title: { ...letters('Bold', 15, '#383838'), ...text.alignStart, marginBottom: rh(16) },
  steps: { gap: rh(24), paddingBottom: rh(16) },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: CIRCLE / 2 - 1,
    width: 2,
    backgroundColor: GREY,
  },
  foot: {
    position: 'absolute',
    bottom: 0,
    start: CIRCLE / 2 - rw(4),
    width: rw(8),
    height: rw(8),
    borderRadius: rw(4),
    backgroundColor: GREY,
  },
  step: { flexDirection: 'row', gap: rw(12) },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: GREY,
  },
  start: { justifyContent: 'flex-start', backgroundColor: 'transparent' },
  dot: { width: rw(12), height: rw(12), borderRadius: rw(6), backgroundColor: AppColors.pumpkinOrange },
  words: { flex: 1 },
  stepTitle: { ...letters('Bold', 14, AppColors.pumpkinOrange), ...text.alignStart },
  stepText: { ...letters('Regular', 13, '#6d6d6d'), ...text.alignStart },
});

/**
 * What a phase brings of its own: the key of its text and the key of its icon in SVG.
 */
interface Step {
  text: TextKey;
  icon: IconKey;
}

/**
 * The second phase for the goal 'gain'. Before the lookup any gender other than 'male' is turned
 * into 'female', so an unknown one still finds an entry.
 */
const BODY_SHAPE: Record<string, Step> = {
  male: { text: 'PremiumJourney.bulk', icon: 'BreastMaleSVG' },
  female: { text: 'PremiumJourney.shape', icon: 'BreastFemaleSVG' },
};

/** Aims of the three phases. */
const phasesOfUser = (): Step[] =>
  State.getUserChoosenGoal() === 'gain'
    ? [
        { text: 'PremiumJourney.strength', icon: 'BicepsIconSVG' },
        BODY_SHAPE[State.getUserGender() === 'male' ? 'male' : 'female'],
        { text: 'PremiumJourney.definition', icon: 'BodySVG' },
      ]
    : [
        { text: 'PremiumJourney.idealWeight', icon: 'WeightMachineSVG' },
        { text: 'PremiumJourney.fitness', icon: 'BicepsIconSVG' },
        { text: 'PremiumJourney.stableWeight', icon: 'LightningSVG' },
      ];

/**
 * Matched by position with the phases, so it needs as many entries, in the same order, as either
 * list of phasesOfUser. A fourth phase would find no title here.
 */
const TITLES: TextKey[] = ['PremiumJourney.phase.1', 'PremiumJourney.phase.2', 'PremiumJourney.phase.3'];

interface PremiumJourneyProps {
  withTitle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The phases of a membership, from today's weight to the goal. */
export const PremiumJourney = ({ withTitle = true, containerStyle }: PremiumJourneyProps) => (
  <TrivonaView style={containerStyle}>
    {withTitle && (
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('PremiumJourney.title')}
      </TrivonaText>
    )}
    <TrivonaView style={styles.steps}>
      <TrivonaView style={styles.line} />
      <TrivonaView style={styles.foot} />
      <TrivonaView style={styles.step}>
        <TrivonaView style={[styles.circle, styles.start]}>
          <TrivonaView style={styles.dot} />
        </TrivonaView>
        <TrivonaView style={styles.words}>
          <TrivonaText style={styles.stepTitle}>{translate('PremiumJourney.start')}</TrivonaText>
          <TrivonaText style={styles.stepText}>
            {`${translate('PremiumJourney.weight')} ${getIndianNumber(State.getUserWeight())} ${translate('Profile.units.kg')}`}
          </TrivonaText>
        </TrivonaView>
      </TrivonaView>
      {phasesOfUser().map(({ text: words, icon }, position) => {
        // JSX takes a capitalised name for a component, so the icon looked up by key needs this
        // variable. The phase's text key serves as React key, which works because no text occurs
        // twice in one list.
        const Icon = SVG[icon];
        return (
          <TrivonaView key={words} style={styles.step}>
            <TrivonaView style={styles.circle}>
              <Icon width={rw(18)} height={rw(18)} fill="#848484" />
            </TrivonaView>
            <TrivonaView style={styles.words}>
              <TrivonaText style={styles.stepTitle}>{translate(TITLES[position])}</TrivonaText>
              <TrivonaText style={styles.stepText}>{translate(words)}</TrivonaText>
            </TrivonaView>
          </TrivonaView>
        );
      })}
    </TrivonaView>
  </TrivonaView>
);
