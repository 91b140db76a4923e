/*
 * Lays out an announcement from top to bottom: picture with an optional tag, title, description,
 * up to two info sections, a free view and a button. It keeps no state: `visible` decides whether
 * the popup is shown, and both the container and the button report closing through
 * `toggleVisible`. Whether a bottom view is given also decides how the info sections are set apart
 * from the text above.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  type PictureSource,
  PopupContainer,
  Responsive,
  TrivonaImage,
  type TrivonaImageProps,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { ActionBtn } from '../../ui/components/ActionBtn';
import { letters } from '../../ui/components/letters';
import { Separator } from '../basics/Separator';
import { AppTag } from './AppTag';
import { InfoSection } from './InfoSection';
import { popupButton } from './popupButton';
import { type PopupText, textOf } from './popupText';

const { rh, rw, scwidth } = Responsive;

/**
 * The fields after the spread replace those of `popupButton`, so their order matters.
 */
const BUTTON: ViewStyle = {
  ...popupButton,
  alignSelf: 'center',
  width: '95%',
  marginTop: rh(70),
  marginBottom: rh(25),
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: rw(24), paddingTop: rh(32), paddingBottom: rh(24) },
  // The row of the close button already leaves room.
  lower: { paddingTop: 0 },
  picture: { alignSelf: 'center', width: scwidth / 2, height: rh(160) },
  tagLine: { position: 'absolute', bottom: rh(24), start: 0, end: 0, alignItems: 'center' },
  title: { ...letters('Bold', 20, '#383838'), marginTop: rh(16), textAlign: 'center' },
  description: { ...letters('Regular', 16, '#666666'), marginTop: rh(4), textAlign: 'center' },
  infos: { gap: rh(16) },
  infosAlone: { marginTop: rh(24) },
});

interface AnnouncementPopupProps {
  visible?: boolean;
  /** Called however the popup is closed. */
  toggleVisible?: () => void;
  /**
   * Also the label of the popup, besides being its visible header.
   */
  title?: string;
  description?: string;
  image?: PictureSource;
  /**
   * Applied after the default picture style, so it can replace the size.
   */
  imageStyle?: StyleProp<ImageStyle>;
  imageResizeMode?: TrivonaImageProps['resizeMode'];
  /**
   * Lies over the lower part of the picture and takes no room of its own.
   */
  tagLabel?: string;
  /**
   * Besides showing the icon, this removes the top padding of the content.
   */
  withCloseIcon?: boolean;
  /**
   * An info section appears only if it has a title; an emoji or a description alone shows nothing.
   * The second section can appear without the first.
   */
  firstInfoEmoji?: string;
  firstInfoTitle?: string;
  firstInfoDescription?: string;
  secondInfoEmoji?: string;
  secondInfoTitle?: string;
  secondInfoDescription?: string;
  /**
   * Comes below the info sections. Its presence also adds a separator under the description.
   */
  bottomView?: ReactNode;
  bottomViewStyle?: StyleProp<ViewStyle>;
  /**
   * The button only closes the popup through `toggleVisible`. There is no handler of its own, so
   * work to be done on a press belongs in that callback, which also runs for other ways of
   * closing.
   */
  actionButton?: boolean;
  /**
   * Goes through `textOf`, unlike the title and the description, which are shown as they are
   * given.
   */
  actionButtonText?: PopupText;
}

/** Presents something new in the app. */
export function AnnouncementPopup(props: AnnouncementPopupProps) {
  const { toggleVisible, tagLabel, firstInfoTitle, secondInfoTitle, bottomView } = props;
  // The separator brings its own margin of 24. Without it, `infosAlone` has to supply the space
  // above the info sections, and using both would double the gap.
  const hasBottomView = Boolean(bottomView);
  return (
    <PopupContainer
      withCorner
      label={props.title}
      show={props.visible}
      togglePopup={toggleVisible}
      withCloseIcon={props.withCloseIcon}
      maxHeight="90%"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, props.withCloseIcon && styles.lower]}
    >
      <TrivonaView>
        <TrivonaImage
          source={props.image}
          resizeMode={props.imageResizeMode}
          style={[styles.picture, props.imageStyle]}
        />
        {Boolean(tagLabel) && (
          <TrivonaView style={styles.tagLine}>
            <AppTag tag={tagLabel} />
          </TrivonaView>
        )}
      </TrivonaView>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {props.title}
      </TrivonaText>
      <TrivonaText style={styles.description}>{props.description}</TrivonaText>
      {hasBottomView && <Separator color="#EEEEEE" marginVertical={24} />}
      {Boolean(firstInfoTitle || secondInfoTitle) && (
        <TrivonaView style={[styles.infos, !hasBottomView && styles.infosAlone]}>
          {Boolean(firstInfoTitle) && (
            <InfoSection
              emoji={props.firstInfoEmoji}
              title={firstInfoTitle}
              description={props.firstInfoDescription}
            />
          )}
          {Boolean(secondInfoTitle) && (
            <InfoSection
              emoji={props.secondInfoEmoji}
              title={secondInfoTitle}
              description={props.secondInfoDescription}
            />
          )}
        </TrivonaView>
      )}
      {hasBottomView && <TrivonaView style={props.bottomViewStyle}>{bottomView}</TrivonaView>}
      {props.actionButton && (
        <ActionBtn
          text={textOf(props.actionButtonText ?? { text: '' })}
          style={BUTTON}
          onPress={() => toggleVisible?.()}
        />
      )}
    </PopupContainer>
  );
}
