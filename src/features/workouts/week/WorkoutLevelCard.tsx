/*
 * Shows the description of the current phase in a section that can be folded, beside a picture of
 * the coach. The phase is looked up by `entryOf` from the same input as the progress bar uses.
 * When the program was changed, a bubble on the coach says so until the user confirms it.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { root } from '../../../store/root';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { ExpandableView, Separator } from '../../../widgets/basics';
import { OnBoardingTooltip } from '../../../widgets/tooltips';
import { entryOf, type PhaseInput } from './phaseProgress';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: rw(10), paddingTop: rh(12) },
  coach: { width: rw(25), height: rw(25) },
  text: { ...letters('Regular', 14, COLORS.text.t700), flex: 1, textAlign: 'left' },
  // Only the chevron: the content stands above it.
  header: { justifyContent: 'center', paddingBottom: 0 },
  arrow: { start: 25 },
});

/**
 * Extends the phase input, so that everything except `tooltipHint` can be passed to `entryOf` as
 * it is.
 */
interface WorkoutLevelCardProps extends PhaseInput {
  /** The program was changed, which the coach explains in a bubble. */
  tooltipHint?: boolean;
}

/** What the current phase is about. */
export function WorkoutLevelCard({ tooltipHint = false, ...position }: WorkoutLevelCardProps) {
  const { common } = use(ThemeContext);
  // The component has no state of its own for the bubble. Confirming only dispatches to the store,
  // and the bubble stays until the parent passes `tooltipHint` as false.
  const confirm = () => {
    services.FacebookManager.event('Confirmprogchange');
    root.dispatch({ type: 'toolTipHint', payload: false });
  };
  // The section starts unfolded. The bubble has no close button, so its action button is the one
  // way out that is wired up here. If no entry is found for the position, the text is empty but
  // the coach stays, which keeps the bubble's anchor.
  return (
    <ExpandableView
      contentOnTop
      defaultExpandValue
      label={translate('workout.week.aboutPhase')}
      IconFill={COLORS.gray.g500}
      expandableView={styles.header}
    >
      <Separator color={COLORS.gray.g100} />
      <TrivonaView style={styles.row}>
        <OnBoardingTooltip
          isVisible={tooltipHint}
          placement="top"
          arrowStyle={styles.arrow}
          text={translate('workout.program.hint.tooltip.text', true)}
          buttonText={translate('got.it.text')}
          withCloseBtn={false}
          onActionBtnPress={confirm}
        >
          <TrivonaImage source={IMAGES.welcomePopupCoachImage} style={[styles.coach, common.reverse]} />
        </OnBoardingTooltip>
        <TrivonaText style={styles.text}>{entryOf(position)?.phase_desc ?? ''}</TrivonaText>
      </TrivonaView>
    </ExpandableView>
  );
}
