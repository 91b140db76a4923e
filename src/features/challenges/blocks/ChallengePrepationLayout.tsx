/*
 * Lists what to do before a challenge, under an optional introduction. Each step becomes a
 * `TintedElement` row with the same icon and tint, inside the common `Section` frame.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Vertical } from './containers';
import { Section } from './Section';
import { TintedElement } from './TintedElement';

const { rh } = Responsive;

/**
 * `icon` replaces the larger rounded square of `TintedElement` with a circle: the radius of 16 is
 * half of 32, so change them together.
 */
const styles = StyleSheet.create({
  intro: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
  steps: { alignItems: 'flex-start', gap: rh(12) },
  icon: { width: 32, height: 32, borderRadius: 16 },
});

interface Step {
  text?: string;
}

const Prerequisites = ({ data }: { data: Step[] }) => (
  <Vertical style={styles.steps}>
    {data.map(({ text }, place) => (
      <TintedElement
        // biome-ignore lint/suspicious/noArrayIndexKey: steps stay in place, and two may say the same
        key={place}
        title={text}
        SVGIcon={SVG.OverViewWorkoutsSVG}
        iconTint="#FF6904"
        itemIconStyle={styles.icon}
      />
    ))}
  </Vertical>
);

interface ChallengePrepationLayoutProps {
  title?: string;
  /**
   * Null and undefined both count as an empty list, which leaves the heading and perhaps the
   * introduction.
   */
  data?: Step[] | null;
}

/**
 * `Boolean` matters for an empty title: the bare '' would otherwise become a child outside a text
 * element.
 */
export const ChallengePrepationLayout = ({ title, data }: ChallengePrepationLayoutProps) => (
  <Section title={translate('challenges.prepare')}>
    {Boolean(title) && <TrivonaText style={styles.intro}>{title}</TrivonaText>}
    <Prerequisites data={data ?? []} />
  </Section>
);
