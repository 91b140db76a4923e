/*
 * Turns the result of `changeOf` into a small coloured chip: an arrow for the direction and a text
 * with the percentage. Direction and judgement are separate: `isRise` picks the arrow and the
 * wording, `isGood` picks the colours, so a fall can be green. Without a change the chip is grey
 * and has no arrow.
 */
import { StyleSheet } from 'react-native';
import { fillIn, percent, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import type { Change } from './changeOf';

const { rh, rw } = Responsive;
const GOOD = '#00c853';
const BAD = '#ff5857';

/**
 * The base colours are those of a bad change. `good`, `goodText`, `same` and `sameText` stand
 * later in the style arrays and so override them.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(4),
    paddingVertical: rh(2),
    paddingHorizontal: rw(8),
    borderRadius: rw(12),
    backgroundColor: '#ff191916',
  },
  good: { backgroundColor: '#00c85316' },
  text: letters('Bold', 12, BAD),
  goodText: { color: GOOD },
  same: { backgroundColor: '#f3f3f3' },
  sameText: { color: AppColors.dimGray },
});

/** Shows by how much a value has risen or fallen, if it has. */
export function ChangeChip({ change }: { change?: Change }) {
  if (!change)
    return (
      <TrivonaView style={[styles.chip, styles.same]}>
        <TrivonaText style={[styles.text, styles.sameText]}>{translate('tracking.noChange')}</TrivonaText>
      </TrivonaView>
    );
  // From 80 to 76 with `isDropPositive`, this gives a down arrow, green colours and a share of 5.
  const { isRise, isGood, percent: share } = change;
  const Arrow = isRise ? SVG.ArrowLongUpSVG : SVG.ArrowLongDownSVG;
  return (
    <TrivonaView style={[styles.chip, isGood && styles.good]}>
      <Arrow width={rw(12)} height={rw(12)} fill={isGood ? GOOD : BAD} />
      <TrivonaText style={[styles.text, isGood && styles.goodText]}>
        {fillIn(translate(isRise ? 'tracking.moreBy' : 'tracking.lessBy'), '###', percent(share))}
      </TrivonaText>
    </TrivonaView>
  );
}
