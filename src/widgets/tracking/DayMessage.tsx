import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';
import { IMAGES } from '../../ui/assets';
import { useCalendarDay } from '../useCalendarDay';
import { getGlobalSmartMessage } from './messages';
import { ProgressComment } from './ProgressComment';

/** Today's motivating message. */
export function DayMessage() {
  // The message depends on what was done today, and on whether it is a rest day.
  useCalendarDay();
  useSelector(({ subsState }: RootState) => subsState);
  const { icon, message } = getGlobalSmartMessage();
  const pictures: Record<string, number> = IMAGES.smartMessages;
  return <ProgressComment title={message} icon={icon ? pictures[icon] : undefined} />;
}
