import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { WalkThroughToolTip } from '../../../widgets/tooltips';
import { useLater } from '../../../widgets/useLater';
import type { MainSectionProps } from './inputs';
import { Section } from './Section';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    marginBottom: rh(12),
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    minHeight: rh(36),
    paddingHorizontal: rw(12),
    borderWidth: 1,
    borderRadius: rw(18),
    borderColor: COLORS.gray.g200,
  },
  buttonText: letters('SemiBold', 13, COLORS.text.t900),
});

const loadWizard = async () => (await import('./quick/QuickWizard')).QuickWizard;

/** The heading of a check list, with a button for the quick workouts. */
export function MainSection(props: MainSectionProps) {
  const { title, assignRandomFW, currentTooltip, setCurrentTooltip, finishWalkthrough } = props;
  const QuickWizard = useLater(loadWizard);
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    services.FacebookManager.event('Clickaddfastworkout');
    setOpen(true);
  };
  const endTour = () => {
    setCurrentTooltip?.('');
    finishWalkthrough?.();
  };
  return (
    <TrivonaView style={styles.row}>
      <Section embedded title={title} />
      <WalkThroughToolTip
        isVisible={currentTooltip === 'fastworkouts'}
        placement="bottom"
        title={translate('TaskList.walkthrough.3.title', true)}
        subTitle={translate('TaskList.walkthrough.3.subtitle', true)}
        actionText={translate('walkthrough.continue.text')}
        onClose={endTour}
      >
        <FadingButton hitSlop={6} style={styles.button} onPress={open}>
          <SVG.PlusIcon width={rw(16)} height={rw(16)} />
          <TrivonaText style={styles.buttonText}>{translate('Quick.workouts.text')}</TrivonaText>
        </FadingButton>
      </WalkThroughToolTip>
      {QuickWizard && (
        <QuickWizard isOpen={isOpen} close={() => setOpen(false)} assignRandomFW={assignRandomFW} />
      )}
    </TrivonaView>
  );
}
