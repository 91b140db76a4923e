import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import { FreeCheckList } from './FreeCheckList';
import type { TodayCheckListProps } from './inputs';
import { PremiumCheckList } from './PremiumCheckList';

export function TodayCheckList(props: TodayCheckListProps) {
  const isMember = useSelector(() => State.isPremiumUser());
  const isSecondVersion = useSelector(() => State.getFreeVersion() === 'v2');
  if (isMember) return <PremiumCheckList {...props} />;
  // The key remounts the list: the second version has other tasks and its own tour.
  return <FreeCheckList key={String(isSecondVersion)} {...props} isSecondVersion={isSecondVersion} />;
}
