/*
 * Sums up the size of a program in a section of two entries, one for the number of stages and one
 * for their length. The numbers are put into words here, while the descriptions arrive ready from
 * the caller.
 */
import { counted, translate } from '../../../i18n';
import { AppColors, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Entry } from './Entry';
import { Section } from './Section';

const { rw } = Responsive;
/**
 * Shared by both icons, so that they keep the same size and colour.
 */
const ICON = { width: rw(20), height: rw(20), fill: AppColors.pumpkinOrange };

interface GeneralOverviewProps {
  stagesCount: number;
  /** Weeks of each stage. */
  stagesDuration: number;
  countDescription: string;
  durationDescription: string;
}

/** How many stages the program has, and how long they are. */
export function GeneralOverview(props: GeneralOverviewProps) {
  // The number goes to counted along with its unit, so the wording for 1 or 3 phases is settled
  // there and not in the titles below.
  const stages = counted(props.stagesCount, 'phase');
  const weeks = counted(props.stagesDuration, 'week');
  return (
    <Section title={translate('general.overview.text')}>
      <Entry
        icon={<SVG.BicepsOutlinedSVG {...ICON} />}
        title={translate('training.stages.text') + stages}
        description={props.countDescription}
        isLast={false}
      />
      <Entry
        isLast
        icon={<SVG.ClockOutlineSVG {...ICON} />}
        title={`${translate('phase.duration.text')} ${weeks}`}
        description={props.durationDescription}
      />
    </Section>
  );
}
