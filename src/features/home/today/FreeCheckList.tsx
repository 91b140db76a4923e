import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { isLoyaltyOffered } from '../../../services/loyalty/countries';
import { State } from '../../../store/state';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { WalkThroughToolTip } from '../../../widgets/tooltips';
import { Challenges } from './Challenges';
import { EnableNotifications } from './EnableNotifications';
import { InviteFriend } from './InviteFriend';
import type { ChecklistTourStep, TodayCheckListProps } from './inputs';
import { LockedMeal } from './LockedMeal';
import { listStyles } from './listStyles';
import { firstStep, stepAfter } from './listTour';
import { MainSection } from './MainSection';
import { Steps } from './Steps';
import { Water } from './Water';
import { Workout } from './Workout';

const { rh, rw } = Responsive;
const rule = { borderColor: COLORS.gray.g100, borderTopWidth: rh(8), borderBottomWidth: rh(8) };

const styles = StyleSheet.create({
  stepsRow: { ...rule, overflow: 'hidden', backgroundColor: COLORS.primary.white },
  steps: { marginBottom: 0, paddingHorizontal: rw(16) },
  pattern: { position: 'absolute', top: 0, start: 0 },
  body: { borderWidth: 0, paddingHorizontal: 0, backgroundColor: 'transparent' },
});

/** The background pattern in Ramadan. */
const PATTERN = { width: '100%', style: styles.pattern };

/** Milliseconds to see the list itself before the tour begins. */
const BEFORE_TOUR = 1000;

const readCards = () => {
  const { finishedWorkoutsWizard, finish_wizard, focus } = State.getUserInfo();
  return {
    workout: finishedWorkoutsWizard === true,
    lockMeal: Boolean(State.getNutrQuestionsAnsweredState() && finish_wizard) || focus === 'all',
    challenges: !State.getChallengesProgress().length,
    invitation: !isLoyaltyOffered(),
  };
};

const wordsOf = (step: ChecklistTourStep) =>
  ({
    workout: [
      translate('TaskList.free.walkthrough.2.title', true),
      translate('TaskList.free.walkthrough.2.subtitle', true),
    ],
    lockMeal: [translate('TaskList.free.nutrition.title'), translate('TaskList.free.nutrition.subTitle')],
    challenges: [
      translate('TaskList.free.walkthrough.5.title', true),
      translate('TaskList.free.walkthrough.5.subtitle', true),
    ],
  })[step as string] ?? [];

interface StopProps {
  step: ChecklistTourStep;
  current: ChecklistTourStep;
  onClose: () => void;
  children: ReactNode;
}

/** A card that the tour points at. */
function Stop({ step, current, onClose, children }: StopProps) {
  const [title, subTitle] = wordsOf(step);
  return (
    <WalkThroughToolTip
      isVisible={current === step}
      placement={step === 'challenges' ? 'top' : 'bottom'}
      title={title}
      subTitle={subTitle}
      actionText={translate('walkthrough.continue.text')}
      onClose={onClose}
    >
      {children}
    </WalkThroughToolTip>
  );
}

/** Today's tasks for users without a membership. The second version also offers a challenge. */
export function FreeCheckList({
  isSecondVersion,
  ...props
}: TodayCheckListProps & { isSecondVersion: boolean }) {
  const { startWalkthrough, finishWalkthrough, userUpdateInfo } = props;
  const found = useSelector(readCards, shallowEqual);
  const cards = { ...found, challenges: isSecondVersion && found.challenges };
  const version = isSecondVersion ? 'second' : 'first';
  const [step, setStep] = useState<ChecklistTourStep>('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only `startWalkthrough` starts the tour
  useEffect(() => {
    if (!startWalkthrough) return undefined;
    const timer = setTimeout(() => setStep(firstStep(version, cards)), BEFORE_TOUR);
    return () => clearTimeout(timer);
  }, [startWalkthrough]);
  // The list is hidden while the program is loading.
  const isLoading = useSelector(() => Boolean(State.getBusy2()));
  const current = isLoading ? '' : step;
  const stop = { current, onClose: () => setStep(stepAfter(step, version, cards)) };

  return (
    <>
      <TrivonaView style={listStyles.block}>
        {State.isRamadan() && <SVG.RamadanBGPattern {...PATTERN} />}
        <MainSection
          title={translate('TaskList.header', true)}
          currentTooltip={current}
          setCurrentTooltip={setStep}
          finishWalkthrough={finishWalkthrough}
        />
        {cards.workout && (
          <Stop {...stop} step="workout">
            <Workout hideProgressBar={!isSecondVersion} />
          </Stop>
        )}
        {cards.lockMeal && (
          <Stop {...stop} step="lockMeal">
            <LockedMeal />
          </Stop>
        )}
        {cards.invitation && <InviteFriend userUpdateInfo={userUpdateInfo} />}
        {cards.challenges && (
          <Stop {...stop} step="challenges">
            <Challenges />
          </Stop>
        )}
        <Water />
        <EnableNotifications userUpdateInfo={userUpdateInfo} />
      </TrivonaView>
      <TrivonaView style={styles.stepsRow}>
        {State.isRamadan() && <SVG.SectionRamadanBGPattern {...PATTERN} />}
        <Steps
          hasCheckIcon={false}
          style={styles.steps}
          containerStyle={styles.body}
          onPress={props.onPressSteps}
          onPressEnableSteps={props.onPressEnableSteps}
        />
      </TrivonaView>
    </>
  );
}
