/*
 * Shows a dialog whose circle grows by random amounts and measures no real work. Two timers start
 * at the mount: an interval that feeds the circle, and a timeout that stops it, hides the dialog
 * and tells the caller. Closing the dialog earlier only hides it. Unmounting clears both timers,
 * and then the caller is told nothing.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { generateRandomValue } from '../../helpers/numbers';
import {
  AppColors,
  ModalContainer,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { RealProgressCircle } from '../../ui/components';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;
const GROWTH_MS = 30;
const AREA = rw(140);
const CIRCLE = { size: 132, thickness: 3, unfilledColor: AppColors.offWhite };

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: rh(8),
    paddingHorizontal: rw(8),
    paddingBottom: rh(16),
    backgroundColor: '#fff',
  },
  area: { width: AREA, height: AREA, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AREA / 2,
    backgroundColor: AppColors.offWhite,
  },
  picture: { width: rw(56), height: rw(56) },
  title: { ...letters('Bold', 24, AppColors.black90), textAlign: 'center' },
  subTitle: { ...letters('Regular', 15, AppColors.black90), textAlign: 'center' },
});

export interface ModalWithProgressCircleProps {
  image?: PictureSource;
  mainTitle?: string;
  subTitle?: string;
  /** Milliseconds until the dialog closes itself. */
  closeTime?: number;
  /**
   * Called when the time is over, even if the dialog was closed before that.
   */
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  innerContentStyle?: StyleProp<ViewStyle>;
  mainTitleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

/** A greeting with a circle that fills quickly. It closes by itself. */
export function ModalWithProgressCircle(props: ModalWithProgressCircleProps) {
  const { image, mainTitle, subTitle, closeTime = 4500 } = props;
  const [percentage, setPercentage] = useState(0);
  // Hiding the dialog leaves this component mounted, so the timeout goes on.
  const [isVisible, setVisible] = useState(true);
  // Keeps the first `closeTime`. As the effect depends on it, a changing one would start both
  // timers anew.
  const [lifetime] = useState(closeTime);
  const onClose = useRef(props.onClose);
  // The timeout reads the ref when it fires and so calls the handler of the latest render. With
  // the handler itself among the dependencies, a caller that passes a new function at each render
  // would put off the end again and again.
  onClose.current = props.onClose;
  useEffect(() => {
    // Staying at 100 causes no further drawing.
    const grow = (now: number) => Math.min(now + generateRandomValue(0, 5), 100);
    // The updater gets the current percentage. A value read in the effect would stay at the 0 of
    // the first render.
    const growth = setInterval(() => setPercentage(grow), GROWTH_MS);
    const end = setTimeout(() => {
      clearInterval(growth);
      setVisible(false);
      onClose.current?.();
    }, lifetime);
    return () => {
      clearInterval(growth);
      clearTimeout(end);
    };
  }, [lifetime]);

  const content = (
    <TrivonaView style={[styles.content, props.innerContentStyle]}>
      <TrivonaView style={styles.area}>
        {image !== undefined && (
          <TrivonaView style={styles.disc}>
            <TrivonaImage source={image} resizeMode="contain" style={styles.picture} />
          </TrivonaView>
        )}
        <RealProgressCircle label={mainTitle} percentage={percentage} style={CIRCLE} />
      </TrivonaView>
      {Boolean(mainTitle) && (
        <TrivonaText style={[styles.title, props.mainTitleStyle]}>{mainTitle}</TrivonaText>
      )}
      {Boolean(subTitle) && (
        <TrivonaText style={[styles.subTitle, props.subTitleStyle]}>{subTitle}</TrivonaText>
      )}
    </TrivonaView>
  );
  return (
    <ModalContainer
      active={isVisible}
      disabled
      title={mainTitle}
      onClose={() => setVisible(false)}
      content={content}
      innerModalContainerStyle={props.containerStyle}
    />
  );
}
