import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import type { NutritionQuestion } from '../../../../api/records';
import { Responsive } from '../../../../ui';

/** Time for the rows to get their layout. */
const LAID_OUT_MS = 200;
const HEADER = Responsive.rh(110);

/** Scrolls to the question about the number of meals, and unfolds it. */
export function useWayToMealsCount(isWanted: boolean) {
  const scrollRef = useRef<ScrollView>(null);
  const row = useRef<View>(null);
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => {
      row.current?.measure((_x, _y, _width, _height, _pageX, top) =>
        scrollRef.current?.scrollTo({ y: top - HEADER, animated: true }),
      );
    }, LAID_OUT_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);
  const rowProps = ({ target_prop }: NutritionQuestion) =>
    isWanted && target_prop === 'meals_count_pref' ? { opened: true, rowRef: row } : {};
  return { scrollRef, rowProps };
}
