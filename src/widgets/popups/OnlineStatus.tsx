/*
 * Turns the state of the connection into two kinds of notice. `useConnectionNotices` receives
 * `isConnected` and decides which of them are due, and the components here just draw its answer.
 * The strip floats in a window that isn't modal, while the bar is part of the normal layout and
 * takes up room. Both can be on the screen together, as they are tested separately.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AnnouncedText, AppColors, NewResponsive, TrivonaText, TrivonaView, Window } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { letters } from '../../ui/components/letters';
import { type Strip, useConnectionNotices } from './useConnectionNotices';

const { rh, rw } = NewResponsive;

/**
 * `bar` has a least height and not a fixed one, so it can grow when its text wraps. `strip` is as
 * wide as its content, because `area` centres it instead of stretching it.
 */
const styles = StyleSheet.create({
  // Lets touches through to the header below.
  area: {
    width: '100%',
    alignItems: 'center',
    paddingTop: rh(12),
    paddingHorizontal: rw(16),
    pointerEvents: 'none',
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingHorizontal: rw(20),
    paddingVertical: rh(8),
    borderRadius: rw(24),
    boxShadow: '0 4px 16px rgba(16, 24, 40, .2)',
  },
  stripText: letters('SemiBold', 15, '#fff'),
  bar: {
    width: '100%',
    minHeight: rh(60),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rw(16),
    paddingVertical: rh(6),
    backgroundColor: AppColors.veryDarkShadeGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('SemiBold', 15, '#fff'), lineHeight: 22 },
  text: { ...letters('Regular', 13, '#fff'), lineHeight: 18, textAlign: 'center', opacity: 0.7 },
});

/**
 * One entry for each kind of strip. A new kind in `Strip` needs an entry here too, since
 * `StripView` looks it up without a fallback. `as const` keeps the texts as literal keys instead
 * of plain strings.
 */
const STRIPS = {
  connected: { Icon: SVG.WiFi, text: 'onlicestatus.connected', backgroundColor: '#00C853' },
  offline: { Icon: SVG.Info, text: 'onlicestatus.notconnectedinfo', backgroundColor: '#383838' },
} as const;

function StripView({ kind }: { kind: Strip }) {
  const { Icon, text, backgroundColor } = STRIPS[kind];
  return (
    <TrivonaView style={styles.area}>
      <TrivonaView style={[styles.strip, { backgroundColor }]}>
        <Icon width={rw(20)} height={rw(20)} fill="#fff" />
        <AnnouncedText style={styles.stripText}>{translate(text)}</AnnouncedText>
      </TrivonaView>
    </TrivonaView>
  );
}

/**
 * Tells the user that the connection is lost or back. It has to be placed above the screens, because its bar moves them
 * down.
 */
export function OnlineStatus({ isConnected }: { isConnected: boolean }) {
  // Called in each render, also while connected, so the hook sees the change from one state to the
  // other.
  const { strip, isBarShown } = useConnectionNotices(isConnected);
  return (
    <>
      {strip && (
        <Window layer="connectivity" isModal={false}>
          <StripView kind={strip} />
        </Window>
      )}
      {isBarShown && (
        <TrivonaView style={styles.bar}>
          <TrivonaView style={styles.row}>
            <SVG.NoWifiSVG width={rw(18)} height={rw(18)} />
            <TrivonaText style={styles.title}>
              {translate('no.internet.connection.popup.title.text')}
            </TrivonaText>
          </TrivonaView>
          <TrivonaText style={styles.text}>{translate('internet.not.connected.desc.text', true)}</TrivonaText>
        </TrivonaView>
      )}
    </>
  );
}
