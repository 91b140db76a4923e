import { useSelector } from 'react-redux';
import { translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import type { RootState } from '../../../../store/types';
import { isTourDone } from './isTourDone';
import { TutorialModal } from './TutorialModal';
import type { Tour } from './useTour';

/** The invitation to the tour. New members see it as soon as nothing is loading any more. */
export function Welcome({ tour }: { tour: Tour }) {
  const isDue = useSelector(
    ({ appState }: RootState) =>
      !isTourDone() && State.getNutrQuestionsAnsweredState() && !appState.busy && !appState.busy2,
  );
  return (
    <TutorialModal
      visible={isDue && !tour.isRunning}
      title={translate('Nutrition.Tutorial.Modal.title')}
      subTitle={translate('Nutrition.Tutorial.Modal.desc', true)}
      onPress={tour.startTutorial}
    />
  );
}
