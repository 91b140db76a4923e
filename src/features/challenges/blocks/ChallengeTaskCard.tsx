/*
 * A card for one task of a challenge, with an icon in a circle beside the text. Whether the task
 * is finished decides the icon, the background of the circle, the accessibility role and whether a
 * press does anything.
 */
import { StyleSheet } from 'react-native';
import { CardContainer, COLORS, letters, Responsive, TrivonaText } from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets/SVG';
import { Pressing } from '../../../ui/components/Pressing';
import { Aside, ImageContainer } from './containers';

const { rh, rw } = Responsive;

const ORANGE = '#FF6904';
/**
 * Both the size of the circle and of the finished icon, which therefore fills it.
 */
const CIRCLE = rw(43);

const styles = StyleSheet.create({
  card: { borderRadius: rw(12) },
  press: { paddingVertical: rh(16), paddingEnd: rw(16) },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  open: { backgroundColor: '#FF69041A' },
  text: { ...letters('Bold', 15, COLORS.text.t900), textAlign: 'left' },
});

interface ChallengeTaskCardProps {
  text: string;
  /**
   * Used while the task is open; a finished task shows the done icon whatever is passed here.
   */
  SVGIcon?: IconComponent;
  /**
   * Called without the press event. Without an action, an open card still has the button role, but
   * pressing it does nothing.
   */
  action?: () => void;
  /** A finished task can't be pressed. */
  isFinished?: boolean;
}

export function ChallengeTaskCard(props: ChallengeTaskCardProps) {
  const { text, SVGIcon = SVG.IMAGE_FILE, action, isFinished = false } = props;
  // The open icon is smaller than its circle, so the faint background shows around it. The
  // finished icon needs no background.
  const icon = isFinished ? (
    <SVG.InbodyDoneSVG width={CIRCLE} height={CIRCLE} fill={ORANGE} />
  ) : (
    <SVGIcon width={rw(22)} height={rw(22)} fill={ORANGE} />
  );
  return (
    <CardContainer withShadow style={styles.card}>
      <Pressing
        disabled={isFinished}
        accessibilityRole={isFinished ? 'text' : 'button'}
        style={styles.press}
        onPress={() => action?.()}
      >
        <Aside
          asideComponent={
            <ImageContainer style={[styles.circle, !isFinished && styles.open]}>{icon}</ImageContainer>
          }
        >
          <TrivonaText style={styles.text}>{text}</TrivonaText>
        </Aside>
      </Pressing>
    </CardContainer>
  );
}
