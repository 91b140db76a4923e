import { useDispatch, useSelector } from 'react-redux';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import type { RootState, TouchPoint } from '../../store/types';
import { TooltipBubble } from './TooltipBubble';

/** For a tip that was never closed: no day of the program has this number. */
const NEVER = 0;

/** The coach's tip of the day for one place of the app, until the member closes it. */
export function FAQBubble({ touchPoint, bottom }: { touchPoint: TouchPoint; bottom?: number }) {
  const dispatch = useDispatch();
  const text = useSelector(() => State.getTooltipBubbleText(touchPoint));
  const day = useSelector(() => State.getDefaultSub().active_days);
  const isMember = useSelector(() => State.isPremiumUser());
  const closedOn = useSelector(({ appState: { lastShownTooltips } }: RootState) =>
    lastShownTooltips ? lastShownTooltips[touchPoint] : NEVER,
  );
  if (closedOn === day || !text || !isMember) return null;
  return (
    <TooltipBubble
      // Remounts for a new tip, so that its first words show even if the one before has stepped aside.
      key={text}
      text={text}
      bottom={bottom}
      onPress={() => services.FacebookManager.event('faqsmoredetails', { TouchPoint: touchPoint, Day: day })}
      onClose={() => dispatch({ type: 'SET_SHOWN_TOOLTIP', data: { touchPoint, day } })}
    />
  );
}
