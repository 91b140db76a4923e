/*
 * Lists the training types of a program, each with its icon in an orange circle, its name in
 * capitals and a description. Null or undefined data leaves the section with its title alone.
 */
import { StyleSheet } from 'react-native';
import type { ProgramOverview } from '../../../api/records';
import { modeOf } from '../../../helpers/trainingModes';
import { translate } from '../../../i18n';
import { AppColors, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Circle } from './Circle';
import { Entry } from './Entry';
import { Section } from './Section';

const { rw } = Responsive;

const styles = StyleSheet.create({ icon: { backgroundColor: AppColors.pumpkinOrange } });

/**
 * Falls back to the biceps icon when the type is missing or modeOf finds no mode for it, so there
 * is an icon to render in either case.
 */
function renderIcon(type?: string) {
  const Icon = SVG[modeOf(type)?.svg ?? 'BicepsIconSVG'];
  return <Icon width={rw(16)} height={rw(16)} fill="white" />;
}

/**
 * A missing type is replaced by an empty text before toUpperCase, so the title is then just the
 * translated prefix.
 */
export const TrainingTypes = ({ data }: { data?: ProgramOverview['types'] | null }) => (
  <Section title={translate('training.types.text')}>
    {data?.map(({ type, description }, position) => (
      <Entry
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
        key={position}
        icon={<Circle style={styles.icon}>{renderIcon(type)}</Circle>}
        title={translate('system.text') + (type ?? '').toUpperCase()}
        description={description}
        isLast={position === data.length - 1}
      />
    ))}
  </Section>
);
