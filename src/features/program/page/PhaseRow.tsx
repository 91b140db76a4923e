/*
 * Draws one phase of a program: a mark with a dashed line on one side, and its length, title and
 * description on the other. The row starts shortened, and its own state flag switches to the full
 * description and the achievements. The other functions for phases supply the status for the mark
 * and the shortening of the text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { counted, translate } from '../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { DashedLine } from '../../../widgets/basics';
import { Achievements } from './Achievements';
import { parts } from './parts';
import { isLong, type Phase, shortened, statusOf } from './phases';

const { rh, rw } = Responsive;
const text = typography();
const ORANGE = COLORS.orange.o500;

/**
 * The mark's radius of 7 is just over half its side of 13, which makes it a full circle. The
 * bottom padding of the phase makes the row taller than its text, which separates it from the next
 * one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rw(8) },
  way: { width: rw(26), alignItems: 'center', gap: rh(6), paddingTop: rh(5) },
  ahead: {
    width: rw(13),
    height: rw(13),
    borderWidth: 1,
    borderRadius: rw(7),
    borderColor: ORANGE,
    backgroundColor: 'white',
  },
  phase: { flex: 1, alignItems: 'flex-start', gap: rh(6), paddingBottom: rh(24) },
  length: { ...letters('SemiBold', 13, ORANGE), ...text.alignStart },
  title: { ...letters('Bold', 16, '#1C1C1C'), ...text.alignStart },
  toggle: { paddingVertical: rh(6), paddingHorizontal: rw(12), borderRadius: rw(8) },
  toggleText: letters('SemiBold', 13, COLORS.text.t700),
});

interface PhaseRowProps {
  phase: Phase;
  /** Weeks of each phase. */
  duration: number;
  /** The user's current week. */
  week: number;
}

/**
 * The mark depends on the status worked out from the phase, the duration and the current week:
 * success gives the tick, and any other status gives the hollow circle.
 */
export function PhaseRow({ phase, duration, week }: PhaseRowProps) {
  // Each row holds its own flag, so opening one phase leaves the others as they are.
  const [isExpanded, setExpanded] = useState(false);
  const { title, description } = phase;
  // The empty default lets the checks below read a length without asking for null. The toggle
  // appears if the description is long or there is at least one achievement. A short description
  // without achievements has nothing more to reveal, so it gets no button, while a short one with
  // achievements does, as they show only when expanded.
  const achievements = phase.achievements ?? [];
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={styles.way}>
        {statusOf(phase, duration, week) === 'success' ? (
          <SVG.TickCircleSVG width={rw(16)} height={rw(16)} fill={ORANGE} />
        ) : (
          <TrivonaView style={styles.ahead} />
        )}
        <DashedLine color={ORANGE} />
      </TrivonaView>
      <TrivonaView style={styles.phase}>
        <TrivonaText style={styles.length}>{counted(duration, 'week')}</TrivonaText>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        <TrivonaText style={parts.description}>
          {isExpanded ? description : shortened(description)}
        </TrivonaText>
        {isExpanded && achievements.length > 0 && <Achievements achievements={achievements} />}
        {(isLong(description) || achievements.length > 0) && (
          <TrivonaTouchableOpacity
            buttonType="gray"
            buttonEffect="default"
            aria-expanded={isExpanded}
            buttonText={translate(isExpanded ? 'close.text' : 'read.more.text')}
            SVGIcon={isExpanded ? SVG.SmallArrowUp : SVG.SmallArrowDown}
            SVGIconWithStroke
            style={styles.toggle}
            textStyle={styles.toggleText}
            onPress={() => setExpanded(!isExpanded)}
          />
        )}
      </TrivonaView>
    </TrivonaView>
  );
}
