import { memo, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, Responsive, TrivonaText, TrivonaView, Window } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { letters } from '../../ui/components/letters';
import { useBannerMotion } from '../../ui/windows/useBannerMotion';

const { rh, rw } = Responsive;

const ICON = 32;
const EDGE = 16;
/** Milliseconds for the banner to leave, and for the dark background to appear. */
const LEAVING_MS = 1000;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    margin: EDGE,
    marginTop: rh(10) + EDGE,
    padding: rw(16),
    borderRadius: 12,
    backgroundColor: COLORS.green.g500,
  },
  texts: { flex: 1 },
  title: { ...letters('Bold', 16, 'white'), textAlign: 'left' },
  description: { ...letters('Regular', 14, 'white'), textAlign: 'left' },
});

export interface AlertBannerProps {
  title?: string;
  description?: string;
  icon?: IconKey;
  /** Milliseconds that the banner stays visible. */
  showTime?: number;
  style?: StyleProp<ViewStyle>;
  /** Called when the banner has left, or when the user closes it. */
  onFinish: () => void;
}

function Card({ title, description, icon = 'CheckCircleWhiteSvg', ...props }: AlertBannerProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isGone = useRef(false);
  const moving = useBannerMotion(props.showTime, () => {
    if (!isGone.current) timer.current = setTimeout(props.onFinish, LEAVING_MS);
  });
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      clearTimeout(timer.current);
    };
  }, []);
  const Icon = SVG[icon];
  return (
    <Animated.View accessible style={[styles.card, props.style, moving]}>
      <Icon width={rw(ICON)} height={rw(ICON)} />
      <TrivonaView style={styles.texts}>
        {Boolean(title) && <TrivonaText style={styles.title}>{title}</TrivonaText>}
        {Boolean(description) && <TrivonaText style={styles.description}>{description}</TrivonaText>}
      </TrivonaView>
    </Animated.View>
  );
}

/** Good news in a banner over the darkened screen. It slides in when it is mounted, and leaves by itself. */
export const AlertBanner = memo((props: AlertBannerProps) => (
  <Window
    backdrop="rgba(0, 0, 0, .3)"
    duration={LEAVING_MS}
    label={[props.title, props.description].filter(Boolean).join('\n')}
    onBackdropPress={props.onFinish}
    onBackKey={props.onFinish}
  >
    <Card {...props} />
  </Window>
));
