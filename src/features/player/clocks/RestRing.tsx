import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { counted, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { GranTimer, Ring } from '../../../widgets/clocks';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { isStanding } from '../pauses';
import { useStepCountdown } from './useStepCountdown';

const { rf, rh, rw } = Responsive;

/** Wide enough for figures that are read from two metres away. */
const SIZE = Math.min(rw(280), rh(300));
const STEP = 20;
const ICON = rw(26);

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(20) },
  // Keeps the figures readable if the next exercise behind them is light.
  ground: { borderRadius: SIZE / 2, backgroundColor: 'rgba(0, 0, 0, .6)' },
  timer: { alignItems: 'center' },
  label: letters('SemiBold', 22, '#fff'),
  figure: {
    ...letters('Bold', 0, '#fff'),
    fontSize: SIZE * 0.31,
    lineHeight: SIZE * 0.4,
    fontVariant: ['tabular-nums'],
  },
  paused: { position: 'absolute', bottom: SIZE * 0.12, pointerEvents: 'none' },
  more: { height: rw(50), borderRadius: rw(25), paddingHorizontal: rw(24), flexDirection: 'row', gap: rw(6) },
  moreText: { ...letters('Bold', 18, '#fff'), lineHeight: rf(28) },
});

/** A component of its own, so that only the ring is redrawn each second. */
function Left({ total, children }: { total: number; children: ReactNode }) {
  const share = usePlayer(({ timerSeconds }) => (timerSeconds && total ? timerSeconds / total : 1));
  return (
    <Ring share={share} size={SIZE}>
      {children}
    </Ring>
  );
}

interface RestRingProps {
  /** Planned length of the rest. */
  seconds: number;
  name?: string;
}

/** Counts down a rest. A button adds time. */
export function RestRing({ seconds, name }: RestRingProps) {
  const { getState, set, pauseOnPress } = usePlayerObject();
  const pause = usePlayer((state) => isStanding(state) || state.showFinishBtn);
  const total = usePlayer(({ addrestsec }) => seconds + addrestsec);
  // Added seconds that the countdown hasn't taken over yet. They end with this rest.
  const [added] = useState({ seconds: 0 });
  const takeAdded = () => {
    const taken = added.seconds;
    added.seconds = 0;
    return taken;
  };
  const addTime = () => {
    added.seconds += STEP;
    set({ addrestsec: getState().addrestsec + STEP });
    services.FacebookManager.event('addresttime');
  };
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.ground}>
        <Left total={total}>
          <TrivonaText style={styles.label}>{name}</TrivonaText>
          <GranTimer
            {...useStepCountdown()}
            seconds={seconds}
            pause={pause}
            takeAdded={takeAdded}
            pauseOnPress={pauseOnPress}
            style={styles.timer}
            textStyle={styles.figure}
          />
          {pause && (
            <TrivonaView style={styles.paused}>
              <SVG.PauseSVG width={ICON} height={ICON} fill="#fff" />
            </TrivonaView>
          )}
        </Left>
      </TrivonaView>
      <ActionBtn style={styles.more} onPress={addTime}>
        <TrivonaView role="img" aria-label={translate('player.rest.add')}>
          <SVG.PlusSVG width={rw(20)} height={rw(20)} fill="#fff" />
        </TrivonaView>
        <TrivonaText style={styles.moreText}>{counted(STEP, 'second')}</TrivonaText>
      </ActionBtn>
    </TrivonaView>
  );
}
