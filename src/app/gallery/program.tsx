/*
 * Shows the cards, lists and details of a training program, which for the most part take no
 * program as a prop. The first button fills the store with a user, a program and a subscription,
 * and then gives the root view a new key, so that the parts are mounted again on top of that data.
 * ProgramDetails is the exception: its program comes in through route params, so it has one before
 * the button is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Program, Sub, UserInfo } from '../../api/records';
import { BMIWheel } from '../../features/program/body/BMIWheel';
import { ProgramDetails } from '../../features/program/body/ProgramDetails';
import { GoalsFocusedOn } from '../../features/program/cards/GoalsFocusedOn';
import { PremiumProgramCard } from '../../features/program/cards/PremiumProgramCard';
import { ProgramDetailsMiniCards } from '../../features/program/cards/ProgramDetailsMiniCards';
import { UserProgressCard } from '../../features/program/cards/UserProgressCard';
import { WeeksEndPoints } from '../../features/program/cards/WeeksEndPoints';
import { useWorkoutSystem } from '../../features/program/current/useWorkoutSystem';
import { EditBar } from '../../features/program/free/EditBar';
import { ProgramsList } from '../../features/program/list/ProgramsList';
import { AfterBeforeUsers } from '../../features/program/stories/AfterBeforeUsers';
import { TRAINING_TARGETS } from '../../helpers/trainingTargets';
import type { ScreenProps } from '../../runtime/routes';
import { root } from '../../store/root';
import { NewResponsive, PopupContainer, TrivonaView } from '../../ui';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh } = NewResponsive;

const styles = StyleSheet.create({ parts: { gap: rh(24) }, page: { height: rh(640) } });

/**
 * Read as kilograms and centimetres, the weight and height give a BMI of 80 / 1.75² ≈ 26.1.
 */
const INFO: UserInfo = {
  weight: 80,
  height: 175,
  age: 30,
  fat: 26,
  place: 'home',
  training_target: TRAINING_TARGETS.medium,
  level: 2,
  weight_target: 'loss',
};

/**
 * The same object goes into the store by itself, into the subscription and into the route params
 * of ProgramDetails, so all three agree. The goals occur twice, under info and under overview;
 * change both to keep them alike.
 */
const PROGRAM: Program = {
  id: 1,
  name: sample('بداية رشيقة', 'Lean start'),
  desc: sample('اتناشر أسبوع يوصلوك لهدفك.', 'Twelve weeks that take you to your goal.'),
  info: {
    days: 4,
    duration: 45,
    goals: sample(['خسارة الدهون', 'لياقة أعلى'], ['Lose fat', 'Better stamina']),
    plan: [
      { level: '1', head: sample('البداية', 'Start'), sub: sample('نتعلم الحركات', 'Learn the moves') },
      { level: '2', head: sample('البناء', 'Build'), sub: sample('تمارين أطول', 'Longer workouts') },
    ],
  },
  trainer: { info: { name: sample('عمر', 'Omar') } },
  overview: { goals: sample(['خسارة الدهون', 'لياقة أعلى'], ['Lose fat', 'Better stamina']) },
};

/** Puts a sample user with a program into the store. Before that, the components show the signed-in user, if any. */
function giveSampleUser(): void {
  // The program_id has to match PROGRAM.id, here 1, since the subscription names its program by id
  // as well as holding it.
  const sub: Sub = { id: 1, program_id: 1, program: PROGRAM, exp: { percent: 42, level: 2 } };
  root.dispatch({ type: 'InternalUserUpdateInfo', data: { user: { info: INFO } } });
  root.dispatch({ type: 'PremiumProgram', data: PROGRAM });
  root.dispatch({ type: 'UpdateSub', data: sub });
}

function WorkoutSystemPart() {
  // Calling the hook in a component of its own keeps re-renders caused by its state to this
  // section. It supplies the title, the content and the visibility, and one toggle serves both the
  // button and the container.
  const popup = useWorkoutSystem(useNavigation());
  return (
    <Section title="WorkoutSystem">
      <Show name="Open" onPress={popup.togglePopup} />
      <PopupContainer withCorner show={popup.showPopup} title={popup.title} togglePopup={popup.togglePopup}>
        {popup.content}
      </PopupContainer>
    </Section>
  );
}

export function ProgramPart() {
  const navigation = useNavigation();
  // Serves as the key of the root view. A new number makes React throw the whole tree away and
  // mount it again, which resets state inside the parts; `turn` and `weeks` survive because they
  // live in this component.
  const [turn, setTurn] = useState(0);
  // Takes the value that WeeksEndPoints reports and shows it in the section's title: [0, 2] reads
  // "0, 2".
  const [weeks, setWeeks] = useState([0]);
  // Also handed to EditBar for both of its toggles, so pressing there refills the store and
  // remounts the page too.
  const change = () => {
    // Has to come before the new key. Dispatching is synchronous, so the remounted parts find the
    // sample data at their first render.
    giveSampleUser();
    setTurn(turn + 1);
  };
  // ProgramDetails expects to be a screen, so it gets a route object written by hand and a
  // navigation cast to its own type. Its wrapper has a fixed height, because here it shares the
  // page with other sections.
  return (
    <TrivonaView key={turn} style={styles.parts}>
      <Show name="Sample user" onPress={change} />
      <Section title="AfterBeforeUsers">
        <AfterBeforeUsers />
      </Section>
      <WorkoutSystemPart />
      <Section title="EditBar">
        <EditBar togglePopupForWorkout={change} togglePopup={change} level="2" />
      </Section>
      <Section title="PremiumProgramCard">
        <PremiumProgramCard navigation={navigation} />
        <PremiumProgramCard
          flatCard
          withBackBtnPlaceHolder
          withBackBtn
          withCloseBtn
          navigation={navigation}
        />
      </Section>
      <Section title="ProgramDetailsMiniCards, GoalsFocusedOn">
        <ProgramDetailsMiniCards />
        <GoalsFocusedOn />
      </Section>
      <Section title="UserProgressCard">
        <UserProgressCard navigation={navigation} />
        <UserProgressCard placeHolder navigation={navigation} />
      </Section>
      <Section title={`WeeksEndPoints: ${weeks.join(', ')}`}>
        <WeeksEndPoints onChange={setWeeks} />
      </Section>
      <Section title="BMIWheel">
        <Row>
          {[24, 26, 35, 40].map((value) => (
            <BMIWheel key={value} value={value} />
          ))}
        </Row>
      </Section>
      <Section title="ProgramsList">
        <ProgramsList navigation={navigation} />
      </Section>
      <Section title="ProgramDetails">
        <TrivonaView style={styles.page}>
          <ProgramDetails
            navigation={navigation as ScreenProps<'ProgramDetails'>['navigation']}
            route={{ key: 'sample', name: 'ProgramDetails', params: { program: PROGRAM } }}
          />
        </TrivonaView>
      </Section>
    </TrivonaView>
  );
}
