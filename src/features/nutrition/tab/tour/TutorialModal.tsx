import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import {
  ActionBtn,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  Window,
} from '../../../../ui';
import { IMAGES } from '../../../../ui/assets';

const { rh, rw } = Responsive;

const PICTURE = 93;

const styles = StyleSheet.create({
  window: { justifyContent: 'center', padding: rw(24) },
  card: { alignItems: 'center', gap: rh(8), padding: rw(24), borderRadius: rw(16), backgroundColor: 'white' },
  picture: { width: rw(PICTURE), height: rw(PICTURE) },
  title: { ...letters('Bold', 20, 'black'), textAlign: 'center' },
  subTitle: { ...letters('Regular', 16, '#5c5c5c'), marginBottom: rh(8), textAlign: 'center' },
});

const BUTTON = { height: 48 };

interface TutorialModalProps {
  visible?: boolean;
  title?: string;
  subTitle?: string;
  btnText?: string;
  onPress: () => void;
  /** Called when the dimmed background is pressed. */
  updateTutorialPopup?: () => void;
}

/** Invites a new user to a tour of the screen. */
export const TutorialModal = memo((props: TutorialModalProps) => {
  const {
    visible = false,
    title = '',
    subTitle = '',
    btnText = translate('tutorial.popup.btn.text', true),
  } = props;
  if (!visible) return null;
  return (
    <Window
      backdrop="rgba(123, 123, 123, .8)"
      label={title}
      style={styles.window}
      onBackdropPress={props.updateTutorialPopup}
    >
      <TrivonaView style={styles.card}>
        <TrivonaImage
          source={IMAGES.trivonaAvatarWithBackground}
          resizeMode="contain"
          style={styles.picture}
        />
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {title}
        </TrivonaText>
        <TrivonaText style={styles.subTitle}>{subTitle}</TrivonaText>
        <ActionBtn native text={btnText} style={BUTTON} onPress={props.onPress} />
      </TrivonaView>
    </Window>
  );
});
