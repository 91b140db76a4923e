import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { windowSize } from '../../../platform/window';
import { assignRandomFW, updateUserInfo } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { tellFailure } from '../../../store/tellFailure';
import { Responsive, TrivonaView } from '../../../ui';
import { LoadingLogo } from '../../../widgets/placeholders';
import { BankCard } from '../banners/BankCard';
import { Banners } from '../banners/Banners';
import type { GoalTrackingProps, UserUpdateInfo } from './inputs';
import { listStyles } from './listStyles';
import { NoProgram } from './NoProgram';
import { ProgramItem } from './ProgramItem';
import { TodayCheckList } from './TodayCheckList';
import { usePhoneAnswers } from './usePhoneAnswers';

interface TodayPanelProps {
  goalTrackingProps: GoalTrackingProps;
  startWalkthrough: boolean;
  finishWalkthrough: () => void;
  /** undefined while the program is loading, then whether that worked. */
  isLoaded?: boolean;
  onRetry: () => void;
}

const styles = StyleSheet.create({
  // As high as the screen, so that what follows the list stays out of sight until the list is there.
  waiting: { gap: Responsive.rh(5), minHeight: windowSize().height },
  away: { display: 'none' },
});

const PLACEHOLDERS = ['tasklistheader', 'task', 'task', 'tasklistheader', 'task'];

const Waiting = () => (
  <TrivonaView style={[listStyles.block, styles.waiting]}>
    {PLACEHOLDERS.map((type, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      <LoadingLogo key={place} force type={type} />
    ))}
  </TrivonaView>
);

/** The card changes at once. If the service refuses, the next load restores the old workout. */
async function assign(...choice: Parameters<typeof assignRandomFW>): Promise<void> {
  if (!(await root.dispatch(assignRandomFW(...choice)))) tellFailure(failures.general);
}
const save: UserUpdateInfo = (fields) => void root.dispatch(updateUserInfo(fields));

/** "tasks" means that there is a list for today, "free" a program without anything for today. */
function readDay(): 'unknown' | 'tasks' | 'free' | 'nothing' {
  const tasks: unknown = State.getTasks();
  if (tasks === undefined || tasks === null) return 'unknown';
  // While the language is being changed, the store has an object instead of the list.
  if (!Array.isArray(tasks)) return 'nothing';
  if (tasks.length) return 'tasks';
  return State.getDefaultSub().id ? 'free' : 'unknown';
}

/** The first part of the home tab: today's tasks, with banners above them. */
export function TodayPanel(props: TodayPanelProps) {
  const { goalTrackingProps, isLoaded } = props;
  const day = useSelector(readDay);
  const isBusy = useSelector(() => Boolean(State.getBusy2()));
  const hasProgram = useSelector(() => State.getUserInfo().finish_wizard === true);
  const isComplete = usePhoneAnswers(day === 'tasks');
  const isWaiting =
    isBusy || (day === 'unknown' && isLoaded === undefined) || (day === 'tasks' && !isComplete);
  return (
    <>
      <BankCard />
      {isWaiting && <Waiting />}
      {!isWaiting && day === 'unknown' && <NoProgram isLoaded={isLoaded === true} onRetry={props.onRetry} />}
      {!isWaiting && day === 'free' && <ProgramItem />}
      {day === 'tasks' && (
        // The list stays mounted while the program is loading. Otherwise an open popup of a card would disappear.
        <TrivonaView style={isWaiting && styles.away}>
          {hasProgram && <Banners />}
          <TodayCheckList
            isAway={isWaiting}
            startWalkthrough={props.startWalkthrough}
            finishWalkthrough={props.finishWalkthrough}
            onPressSteps={goalTrackingProps.onPressSteps}
            onPressEnableSteps={goalTrackingProps.onPressEnable}
            assignRandomFW={assign}
            userUpdateInfo={save}
          />
        </TrivonaView>
      )}
    </>
  );
}
