import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import { FreeCheckList } from './FreeCheckList';
import type { TodayCheckListProps } from './inputs';
import { PremiumCheckList } from './PremiumCheckList';

/** Today's tasks, for the kind of user. */
export function TodayCheckList(props: TodayCheckListProps) {
  const isMember = useSelector(() => State.isPremiumUser());
  const isSecondVersion = useSelector(() => State.getFreeVersion() === 'v2');
  if (isMember) return <PremiumCheckList {...props} />;
  // The second version is another list, with a tour of its own.
  return <FreeCheckList key={String(isSecondVersion)} {...props} isSecondVersion={isSecondVersion} />;
}
