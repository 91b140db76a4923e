import { useNavigation } from '@react-navigation/native';
import { useWorkoutSystem } from '../../features/program/current/useWorkoutSystem';
import { AfterBeforeUsers } from '../../features/program/stories/AfterBeforeUsers';
import { PopupContainer } from '../../ui';
import { Section, Show } from './Section';

function WorkoutSystemPart() {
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

export const ProgramPart = () => (
  <>
    <Section title="AfterBeforeUsers">
      <AfterBeforeUsers />
    </Section>
    <WorkoutSystemPart />
  </>
);
