/*
 * Lays two invisible buttons over the sides of the player, one to step back and one to step on.
 * `LeftToRight` holds them in place, so the layout direction of the language doesn't swap them.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { LeftToRight, Responsive, TrivonaPressable } from '../../../ui';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { topOfActionBar } from './ActionBar';

const { rh } = Responsive;

/**
 * Each area takes a quarter of the width, and `box-none` lets touches in the half between them
 * reach what lies below. `Math.max` lifts the right area to the larger of the two distances, so it
 * doesn't reach down over the action bar.
 */
const styles = StyleSheet.create({
  root: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  previous: { position: 'absolute', start: 0, width: '25%', top: rh(40), bottom: rh(300) },
  next: {
    position: 'absolute',
    end: 0,
    width: '25%',
    top: rh(70),
    bottom: Math.max(rh(270), topOfActionBar(false)),
  },
  aboveTimer: { bottom: Math.max(rh(370), topOfActionBar(true)) },
});

/** The sides of the screen: left goes back, right goes on, in every language. */
export const TapZones = memo(() => {
  // The handlers are wired crosswise: the left area, labelled as previous, calls `onClickRight`,
  // and the right one calls `onClickLeft`. Matching them by name would turn the direction round.
  const { onClickLeft, onClickRight } = usePlayerObject();
  const isEmom = usePlayer(({ plan, index }) => plan[index]?.mode === 'emom');
  return (
    <LeftToRight style={styles.root}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('player.previous')}
        style={styles.previous}
        onPress={onClickRight}
      />
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('player.next')}
        style={[styles.next, isEmom && styles.aboveTimer]}
        onPress={onClickLeft}
      />
    </LeftToRight>
  );
});
