import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';
import { IMAGES } from '../../ui/assets';
import { useCalendarDay } from '../useCalendarDay';
import { getGlobalSmartMessage } from './messages';
import { ProgressComment } from './ProgressComment';

/** What the day deserves to hear. */
export function DayMessage() {
  // It speaks to what was done today, or to a day of rest.
  useCalendarDay();
  useSelector(({ subsState }: RootState) => subsState);
  const { icon, message } = getGlobalSmartMessage();
  const pictures: Record<string, number> = IMAGES.smartMessages;
  return <ProgressComment title={message} icon={icon ? pictures[icon] : undefined} />;
}
