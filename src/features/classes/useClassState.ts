import { useSelector } from 'react-redux';
import type { LiveClass } from '../../api/records';
import { State } from '../../store/state';

/** Whether the class is live, and what the user has done with it. */
export function useClassState({ id }: LiveClass) {
  const isThis = (entry: { id: LiveClass['id'] }) => entry.id === id;
  const status = useSelector(() => State.getClassesStatus().find(isThis)?.status);
  const isEnded = useSelector(() => State.getEndedClasses().some(isThis));
  const hasReminder = useSelector(() => State.getClassesReminders().some(isThis));
  return { status, isEnded, hasReminder, isLive: status === 'live' || (isEnded && status !== 'waiting') };
}
