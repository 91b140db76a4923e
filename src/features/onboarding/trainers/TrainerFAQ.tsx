/*
 * Lists a trainer's answered questions of one kind as an accordion, using only what the route's
 * parameters bring along.
 */
import { useEffect, useState } from 'react';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { Accordion, AppColors } from '../../../ui';
import { Screen } from '../../../widgets/screen';

/**
 * The keys are the values of the route parameter `type`, so their spelling has to match the
 * callers'. A value not listed here is shown as "Workout", number 1.
 */
const MODELS: Record<string, number> = { Workout: 1, Nutration: 2, Supplement: 3 };

/** What a trainer has answered before, about workouts, food or supplements. */
export function TrainerFAQ(props: ScreenProps<'TrainerFAQ'>) {
  const [trainer] = useState(() => getParam(props, 'trainer', {}));
  const [model] = useState(() => MODELS[getParam(props, 'type', 'Workout')] ?? MODELS.Workout);
  // A trainer without `faq` gives an empty list, and the screen shows just its title.
  const questions = trainer.faq?.filter((one) => one.model === model) ?? [];
  useEffect(() => services.FacebookManager.event('TrainerFAQ'), []);
  return (
    <Screen navigation={props.navigation} title={translate('TrainerFAQ.title')}>
      {questions.map(({ question, answer }) => (
        <Accordion
          key={question}
          title={question}
          content={answer}
          iconActiveStyle={{ color: AppColors.pumpkinOrange }}
          iconNonActiveStyle={{ color: AppColors.gray }}
        />
      ))}
    </Screen>
  );
}
