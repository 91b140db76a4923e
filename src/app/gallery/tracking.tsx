import { TrivonaText } from '../../ui';
import { Widget } from '../../widgets/tracking';
import { Section } from './Section';

export const TrackingPart = () => (
  <Section title="Widget">
    <Widget>
      <TrivonaText>…</TrivonaText>
    </Widget>
  </Section>
);
