import { useEffect, useReducer } from 'react';
import { StyleSheet } from 'react-native';
import { format24HourToArabic } from '../../helpers/clock';
import { getIndianNumber, translate } from '../../i18n';
import { Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { generateShadow } from '../../ui/components/generateShadow';
import { letters } from '../../ui/components/letters';
import { getRemainAirTime, type PlannedClass } from './schedule';

const { rh, rw } = Responsive;
const ORANGE = '#FF6904';
const ICON = rw(16);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rw(6),
    paddingHorizontal: rw(10),
    paddingVertical: rh(4),
    borderRadius: rw(16),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  white: { backgroundColor: '#fff' },
  raised: { ...generateShadow(3), alignSelf: 'center' },
});

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "02:13:05:09". Without the days if there are none. */
function remainingText(item: PlannedClass): string {
  const { _days, _hours, _minutes, _seconds } = getRemainAirTime(item);
  return [...(_days ? [_days] : []), _hours, _minutes, _seconds].map(twoDigits).join(':');
}

function Remaining({ item }: { item: PlannedClass }) {
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <TrivonaText style={letters('Bold', 13, '#383838')}>
      {`${translate('LiveClasses.PresentedTill')} ${getIndianNumber(remainingText(item))}`}
    </TrivonaText>
  );
}

interface TimerProps {
  item: PlannedClass;
  isLive: boolean;
  /** In the details of the class, below its cover. */
  inMeta?: boolean;
}

/** When a class starts, and once it has started, how long it can still be joined. */
export function Timer({ item, isLive, inMeta }: TimerProps) {
  const isWhite = isLive || inMeta;
  const Icon = isLive ? SVG.LiveSVG : SVG.PlayCircle;
  return (
    <TrivonaView style={[styles.badge, isWhite && styles.white, inMeta && styles.raised]}>
      <Icon width={ICON} height={ICON} fill={isWhite ? ORANGE : '#fff'} />
      {isLive ? (
        <Remaining item={item} />
      ) : (
        <TrivonaText style={letters('Bold', 13, isWhite ? '#383838' : '#fff')}>
          {`${translate('LiveClasses.start')} ${getIndianNumber(format24HourToArabic(item.time ?? ''))}`}
        </TrivonaText>
      )}
    </TrivonaView>
  );
}
