import type { FlatListProps, ScrollViewProps } from 'react-native';
import { direction } from '../../platform/direction';
import { TrivonaRefreshControl } from '../wrappers/TrivonaRefreshControl';
import { fromOtherEnd, type ScrollEvent } from './geometry.web';
import { Scroller } from './Scroller';

const REPORTS = [
  'onScroll',
  'onScrollBeginDrag',
  'onScrollEndDrag',
  'onMomentumScrollBegin',
  'onMomentumScrollEnd',
] as const;

type ListScrollProps = ScrollViewProps & Pick<FlatListProps<unknown>, 'onRefresh' | 'refreshing'>;

const renderScroller = ({ onRefresh, refreshing, refreshControl, ...props }: ListScrollProps) => (
  <Scroller
    {...props}
    {...({ origin: 'first' } as object)}
    refreshControl={
      refreshControl ??
      (onRefresh ? (
        <TrivonaRefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} />
      ) : undefined)
    }
  />
);

/** A browser renders on the thread that scrolls, so rows come in small batches, and fewer are rendered ahead. */
const PACE = { maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16, windowSize: 7 };

/**
 * Makes a list use our `Scroller`. In a right-to-left row the list itself needs offsets from the first item; the caller
 * gets them from the left edge, as on a phone.
 */
export function useFittedList<Item>(props: FlatListProps<Item>): FlatListProps<Item> {
  const fitted = { renderScrollComponent: renderScroller, ...PACE, ...props };
  if (!props.horizontal || !direction.isRightToLeft()) return fitted;
  for (const name of REPORTS) {
    const report = props[name];
    if (report) fitted[name] = (event: ScrollEvent) => report(fromOtherEnd(event));
  }
  return fitted;
}
