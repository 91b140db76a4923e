import { AfterBeforeUsers } from '../../features/program/stories/AfterBeforeUsers';
import { Section } from './Section';

export const ProgramPart = () => (
  <Section title="AfterBeforeUsers">
    <AfterBeforeUsers />
  </Section>
);
