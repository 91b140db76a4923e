/*
 * Frames the before-and-after stories of users as a section of the program page, with a centred
 * title and subtitle above them.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { AfterBeforeUsers } from '../stories/AfterBeforeUsers';

const { rh } = Responsive;

const styles = StyleSheet.create({
  root: { gap: rh(8), marginBottom: 12, paddingVertical: 16, backgroundColor: 'white' },
  title: { ...letters('Bold', 20, '#333132'), paddingHorizontal: 16, textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, AppColors.dimGray), paddingHorizontal: 16, textAlign: 'center' },
});

/**
 * The heading is drawn here with the header role for screen readers, so AfterBeforeUsers is
 * rendered with showTitle off. The section takes no props and reads no state itself.
 */
export const MembersStories = () => (
  <TrivonaView style={styles.root}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('ProgramDetails.UsersExperience.title')}
    </TrivonaText>
    <TrivonaText style={styles.subtitle}>{translate('ProgramDetails.UsersExperience.subtitle')}</TrivonaText>
    <AfterBeforeUsers showTitle={false} />
  </TrivonaView>
);
