/*
 * Holds the look of popups that sit at the bottom edge of their window, and of list rows that
 * resemble them. Sizes and fonts are worked out once, when the module loads, so a later change of
 * their inputs doesn't reach these styles.
 */
import { StyleSheet } from 'react-native';
import { getFontByDirection } from '../../i18n/fonts';
import { AppColors } from '../AppColors';
import { rf, rh, rw } from '../Responsive';

/**
 * Shared by `corners` and `header`, so that both have the same rounding at the top.
 */
const corners = { borderTopStartRadius: rw(25), borderTopEndRadius: rw(25) };

/**
 * Some values depend on each other. The round button begins at rh(25) and is rw(32) high, and
 * `band` adds rh(8) of space to these, so a change to the button's place or size must be repeated
 * there. Its radius rw(16) is half its side, which makes it a circle. `flexShrink` on `panel` and
 * `content` lets long content give way, since React Native views don't shrink by default.
 */
export const popupContainerStyles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  panel: { flexShrink: 1, width: '100%' },
  banner: { top: rh(60) },
  handle: {
    alignSelf: 'center',
    width: rw(58),
    height: rh(9),
    marginBottom: rh(8),
    borderRadius: rh(5),
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: '#c5c5c5',
  },
  corners,
  header: { ...corners, width: '100%', backgroundColor: '#fff' },
  titleBlock: {
    alignItems: 'center',
    paddingTop: rh(24),
    paddingBottom: rh(16),
    borderBottomWidth: 1,
    borderBottomColor: '#e5e5e5',
  },
  titleRow: { flexDirection: 'row', justifyContent: 'center', gap: rw(8), maxWidth: '75%' },
  icon: { marginTop: rh(5) },
  title: {
    flexShrink: 1,
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(17),
    textAlign: 'center',
    color: '#313131',
  },
  subTitle: {
    fontFamily: getFontByDirection('Regular', 'Regular'),
    fontSize: rf(13),
    textAlign: 'center',
    color: AppColors.dimGray,
  },
  roundButton: {
    position: 'absolute',
    zIndex: 100000,
    top: rh(25),
    start: rw(15),
    marginHorizontal: rw(20),
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(32),
    height: rw(32),
    borderRadius: rw(16),
    backgroundColor: '#F2F2F2',
  },
  /** Keeps the content of a popup without a header clear of the round button. */
  band: { height: rh(25) + rw(32) + rh(8), backgroundColor: '#fff' },
  content: { flexShrink: 1, overflow: 'hidden' },
  scroll: { minHeight: 150, backgroundColor: '#fff' },
  /** Lies behind the phone's own bar at the bottom. */
  edge: { backgroundColor: '#fff' },

  // Rows of other lists that look like those of a popup.
  textContainer: {
    alignSelf: 'center',
    width: '90%',
    marginHorizontal: rw(24),
    paddingVertical: rh(16),
    borderBottomWidth: 1,
    borderBottomColor: '#c5c5c5',
  },
  mealText: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: { fontFamily: getFontByDirection('Bold', 'Bold'), fontSize: rf(13), color: '#313131' },
});
