import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FontFamilies, translate } from '../../i18n';
import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import {
  AppColors,
  type PictureSource,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  useBackKey,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { ExitSheet } from './ExitSheet';
import { goBack, type ScreenNavigation } from './goBack';
import type { WorkoutBeingLeft } from './workoutBeingLeft';

const { rf, rh, rw } = Responsive;

/** Makes the touch area larger than the icon. */
const MARGIN = 8;

const styles = StyleSheet.create({
  floating: { position: 'absolute', zIndex: 10000, top: rh(16) - MARGIN, start: 0 },
  target: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rw(24) + 2 * MARGIN,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  text: { fontFamily: FontFamilies.CairoSemiBold, fontSize: rf(13), textAlign: 'left' },
  icon: { width: rw(24), height: rw(24) },
});

const RIPPLE = { borderless: true };

export interface BackButtonProps extends WorkoutBeingLeft {
  navigation?: ScreenNavigation;
  /** The colour of the text. With white, the arrow is light too. */
  color?: string;
  text?: string;
  icon?: PictureSource;
  customUI?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  /** "normal" always goes back one screen, after `onAfterPress`. */
  type?: string;
  onAfterPress?: () => void;
  /** Asks before it leaves. */
  prompt?: boolean;
  /** Called for a touch, instead of going back. */
  customAction?: () => void;
  /** The back key calls `customAction` too. */
  fromChat?: boolean;
  /** If both are set, a press calls `onSubmit` and asks before leaving. */
  onSubmit?: () => void;
  enableOnSubmitAction?: unknown;
  /** Called first for each touch, but not for the back key. */
  onTouch?: () => void;
  /** An event to record at each press. */
  fireEvent?: EventName;
  /** Called once with a function that does the same as a touch, for other controls of the screen. */
  getOnPressFn?: (press: () => void) => void;
  /** Called when the user closes the question and stays. */
  onClose?: () => void;
}

function Face({ customUI, text, icon, color = AppColors.pumpkinOrange }: BackButtonProps) {
  const { common } = use(ThemeContext);
  if (customUI) return customUI;
  if (text) return <TrivonaText style={[styles.text, { color }]}>{text}</TrivonaText>;
  if (icon) return <TrivonaImage source={icon} resizeMode="contain" style={styles.icon} />;
  const chevron = color.includes('fff') ? IMAGES.chevronRight : IMAGES.chevronRightGray;
  return <TrivonaImage source={chevron} resizeMode="contain" style={[styles.icon, common.reverse]} />;
}

/**
 * The back button of screens without a header, floating at their top. While its screen is in front, it also handles the
 * back key. In the workout player it asks first, and shows how long the user has trained.
 */
export function BackButton(props: BackButtonProps) {
  const { navigation, onSubmit, customAction } = props;
  const [isAsking, setAsking] = useState(false);

  function leave(): void {
    if (props.type === 'normal') props.onAfterPress?.();
    if (!navigation) return;
    const skipsDownload = props.type !== 'normal' && State.getPreviousScreen() === 'downloadvideo';
    if (skipsDownload) State.resetStateValue('previous_screen', '');
    goBack(navigation, skipsDownload ? 2 : 1);
  }

  function press(isTouch: boolean): void {
    if (isTouch) props.onTouch?.();
    if (props.fireEvent) services.FacebookManager.event(props.fireEvent);
    if (onSubmit && props.enableOnSubmitAction) {
      setAsking(true);
      onSubmit();
    } else if (props.prompt) setAsking(true);
    else if (customAction && isTouch) customAction();
    else leave();
  }

  useBackKey(() => {
    if (props.fromChat) customAction?.();
    else press(false);
    return true;
  });

  const touch = useRef(() => press(true));
  touch.current = () => press(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: handed out once
  useEffect(() => {
    props.getOnPressFn?.(() => touch.current());
    return () => State.setSeconds(0);
  }, []);

  return (
    <TrivonaView style={[styles.floating, props.containerStyle]}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={props.text || translate('screen.back')}
        android_ripple={RIPPLE}
        style={({ pressed }) => [styles.target, props.btnStyle, pressed && styles.pressed]}
        onPress={() => press(true)}
      >
        <Face {...props} />
      </TrivonaPressable>
      {isAsking && (
        <ExitSheet
          {...props}
          close={() => setAsking(false)}
          onClose={() => {
            props.onClose?.();
            setAsking(false);
          }}
          leave={customAction ?? leave}
        />
      )}
    </TrivonaView>
  );
}
