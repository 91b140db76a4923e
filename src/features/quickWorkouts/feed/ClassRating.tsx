/*
 * Asks for a rating when the screen gets the focus after a class, then shows a celebration with
 * the name and length of that class. The runtime flag starts this; choosing a rating leads from
 * question to celebration, and closing the celebration clears the flag.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { LiveClass } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { counted } from '../../../i18n';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { ShareCelebrationModal } from '../../../widgets/celebration/ShareCelebrationModal';
import { ClassesFeedback } from '../../classes';

/** The class that was watched. `SessionPlayer` leaves it for the next screen, so it can be read only once. */
const takeWatchedClass = () =>
  getParam<{ workoutItem?: LiveClass }, 'workoutItem'>({ route: {} }, 'workoutItem');

/** After a class: asks how it was, and celebrates it. */
export function ClassRating() {
  const [isAsking, setAsking] = useState(false);
  const [watched, setWatched] = useState<Partial<LiveClass>>();
  // `useCallback` keeps the effect the same between renders, so the flag is read on focus and not
  // on every redraw.
  useFocusEffect(useCallback(() => setAsking(Boolean(runtime.shouldShowClassFeedback)), []));

  const getClassFeedback = (type: string) => {
    services.FacebookManager.event('Classevaluation', { type, key: runtime.classFeedbackId || 'N/A' });
    setAsking(false);
    // Falls back to an empty object, which still counts as watched: the celebration then appears
    // without name and time.
    setWatched(takeWatchedClass() ?? {});
  };
  const close = () => {
    setWatched(undefined);
    runtime.shouldShowClassFeedback = false;
  };
  return (
    <>
      <ClassesFeedback show={isAsking} getClassFeedback={getClassFeedback} />
      <ShareCelebrationModal
        visible={Boolean(watched)}
        toggle={close}
        celebrationType="liveclass"
        workoutName={watched?.name}
        workoutTime={watched?.length ? counted(watched.length, 'minute') : undefined}
      />
    </>
  );
}
