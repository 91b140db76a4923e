import { useEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';
import { services } from '../../../../runtime/services';
import { nutrationTourDone, updateUserInfo } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

export const STEPS = 6;
const SCROLL_MS = 300;
const TAB_MS = 350;
/** The height that a bubble needs above or below the part that it points at. */
const BUBBLE = 180;

function setNutritionToDone(): void {
  root.dispatch(nutrationTourDone(true));
  if (!State.getUserInfo().nut_tour_done) void root.dispatch(updateUserInfo({ nut_tour_done: true }));
}

/**
 * The tour of the nutrition tab. `step` goes from 1 to 6, and 0 shows nothing. `showMeals` opens the meals and returns
 * whether they were open already.
 */
export function useTour(showMeals: () => boolean) {
  const [step, setStep] = useState(0);
  const [isComing, setComing] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const later = (milliseconds: number, go: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(go, milliseconds);
  };
  const scrollToStart = () => scroll.current?.scrollTo({ y: 0, animated: true });
  const moveToNextTooltip = () => {
    setComing(false);
    setStep((now) => (now % STEPS) + 1);
  };
  const startTutorial = () => {
    setComing(true);
    scrollToStart();
    later(SCROLL_MS, moveToNextTooltip);
  };

  return {
    step,
    isRunning: step > 0 || isComing,
    startTutorial,
    moveToNextTooltip,
    /** Goes on to the supplements, which are at the end of the page. */
    moveToEnd() {
      scroll.current?.scrollToEnd({ animated: true });
      later(SCROLL_MS, moveToNextTooltip);
    },
    watchAgain() {
      const start = () => {
        startTutorial();
        services.FacebookManager.event('nutritiononboardingrewatch', { type: 'paid' });
      };
      if (showMeals()) start();
      else later(TAB_MS, start);
    },
    finish() {
      setStep(0);
      setNutritionToDone();
      scrollToStart();
      services.FacebookManager.event('nutritiononboarding', { type: 'paid' });
    },
    /** Scrolls if a part of the screen is out of sight or has no room for its bubble. */
    reveal(part: View | null) {
      const frame = scroll.current as unknown as View | null;
      frame?.measureInWindow?.((_x, top, _width, height) =>
        part?.measureInWindow((_left, partTop, _partWidth, partHeight) => {
          const isInSight = partTop >= top && partTop + partHeight <= top + height;
          const hasRoom = partTop - top >= BUBBLE || top + height - partTop - partHeight >= BUBBLE;
          if (isInSight && hasRoom) return;
          const y = offset.current + partTop + partHeight / 2 - top - height / 2;
          scroll.current?.scrollTo({ y: Math.max(y, 0), animated: true });
        }),
      );
    },
    scrollProps: {
      ref: scroll,
      scrollEventThrottle: 50,
      onScroll: ({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    } satisfies ScrollViewProps & { ref: unknown },
  };
}

export type Tour = ReturnType<typeof useTour>;
