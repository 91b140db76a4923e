/*
 * Renders the top of the page: a greeting with the user's name, the program's name, a picture and
 * two lines about how the plan is designed. Everything is read from the store during rendering, so
 * the component takes no props.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store';
import { letters, Responsive, TrivonaImage, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center', paddingHorizontal: 16 },
  greeting: { ...letters('SemiBold', 16, '#515151'), textAlign: 'center' },
  name: { ...letters('Bold', 26, '#1C1C1C'), textAlign: 'center' },
  // Both sides use the same scale, so that the picture isn't distorted.
  picture: { width: rw(241.84), height: rw(223.3), marginVertical: rh(12) },
  title: { ...letters('Bold', 18, '#1C1C1C'), textAlign: 'center' },
  subtitle: { ...letters('Regular', 14, '#515151'), textAlign: 'center', maxWidth: rw(320) },
});

/**
 * A user without a name gets an empty string in the greeting, as the template would otherwise
 * print "undefined".
 */
export function ProgramPageInfo() {
  // Premium users see the program they follow, others the one that was matched to them. With "Lean
  // start" followed and "Matched" matched, a member reads "Lean start".
  const name = State.isPremiumUser() ? State.getProgramName() : State.getPremiumProgramName();
  return (
    <TrivonaView style={styles.root}>
      <TrivonaText style={styles.greeting}>
        {`${translate('program.info.title')} ${State.getUserName() ?? ''}`}
      </TrivonaText>
      <TrivonaText accessibilityRole="header" style={styles.name}>
        {name}
      </TrivonaText>
      <TrivonaImage source={IMAGES.trainerWithGradient} resizeMode="contain" style={styles.picture} />
      <TrivonaText style={styles.title}>{translate('program.info.plan.design.title')}</TrivonaText>
      <TrivonaText style={styles.subtitle}>
        {translate('program.info.plan.design.subtitle', true)}
      </TrivonaText>
    </TrivonaView>
  );
}
