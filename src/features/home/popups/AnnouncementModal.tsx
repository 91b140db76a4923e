import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  ActionBtn,
  AppColors,
  COLORS,
  DirectedText,
  letters,
  ModalContainer,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import type { IconComponent } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: { borderRadius: rw(20) },
  content: { alignItems: 'center', padding: rw(16) },
  picture: { width: rw(35), height: rw(35) },
  caption: { ...letters('SemiBold', 15, COLORS.text.t900), marginTop: rh(8) },
  bar: {
    width: rw(50),
    height: rw(7),
    marginTop: rh(6),
    borderRadius: rw(4),
    backgroundColor: COLORS.orange.o100,
  },
  title: { ...letters('Bold', 19, COLORS.text.t900), marginTop: rh(20), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), marginTop: rh(4), textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: rh(20) },
});

/** A sample of a mobile number in the user's country. */
const sampleNumber = () => (State.getStartUpProperty('ipcountry') === 'EG' ? '010123****' : '966321****');

interface AnnouncementModalProps {
  title?: string;
  subTitle?: string;
  buttonTitle?: string;
  buttonAction?: () => void;
  /** The text below the picture: a sample number by default, "" for none. */
  imageTitle?: string;
  /** Whether there is a short bar below `imageTitle`. */
  shape?: boolean;
  /** Whether it is open at first. It closes itself. */
  display?: boolean;
  /** Called whenever it closes. */
  setDisplay?: () => void;
  SVGIcon?: IconComponent;
  /** Shown if there is no icon. */
  image?: PictureSource;
}

/** A small announcement with one button. Pressing anywhere else closes it. */
export const AnnouncementModal = memo((props: AnnouncementModalProps) => {
  const { title, SVGIcon, image, imageTitle = sampleNumber(), buttonAction, setDisplay } = props;
  const [isVisible, setVisible] = useState(props.display === true);
  const act = () => {
    buttonAction?.();
    setDisplay?.();
    setVisible(false);
  };
  const dismiss = () => {
    services.FacebookManager.event('dismissmobilenumberpopup');
    setVisible(false);
    setDisplay?.();
  };
  const content = (
    <TrivonaView style={styles.content}>
      {SVGIcon ? <SVGIcon /> : image && <TrivonaImage source={image} style={styles.picture} />}
      {Boolean(imageTitle) && (
        <DirectedText isLeftToRight style={styles.caption}>
          {imageTitle}
        </DirectedText>
      )}
      {props.shape && <TrivonaView style={styles.bar} />}
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <TrivonaText style={styles.text}>{props.subTitle}</TrivonaText>
      <ActionBtn text={props.buttonTitle} style={[styles.button]} onPress={act} />
    </TrivonaView>
  );
  return (
    <ModalContainer
      active={isVisible}
      showClose={false}
      title={title}
      content={content}
      backdrop={AppColors.darkGrey80}
      innerModalContainerStyle={styles.card}
      onClose={dismiss}
    />
  );
});
