/*
 * Shows a panel with a title, a subtitle and a support button beside a decorative picture. It
 * renders only while the store says that support is enabled, and hands the navigation on to the
 * button.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store';
import {
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import type { ScreenNavigation } from '../../../widgets/screen';
import { Support } from '../../support';

const { rh, rw, scwidth } = Responsive;
const text = typography();

/**
 * The picture reaches 30 units past the end of the panel, whose hidden overflow cuts it off at the
 * rounded edge. The subtitle is held to 49 percent of scwidth, which keeps most of its text clear
 * of the picture.
 */
const styles = StyleSheet.create({
  section: { padding: 16, backgroundColor: 'white' },
  panel: {
    alignItems: 'flex-start',
    padding: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 105, 4, 0.05)',
  },
  title: { ...letters('Bold', 18, '#1C1C1C'), ...text.alignStart },
  subtitle: { ...letters('Regular', 14, '#515151'), ...text.alignStart, width: scwidth * 0.49 },
  button: { marginTop: 8 },
  picture: { position: 'absolute', end: -rw(30), bottom: 0, width: rw(222), height: rh(145) },
});

/** Link to the coaches, for users who may write to them. */
export function SupportSection({ navigation }: { navigation: ScreenNavigation }) {
  const { common } = use(ThemeContext);
  // Returning null here also removes the white section around the panel, so no empty block is left
  // on the page.
  if (!State.supportIsEnabled()) return null;
  // The picture comes first among the children, so the texts and the button are drawn over it.
  return (
    <TrivonaView style={styles.section}>
      <TrivonaView style={styles.panel}>
        <TrivonaImage
          source={IMAGES.supportCover}
          resizeMode="contain"
          style={[styles.picture, common.reverse]}
        />
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('ProgramDetails.SupportSection.title', true)}
        </TrivonaText>
        <TrivonaText style={styles.subtitle}>
          {translate('ProgramDetails.SupportSection.subtitle')}
        </TrivonaText>
        <Support fromProgramDetails navigation={navigation} style={styles.button} />
      </TrivonaView>
    </TrivonaView>
  );
}
