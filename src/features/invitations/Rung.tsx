import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../i18n';
import { COLORS, letters, ProgressCircle, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { type referralLadder, standingOn } from './ladder';

const { rh, rw } = Responsive;
const SIZE = rw(64);
const RING = { size: SIZE, thickness: rw(3), unfilledColor: COLORS.orange.o100 };
const ICON = { width: rw(28), height: rw(28) };

const styles = StyleSheet.create({
  rung: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  disc: {
    width: SIZE - rw(10),
    height: SIZE - rw(10),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.orange.o50,
  },
  locked: { width: SIZE, height: SIZE, backgroundColor: COLORS.gray.g100 },
  label: { flex: 1, ...letters('SemiBold', 16, COLORS.text.t900), ...typography().alignStart },
  lockedLabel: { color: COLORS.text.t500 },
  remaining: letters('SemiBold', 13, COLORS.green.g700),
  line: {
    width: rw(3),
    height: rh(24),
    marginStart: (SIZE - rw(3)) / 2,
    marginVertical: rh(4),
    borderRadius: rw(2),
    backgroundColor: 'rgba(255, 109, 56, .1)',
  },
  lockedLine: { backgroundColor: COLORS.gray.g200 },
});

interface RungProps {
  rung: (typeof referralLadder)[number];
  friends: number;
  isLast: boolean;
}

/** A step of the ladder with its progress. Locked until the previous one is reached. */
export function Rung({ rung, friends, isLast }: RungProps) {
  const { isOpen, isReached, share, remaining } = standingOn(rung, friends);
  const label = translate(rung.label);
  return (
    <>
      <TrivonaView style={styles.rung}>
        {isOpen ? (
          <ProgressCircle percentage={share * 100} label={label} style={RING}>
            <TrivonaView style={styles.disc}>
              {isReached ? <SVG.GiftGotSVG {...ICON} /> : <SVG.ClosedGiftBoxSVG {...ICON} />}
            </TrivonaView>
          </ProgressCircle>
        ) : (
          <TrivonaView style={[styles.disc, styles.locked]}>
            <SVG.DisableGiftSVG {...ICON} />
          </TrivonaView>
        )}
        <TrivonaText style={[styles.label, !isOpen && styles.lockedLabel]}>{label}</TrivonaText>
        {isReached && <SVG.GreenCheckCircle width={rw(24)} height={rw(24)} />}
        {remaining > 0 && (
          <TrivonaText style={styles.remaining}>
            {[
              translate('Profile.Invitation.remain'),
              getIndianNumber(remaining),
              translate('Profile.Invitation.friends'),
            ].join(' ')}
          </TrivonaText>
        )}
      </TrivonaView>
      {!isLast && <TrivonaView style={[styles.line, !isOpen && styles.lockedLine]} />}
    </>
  );
}
