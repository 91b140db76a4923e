/*
 * Shows four week points on a grey line and keeps the list of checked weeks. A press on a point
 * goes through tapWeek, and a changed list is stored here and then handed to onChange. Each point
 * gets its flags from that list, so circles, segments and shaking follow from the same state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dynamicKey, translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { Responsive, TrivonaView } from '../../../ui';
import { WeekEndPoint } from './WeekEndPoint';
import { isHeld, tapWeek } from './weekRange';

const { rh, rw } = Responsive;
const WEEKS = [0, 1, 2, 3];

const styles = StyleSheet.create({
  area: { alignSelf: 'center', height: rh(40) },
  line: { width: '100%', height: rh(4), marginTop: (rw(15) - rh(4)) / 2, backgroundColor: '#e8e8e8' },
});

interface WeeksEndPointsProps {
  /** Selected at first. If there are none, only the first week is. */
  weeks?: number[];
  onChange: (checkedWeeks: number[]) => void;
}

/** Selects a range of the first four weeks. */
export function WeeksEndPoints({ weeks, onChange }: WeeksEndPointsProps) {
  // The prop counts for the first render; later changes to it don't reach the state.
  const [checkedWeeks, setChecked] = useState(weeks?.length ? weeks : [0]);
  // Four points leave three gaps: at a width of 300 they start at 0, 100, 200 and 300.
  const width = windowSize().width - rw(120);

  function tap(week: number): void {
    const next = tapWeek(checkedWeeks, week);
    // tapWeek returns the same array when a tap changes nothing, so comparing references is enough
    // to spare the parent a call.
    if (next === checkedWeeks) return;
    setChecked(next);
    onChange(next);
  }

  return (
    <TrivonaView style={[styles.area, { width }]}>
      <TrivonaView style={styles.line} />
      {WEEKS.map((week) => (
        <WeekEndPoint
          key={week}
          index={week}
          weekText={translate(dynamicKey(`WeeksEndPoints.week.${week + 1}`))}
          style={{ start: (width * week) / 3 }}
          lineLength={width / 3}
          checked={checkedWeeks.includes(week)}
          animatable={isHeld(checkedWeeks, week)}
          showProgressLine={checkedWeeks.includes(week) && checkedWeeks.includes(week + 1)}
          onCheck={tap}
        />
      ))}
    </TrivonaView>
  );
}
