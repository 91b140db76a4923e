/*
 * Shows a centred card on the `offline` layer with a picture, a title, a text and one button.
 * There is no prop for visibility: the caller mounts it to show it and unmounts it to hide it. The
 * button and the back key both lead to `closePopup`, which has to do that unmounting.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, COLORS, Responsive, TrivonaImage, TrivonaText, TrivonaView, Window } from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { ActionBtn } from '../../ui/components/ActionBtn';
import { letters } from '../../ui/components/letters';
import { popupButton } from './popupButton';

const { rh, rw } = Responsive;

/**
 * The card takes 80% of the width around it, so 320 of 400. It centres its children, but
 * `popupButton` sets its own `alignSelf` and still spans the card between the paddings.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '80%',
    alignItems: 'center',
    padding: rw(24),
    borderRadius: rw(20),
    backgroundColor: COLORS.primary.white,
  },
  picture: { width: rw(80), height: rw(80) },
  title: { ...letters('Bold', 18, COLORS.text.t900), marginTop: rh(12), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), marginTop: rh(4), textAlign: 'center' },
});

/** Says that progress can't be logged without the internet. It shows while it is mounted. */
export const NotConnectedPopup = ({ closePopup }: { closePopup?: () => void }) => (
  <Window
    layer="offline"
    label={translate('notConnected.title')}
    backdrop={AppColors.opacityBlack}
    style={styles.window}
    onBackKey={closePopup}
  >
    <TrivonaView style={styles.card}>
      <TrivonaImage source={IMAGES.nowifi} resizeMode="contain" style={styles.picture} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('notConnected.title')}
      </TrivonaText>
      <TrivonaText style={styles.text}>{translate('notConnected.text', true)}</TrivonaText>
      <ActionBtn
        text={translate('WorkoutVertical.guide.btn.text')}
        style={popupButton}
        onPress={() => closePopup?.()}
      />
    </TrivonaView>
  </Window>
);
