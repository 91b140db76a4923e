/*
 * Puts together the page of a member's program from one program record and its overview. Each
 * section is rendered when its part of the overview is there, while the program info, the stories
 * and the support section are always mounted. The popup for changing the workout system comes from
 * a hook and is handed to the screen. Unmounting the page has an effect of its own on the
 * onboarding.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { onFinishedOnboarding } from '../../../helpers/onFinishedOnboarding';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store';
import { Screen } from '../../../widgets/screen';
import { CommonFAQs } from '../overview/CommonFAQs';
import { GeneralOverview } from '../overview/GeneralOverview';
import { ProgramInfo } from '../overview/ProgramInfo';
import { ProgramStages } from '../overview/ProgramStages';
import { SupportSection } from '../overview/SupportSection';
import { TrainingTypes } from '../overview/TrainingTypes';
import { WeightProgress } from '../overview/WeightProgress';
import { MembersStories } from './MembersStories';
import { useWorkoutSystem } from './useWorkoutSystem';

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, backgroundColor: 'white' },
});

/** The program that a member follows. */
export function NewProgramDetails(props: ScreenProps<'NewProgramDetails'>) {
  const { navigation } = props;
  const popup = useWorkoutSystem(navigation);
  // A program passed with the route wins over the one of the subscription. The empty object lets
  // the page open by a link before there is any program.
  const program = getParam(props, 'program') ?? State.getDefaultSub().program ?? {};
  const overview = State.getProgramOverView(program);
  // The general overview needs all four values, so 0 phases leaves it out. The condition below
  // ends in null because a bare 0 from && would be rendered as text outside a text element.
  const { phases_number, phases_duration, phases_number_description, phases_duration_description } = overview;
  // Phases are checked for length, but the other lists just for presence: an empty array is
  // truthy, so its section still mounts.
  const { phases, types, goal_progress_levels, goal_progress_description, Faqs } = overview;

  // Leaving this page completes one of a member's first steps.
  useEffect(
    () => () => {
      // Runs as the cleanup of an effect without dependencies, hence once on unmount, and reads
      // the membership at that moment.
      if (State.isPremiumUser()) onFinishedOnboarding();
    },
    [],
  );

  return (
    <Screen
      disablePadding
      navigation={navigation}
      title={translate('new.program.details.header.title')}
      headerStyle={styles.header}
      popup={popup}
    >
      <ProgramInfo journey={program.journey} programGoals={overview.goals} />
      {phases_number && phases_duration && phases_number_description && phases_duration_description ? (
        <GeneralOverview
          stagesCount={phases_number}
          stagesDuration={phases_duration}
          countDescription={phases_number_description}
          durationDescription={phases_duration_description}
        />
      ) : null}
      {phases && phases.length > 0 && <ProgramStages data={phases} />}
      {types && <TrainingTypes data={types} />}
      {goal_progress_levels && goal_progress_description && (
        <WeightProgress data={goal_progress_levels} description={goal_progress_description} />
      )}
      <MembersStories />
      {Faqs && <CommonFAQs data={Faqs} />}
      <SupportSection navigation={navigation} />
    </Screen>
  );
}
