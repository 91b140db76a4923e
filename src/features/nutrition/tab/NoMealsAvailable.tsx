/*
 * An empty state in one column: a sad face in a grey circle, a title, a line of text and a button.
 * It holds no state and hands the press on to its parent, which decides how the settings open.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * Width and height are both scaled with rw, and the radius is half of that, 81 / 2 = 40.5, which
 * gives a circle. Scaling the height with rh instead could make it an oval.
 */
const CIRCLE = 81;

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: rh(40), backgroundColor: 'white' },
  circle: {
    width: rw(CIRCLE),
    height: rw(CIRCLE),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(CIRCLE / 2),
    backgroundColor: '#f3f3f3',
  },
  face: { fontSize: rw(41), lineHeight: rw(54) },
  title: { ...letters('Bold', 20, '#333132'), marginTop: rh(16), textAlign: 'center' },
  text: { ...letters('Regular', 15, '#6b6a6a'), marginBottom: rh(32), textAlign: 'center' },
  frame: { width: '100%' },
});

/**
 * Kept outside the component, so that each render passes the same object.
 */
const BUTTON = { height: 56, backgroundColor: '#ff7e00' };

/** Shown for a day without meals. Other settings may bring some. */
export const NoMealsAvailable = ({ onPressChangeSettings }: { onPressChangeSettings: () => void }) => (
  <TrivonaView style={styles.column}>
    <TrivonaView style={styles.circle}>
      <TrivonaText aria-hidden style={styles.face}>
        🙁
      </TrivonaText>
    </TrivonaView>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('Nutrition.NoMealsAvailable.title')}
    </TrivonaText>
    <TrivonaText style={styles.text}>{translate('Nutrition.NoMealsAvailable.subTitle', true)}</TrivonaText>
    <ActionBtn
      native
      text={translate('change.settings.text')}
      containerStyle={styles.frame}
      style={BUTTON}
      onPress={onPressChangeSettings}
    />
  </TrivonaView>
);
