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

/** A browser draws on the thread that scrolls: rows come a few at a time, and fewer wait out of sight. */
const PACE = { maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16, windowSize: 7 };

/**
 * Draws a list on our own scroll control. The list itself counts a row's offsets from the first item; its
 * user gets them from the left edge, as on a phone.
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
