/*
 * Provides the common frame and building blocks for the celebrations of badges, levels and
 * streaks. The frame puts an animated title above its children inside a modal that can be closed
 * and shared. Picture, details and text line are separate parts, which a celebration places as
 * children in the order it wants. None of them starts an animation: they only follow the animated
 * values they receive, so the caller owns the timing.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { getIndianNumber } from '../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { GIF } from '../../../ui/assets';
import { CelebrationModal } from '../../../widgets/celebration/CelebrationModal';
import { grow } from '../../../widgets/celebration/useEntrance';

const { rh, rw } = Responsive;

/**
 * Width of the picture area and size of the stars. The area is only rw(220) high, so the stars
 * reach beyond it by rw(30). Being positioned absolutely, they don't push the texts away.
 */
const STARS = rw(250);

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: rh(16), paddingBottom: rh(24) },
  title: { ...letters('Bold', 24, COLORS.text.t900), textAlign: 'center' },
  picture: { alignItems: 'center', justifyContent: 'center', width: STARS, height: rw(220) },
  stars: { position: 'absolute', width: STARS, height: STARS },
  details: {
    alignSelf: 'stretch',
    gap: rh(16),
    paddingTop: rh(20),
    borderTopWidth: 1,
    borderColor: COLORS.gray.g200,
  },
});

/** Text sizes of all celebrations. */
export const texts = StyleSheet.create({
  headline: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  line: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
});

/**
 * Private to the frame. The celebrations built on it take their own props and translate them into
 * these.
 */
interface CelebrationProps {
  /** What is celebrated, for the analytics when the user shares it. */
  type: 'Badge' | 'Level' | 'Streak';
  /**
   * Used twice: as the visible heading and as the label of the modal.
   */
  title: string;
  /**
   * Belongs to the caller's entrance stages. The title grows with it, while the picture and the
   * details fade in.
   */
  titleEntrance: Animated.Value;
  /**
   * Passed straight to the modal, so the caller decides what closing does and has to unmount the
   * celebration.
   */
  onClose: () => void;
  children: ReactNode;
}

/**
 * The children come after the title in the same centred column and are not animated here. A child
 * that should appear later needs its own animated wrapper, such as the picture or the details.
 */
export const Celebration = ({ type, title, titleEntrance, onClose, children }: CelebrationProps) => (
  <CelebrationModal
    label={title}
    onCloseCelebrationPopup={onClose}
    shareEvent={{ name: 'shareprogress', param: { type } }}
  >
    <TrivonaView style={styles.root}>
      <Animated.View style={grow(titleEntrance)}>
        <WindowTitle style={styles.title}>{title}</WindowTitle>
      </Animated.View>
      {children}
    </TrivonaView>
  </CelebrationModal>
);

/**
 * Used directly as an opacity, so a value of 0 hides the part while it still takes up its space.
 */
interface PartProps {
  entrance: Animated.Value;
  children: ReactNode;
}

/** The badge, medal or sign that was earned. */
export const Picture = ({ entrance, hasStars, children }: PartProps & { hasStars?: boolean }) => (
  <Animated.View style={[styles.picture, { opacity: entrance }]}>
    {hasStars && <TrivonaImage source={GIF.stars} resizeMode="contain" style={styles.stars} />}
    {children}
  </Animated.View>
);

/** The part below the dividing line. */
export const Details = ({ entrance, children }: PartProps) => (
  <Animated.View style={[styles.details, { opacity: entrance }]}>{children}</Animated.View>
);

/** Text with the digits of the app's language. Renders nothing without a text. */
export const Line = ({ text, isHeadline = false }: { text?: string; isHeadline?: boolean }) =>
  text ? (
    <TrivonaText style={isHeadline ? texts.headline : texts.line}>{getIndianNumber(text)}</TrivonaText>
  ) : null;
