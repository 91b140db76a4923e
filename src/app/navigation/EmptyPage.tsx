import { StyleSheet } from 'react-native';
import { getFontByDirection, type TextKey, translate } from '../../i18n';
import { COLORS, NewResponsive, TrivonaText, TrivonaView } from '../../ui';

const { rf, rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.gray.g50 },
  bar: {
    paddingHorizontal: rw(24),
    paddingVertical: rh(16),
    backgroundColor: COLORS.primary.white,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray.g100,
  },
  title: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(20),
    lineHeight: rf(36),
    color: COLORS.primary.jetBlack,
  },
});

/** Stands at a route whose screen the app doesn't have yet: the app's frame with the title. */
export const emptyPage = (title: TextKey) => () => (
  <TrivonaView style={styles.page}>
    <TrivonaView style={styles.bar}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate(title)}
      </TrivonaText>
    </TrivonaView>
  </TrivonaView>
);
