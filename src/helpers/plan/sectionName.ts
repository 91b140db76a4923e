import { type PlanSection, SECTION_IDS } from '../../api/records';
import type { TextKey } from '../../i18n';
import { translate } from '../../i18n';

const NAMES = new Map<number | undefined, TextKey>([
  [SECTION_IDS.warmUp, 'section.warmUp'],
  [SECTION_IDS.main, 'section.main'],
  [SECTION_IDS.coolDown, 'section.coolDown'],
]);

/** The service names the parts of a workout in Egyptian Arabic only, and with other words than the app's texts. */
export function sectionName({ element }: PlanSection): string {
  const key = NAMES.get(element?.id);
  return key ? translate(key) : (element?.name ?? '');
}
