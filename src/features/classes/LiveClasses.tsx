/*
 * Plans the loaded classes, keeps their status in the store up to date, and leads the user from a
 * card to a reminder or into the player. A press on a card sets `reminding` or `joining`, and each
 * of them mounts its own dialog for that class. Confirming clears the state first and then acts on
 * the class that was handed over. The clock runs beside this and asks the caller for new data once
 * a class is over.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { LiveClass } from '../../api/records';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { setClassLabelStatus } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { Window } from '../../ui';
import type { ScreenNavigation } from '../../widgets/screen';
import { ClassCarousel } from './ClassCarousel';
import { Instructions, type InstructionsData } from './Instructions';
import { NextClassReminder } from './NextClassReminder';
import { remindOfClass } from './remindOfClass';
import { calculateClassesStatus, isOver, type PlannedClass, planClasses } from './schedule';

const SECOND = 1000;
/** Milliseconds until the tips have closed. */
const OPENING_DELAY = 600;

const instructions: InstructionsData = {
  title: 'LiveClasses.instructions.title',
  subTitle: 'LiveClasses.instructions.subTitle',
  items: [
    {
      id: 1,
      icon: 'MobileLandScape',
      title: 'LiveClasses.instructions.items.1.title',
      subTitle: 'LiveClasses.instructions.items.1.subTitle',
    },
    {
      id: 2,
      icon: 'VideoControls',
      title: 'LiveClasses.instructions.items.2.title',
      subTitle: 'LiveClasses.instructions.items.2.subTitle',
    },
    {
      id: 3,
      icon: 'ConnectionSignal',
      title: 'LiveClasses.instructions.items.3.title',
      subTitle: 'LiveClasses.instructions.items.3.subTitle',
    },
  ],
};

/** Updates the status of the classes every second, and reloads them when one can no longer be joined. */
function useClassClock(classes: PlannedClass[], reloadClasses: () => void): void {
  // The ref always holds the latest callback, so the effect can depend on `classes` alone. As a
  // dependency, a callback made anew in each render would restart the timer each time.
  const reload = useRef(reloadClasses);
  reload.current = reloadClasses;
  useEffect(() => {
    const look = () => {
      for (const item of classes) {
        const status = calculateClassesStatus(item);
        // Dispatches only when the status differs from the stored one, or none is stored yet.
        // Otherwise the store would be written to every second for each class.
        if (State.getClassesStatus().find(({ id }) => id === item.id)?.status !== status)
          root.dispatch(setClassLabelStatus(item.id, status));
      }
      // This holds at each tick while such a class is in the list, so `reloadClasses` has to bear
      // being called repeatedly until new data arrive.
      if (classes.some(isOver)) reload.current();
    };
    // Without this first look, the statuses would be a second late after each change of the list.
    look();
    const timer = setInterval(look, SECOND);
    return () => clearInterval(timer);
  }, [classes]);
}

interface LiveClassesProps {
  data: LiveClass[];
  navigation: ScreenNavigation;
  reloadClasses: () => void;
  /** Tells the user that a reminder was set. */
  showSuccess: () => void;
}

/** The live classes of the coming days. The user can join them, or be reminded of them. */
export function LiveClasses({ data, navigation, reloadClasses, showSuccess }: LiveClassesProps) {
  // The memo keeps the same array between renders. A new one each time would restart the clock,
  // whose effect depends on it.
  const classes = useMemo(() => planClasses(data), [data]);
  const [reminding, setReminding] = useState<PlannedClass>();
  const [joining, setJoining] = useState<PlannedClass>();
  useClassClock(classes, reloadClasses);

  // `moment` comes from the dialog and is passed on unchanged to `remindOfClass`.
  const remind = (item: PlannedClass, moment: string) => {
    setReminding(undefined);
    remindOfClass(item, moment);
    showSuccess();
  };
  // Serves the closing in the header, the back key and the start button alike.
  const leaveTips = () => setJoining(undefined);
  const join = (item: PlannedClass) => {
    leaveTips();
    services.FacebookManager.event('Startclass', { key: item.key });
    // The player opens only after the tips have had time to slide away. The class comes in as an
    // argument, since `joining` is already cleared by then.
    setTimeout(() => navigation.navigate('SessionPlayer', { item }), OPENING_DELAY);
  };
  return (
    <>
      <ClassCarousel
        title={translate('LiveClasses.trivonaLive')}
        data={classes}
        onPressJoinNow={setJoining}
        onPressRegister={setReminding}
      />
      {reminding && (
        <NextClassReminder item={reminding} onRemindMe={remind} onClose={() => setReminding(undefined)} />
      )}
      {joining && (
        <Window
          motion="slide"
          label={translate(instructions.title)}
          style={{ backgroundColor: '#fff' }}
          onBackKey={leaveTips}
        >
          <Instructions
            data={instructions}
            positiveButtonText={translate('LiveClasses.startWorkout')}
            onPressPositive={() => join(joining)}
            onClose={leaveTips}
          />
        </Window>
      )}
    </>
  );
}
