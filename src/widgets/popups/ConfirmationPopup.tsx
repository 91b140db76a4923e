/*
 * Lays out a sign in a circle, a title, a subtitle and one or two answers. Texts that aren't given
 * fall back to the keys of a workout settings popup, and `say` resolves each of them with the same
 * gender setting. It neither hides itself nor remembers the answer: the handlers have to close the
 * popup around it.
 */
import { isValidElement, type ReactElement } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  AppColors,
  CloseButton,
  COLORS,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../ui';
import { ActionBtn } from '../../ui/components/ActionBtn';
import { letters } from '../../ui/components/letters';
import { type PopupText, textOf } from './popupText';
import { TextBtn } from './TextBtn';

const { rf, rh, rw } = Responsive;

/**
 * Shared by the width, the height and the radius; half of the size as radius makes a circle.
 */
const CIRCLE = rw(93);

const styles = StyleSheet.create({
  root: { alignItems: 'center', padding: rw(24), backgroundColor: COLORS.primary.white },
  close: { position: 'absolute', zIndex: 1, top: rw(16), start: rw(16), padding: rw(4) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  picture: { width: rw(80), height: rw(80) },
  emoji: { fontSize: rf(40), lineHeight: rf(40) * 1.4, textAlign: 'center' },
  title: { ...letters('Bold', 20, COLORS.text.t900), marginTop: rh(16), textAlign: 'center' },
  subtitle: { ...letters('SemiBold', 14, COLORS.text.t500), marginTop: rh(4), textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: rh(16), marginTop: rh(24) },
  frame: { borderRadius: rw(8) },
  greyText: { color: COLORS.text.t700 },
});

/** Not in the style sheet: `ActionBtn` reads the height from a plain style. */
const BUTTON: ViewStyle = { height: rh(56), borderRadius: rw(8) };
/**
 * Both variants copy the height and the corners from `BUTTON`, so a change there keeps the buttons
 * alike.
 */
const GREY_BUTTON: ViewStyle = { ...BUTTON, backgroundColor: '#e5e5e5' };
const RED_BUTTON: ViewStyle = { ...BUTTON, backgroundColor: AppColors.red500 };

export interface ConfirmationPopupProps {
  /** A picture, an element, or an emoji as text. */
  emoji?: PictureSource | ReactElement | string;
  /**
   * Background of the circle. `popupImageContainer` is applied after it and wins if both set a
   * colour.
   */
  headerImageColor?: string;
  title?: PopupText;
  subtitle?: PopupText;
  /**
   * Needed to leave the subtitle out: omitting `subtitle` shows the default text instead.
   */
  hideSubTitle?: boolean;
  positiveText?: PopupText;
  onPositive: () => void;
  /** The positive choice deletes something for good: its button is red. */
  isDestructive?: boolean;
  negativeText?: PopupText;
  /** Needed wherever there is a negative choice. */
  onNegative?: () => void;
  /**
   * True unless given, so a notice with a single button has to pass false.
   */
  showNegative?: boolean;
  /** Shows a text instead of the grey button, even if `showNegative` is false. */
  negativeBtnType?: 'textBtn';
  /** If given, there is a close button in the corner. */
  onCloseBtnPress?: () => void;
  /** Uses the texts for the user's gender. */
  isGenderTranslate?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  positiveTextStyle?: StyleProp<TextStyle>;
  negativeTextStyle?: StyleProp<TextStyle>;
  /**
   * Reaches only a sign that is a picture; text and elements ignore it.
   */
  emojiImage?: StyleProp<ImageStyle>;
  popupImageContainer?: StyleProp<ViewStyle>;
}

/**
 * Decides by the kind of value what to draw in the circle.
 */
function Sign({ emoji, style }: { emoji: ConfirmationPopupProps['emoji']; style?: StyleProp<ImageStyle> }) {
  // This has to come first: an element is an object too and would otherwise be passed on as a
  // picture source. An absent sign leaves the circle empty.
  if (!emoji || isValidElement(emoji)) return emoji || null;
  if (typeof emoji === 'string') return <TrivonaText style={styles.emoji}>{emoji}</TrivonaText>;
  // What is left after the checks above can only be a picture source, which the cast tells the
  // compiler.
  return (
    <TrivonaImage source={emoji as PictureSource} resizeMode="contain" style={[styles.picture, style]} />
  );
}

/** A question or a notice. The caller puts it into a popup. */
export function ConfirmationPopup(props: ConfirmationPopupProps) {
  const { emoji, headerImageColor, negativeBtnType, showNegative = true, onCloseBtnPress } = props;
  // Resolving all texts here keeps a popup from mixing gendered and neutral wording.
  const say = (text: PopupText) => textOf(text, props.isGenderTranslate);
  // The grey button and the plain text share this text and handler, so the choice between them
  // changes only the look.
  const negative = {
    text: say(props.negativeText ?? 'WorkoutSetting.popup.cancelBtn'),
    // Without `onNegative` the press does nothing. The wrapper also keeps the press event from
    // reaching the handler as an argument.
    onPress: () => props.onNegative?.(),
  };
  // For the negative answer "textBtn" is checked before `showNegative`. With "textBtn" and false
  // the text still appears; with false alone there is just the positive button.
  return (
    <TrivonaView style={styles.root}>
      {onCloseBtnPress && (
        <CloseButton size={rw(24)} hitSlop={8} style={styles.close} onPress={() => onCloseBtnPress()} />
      )}
      <TrivonaView
        style={[
          styles.circle,
          headerImageColor !== undefined && { backgroundColor: headerImageColor },
          props.popupImageContainer,
        ]}
      >
        <Sign emoji={emoji} style={props.emojiImage} />
      </TrivonaView>
      <WindowTitle style={[styles.title, props.titleStyle]}>
        {say(props.title ?? 'WorkoutSetting.popup.title')}
      </WindowTitle>
      {!props.hideSubTitle && (
        <TrivonaText style={[styles.subtitle, props.subtitleStyle]}>
          {say(props.subtitle ?? 'WorkoutSetting.popup.subTitle')}
        </TrivonaText>
      )}
      <TrivonaView style={styles.buttons}>
        <ActionBtn
          native
          text={say(props.positiveText ?? 'WorkoutSetting.popup.okBtn')}
          style={props.isDestructive ? RED_BUTTON : BUTTON}
          containerStyle={styles.frame}
          textStyle={props.positiveTextStyle}
          onPress={() => props.onPositive()}
        />
        {negativeBtnType === 'textBtn' ? (
          <TextBtn {...negative} textStyle={props.negativeTextStyle} />
        ) : (
          showNegative && (
            <ActionBtn
              {...negative}
              native
              style={GREY_BUTTON}
              containerStyle={styles.frame}
              textStyle={[styles.greyText, props.negativeTextStyle]}
            />
          )
        )}
      </TrivonaView>
    </TrivonaView>
  );
}
