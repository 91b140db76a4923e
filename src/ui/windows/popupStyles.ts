import { type FlexAlignType, StyleSheet } from 'react-native';
import { getFontByDirection } from '../../i18n/fonts';
import * as NewResponsive from '../NewResponsive';
import { calcHeightFromPercentage, rf, rh, rw } from '../Responsive';

const banner = {
  position: 'absolute',
  zIndex: 1000,
  top: rh(16),
  start: rw(22),
  end: rw(22),
  padding: rw(14),
  borderRadius: rw(12),
  boxShadow: '0 4px 16px rgba(16, 24, 40, 0.2)',
  // Touches pass through, so that what lies below, such as the back button, still works.
  pointerEvents: 'none',
} as const;

const row = { flexDirection: 'row', alignItems: 'center' as FlexAlignType } as const;

const text = {
  fontFamily: getFontByDirection('SemiBold', 'SemiBold'),
  fontSize: rf(15),
  textAlign: 'left',
  color: '#f7f7f7',
} as const;

/** The styles of the banners, and of some parts of the screen frame in `widgets/screen`. */
export const popupStyles = StyleSheet.create({
  /** The place and the frame of all banners. */
  banner,
  successContainer: {
    ...banner,
    ...row,
    justifyContent: 'center',
    gap: rw(8),
    backgroundColor: '#00c853',
  },
  successText: { ...text, flexShrink: 1, width: NewResponsive.rw(300) },
  iconContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(36),
    height: rw(36),
    // Together with the row's gap, 14 before the text.
    marginEnd: rw(6),
    borderRadius: rw(18),
    backgroundColor: '#fff',
  },

  failsPopContainer: { ...banner, backgroundColor: '#FF3C3C' },
  failsRow: { ...row, width: '90%' },
  failsCloseContainer: { width: rw(50), paddingStart: rw(10) },
  failsMainTitle: { ...text, width: '30%' },
  failsSubTitle: { ...text, width: '97%', paddingStart: rw(50) },

  container: { flex: 1, backgroundColor: '#f3f3f3', paddingHorizontal: rw(16) },
  fluidContainer: { flex: 1, backgroundColor: '#eaeaea' },
  headerWithoutBottomBorder: { borderBottomColor: 'transparent' },
  guardedView: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: '#fff', opacity: 0.9 },
  guardedViewTopContentContainer: {
    position: 'absolute',
    zIndex: 2,
    top: calcHeightFromPercentage(25),
    width: '100%',
    alignItems: 'center',
  },
  actionButtonContainerStyle: {
    position: 'absolute',
    start: rw(24),
    end: rw(24),
    bottom: rh(20),
    width: 'auto',
    borderRadius: rw(8),
  },
  actionButtonStyle: { height: rh(56), borderRadius: rw(8) },
});
