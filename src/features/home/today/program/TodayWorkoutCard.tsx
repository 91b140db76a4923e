/*
 * Shows the card of the user's program and decides where its presses lead. The card comes from
 * getProgramCard through useToday, and ProgramCardView draws it; without a card nothing is
 * rendered. A press opens the meals or the workouts depending on the card's kind, while onPrepare
 * starts the search for a trainer.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { useToday } from '../useToday';
import { ProgramCardView } from './ProgramCardView';
import { prepareProgram } from './prepareProgram';
import { anyDish, FEED, getProgramCard } from './programCard';

/** Today's part of the user's own program. Users who haven't answered the questionnaire can open it here. */
export function TodayWorkoutCard({ inLanding = FEED }: { inLanding?: string }) {
  const navigation = useNavigation();
  // Passing the function itself makes React draw the number on the first render only, so the
  // picture doesn't change while the card stays mounted.
  const [dish] = useState(anyDish);
  // getProgramCard builds a new object on each call, so the cards are compared field by field; by
  // reference, equal ones would count as changed.
  const card = useToday(() => getProgramCard(inLanding, dish), shallowEqual);
  if (!card) return null;

  const openProgram = () => {
    if (card.kind === 'meals') return navigation.navigate('Nutrations');
    services.FacebookManager.event('startworkout', { type: 'feed' });
    navigation.navigate('Workouts');
  };
  const goToProgramDetails = () => {
    services.FacebookManager.event('Checkworkoutprogdetails');
    navigation.navigate('NewProgramDetails', {
      title: translate('TodayWorkoutCard.paidUserTitle'),
      active: true,
    });
  };
  return (
    <ProgramCardView
      card={card}
      onOpen={openProgram}
      onDetails={goToProgramDetails}
      onPrepare={() => void prepareProgram()}
    />
  );
}
