import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { outOf } from '../../i18n';
import { services } from '../../runtime/services';
import { updateUserInfo } from '../../store/actions';
import { ExperimentFlags } from '../../store/ExperimentFlags';
import { setIsUserShowDemoVideo, setIsWorkoutTooltipsDismissed } from '../../store/globalActions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { getTooltipsCount, TOOLTIPS_KEYS, type TourStep } from './steps';

/** Values of `index`. `OVER`: the steps of this screen are over. `NONE`: there is no tour for this user. */
const OVER = -1;
const NONE = -2;

interface Tour {
  next: () => void;
  /** Ends the whole tour, on every screen. */
  onDismiss: () => void;
  /** Ends the steps of this screen. */
  onClose: () => void;
  currentTooltip: Partial<TourStep>;
  stepsText: string;
}

const nothing = () => undefined;

export const TooltipContext = createContext<Tour>({
  next: nothing,
  onDismiss: nothing,
  onClose: nothing,
  currentTooltip: {},
  stepsText: '',
});

export const useOnboardingTooltip = (): Tour => use(TooltipContext);

interface TooltipProviderProps {
  /** The screen's steps. Undefined once they have been shown. */
  tooltips?: TourStep[];
  /** The number of this screen's first step in the whole tour. */
  currentStep: number;
  onLastStep?: () => void;
  children?: ReactNode;
}

/** Leads a member through one screen's part of the workout tour. */
export function TooltipProvider({ tooltips = [], currentStep, onLastStep, children }: TooltipProviderProps) {
  const [index, setIndex] = useState(() =>
    State.isPremiumUser() && !ExperimentFlags.isOnboardingTooltipsDisabled() ? 0 : NONE,
  );
  const end = useRef(onLastStep);
  end.current = onLastStep;
  useEffect(() => {
    if (index === OVER) end.current?.();
  }, [index]);
  const isVideoStep = tooltips[index]?.key === TOOLTIPS_KEYS.WORKOUT_VIEW_VIDEO;
  useEffect(() => {
    // Without this, whoever leaves the tour at that step would be told the same again.
    if (isVideoStep) root.dispatch(setIsUserShowDemoVideo(true));
  }, [isVideoStep]);
  const isEmpty = tooltips.length === 0;
  useEffect(() => {
    // If the tour is replayed, start at the first step.
    if (isEmpty) setIndex((now) => (now === NONE ? NONE : 0));
  }, [isEmpty]);

  const tour: Tour = {
    next: () =>
      setIndex((now) => (now >= 0 && now + 1 < tooltips.length ? now + 1 : now === NONE ? NONE : OVER)),
    onDismiss() {
      void root.dispatch(updateUserInfo({ isWorkoutTooltipsDismissed: true }));
      root.dispatch(setIsWorkoutTooltipsDismissed(true));
      setIndex(0);
      services.FacebookManager.event('Skiponboarding', { type: 'paid' });
    },
    onClose: () => setIndex(OVER),
    currentTooltip: tooltips[index] ?? {},
    stepsText: outOf(currentStep + index, getTooltipsCount()),
  };
  return <TooltipContext value={tour}>{children}</TooltipContext>;
}
