/*
 * Holds a fixed list of four entries for a view to draw, each pairing an icon and a colour with
 * two translation keys. The list keeps keys and not translated words, so the text must be looked
 * up when an entry is drawn.
 */
import type { GenderedKey, TextKey } from '../../../i18n/keys';
import { COLORS } from '../../../ui';
import type { IconKey } from '../../../ui/assets/SVG';

const { primary, secondary, text } = COLORS;

interface Loss {
  icon: IconKey;
  title: TextKey;
  description: GenderedKey;
  /**
   * Any string passes the compiler here; the entries below take theirs from COLORS.
   */
  colour: string;
}

export const losses: Loss[] = [
  {
    icon: 'OverViewWorkoutsSVG',
    title: 'profile.deletion.workout.feature.title.text',
    description: 'profile.deletion.workout.feature.text',
    colour: primary.orange,
  },
  {
    icon: 'NutrationSVG',
    title: 'profile.deletion.nutrition.feature.desc.text',
    description: 'profile.deletion.nutrition.feature.text',
    colour: text.green,
  },
  {
    icon: 'ChatFeatureSVG',
    title: 'profile.deletion.chat.feature.desc.text',
    description: 'profile.deletion.chat.feature.text',
    colour: primary.orange,
  },
  {
    icon: 'ChartSVG',
    title: 'profile.deletion.chart.feature.desc.text',
    description: 'profile.deletion.chart.feature.text',
    colour: secondary.violet,
  },
];
