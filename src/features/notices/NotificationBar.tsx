/*
 * Draws a single notice as a card that moves in and out, and reports when it has been shown.
 * useBarMotion supplies the vertical offset for the notice's id and calls back with the id it has
 * shown. Unless the notice's popup is open, this marks the notice as seen. The bar doesn't choose
 * what follows: the parent passes the next notice.
 */
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import type { Notice } from '../../api/records';
import { translate } from '../../i18n';
import {
  AppColors,
  CardContainer,
  generateShadow,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { useAnnounced } from '../../ui/useAnnounced';
import { NoticePicture } from './NoticePicture';
import { textOf } from './notice';
import { useBarMotion } from './useBarMotion';

const { rh, rw, scwidth } = Responsive;

/**
 * The bar leaves 52 of the screen's width free, 26 on each side as it is centred. The card's
 * overflow stays visible, because iOS would otherwise cut off its shadow.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: scwidth - 52, paddingTop: rh(25) },
  card: {
    ...generateShadow(1),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 14,
    minHeight: rh(80),
    paddingHorizontal: rw(14),
    paddingVertical: rh(12),
    overflow: 'visible',
  },
  texts: { flex: 1 },
  title: { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'left' },
  subTitle: { ...letters('SemiBold', 14, AppColors.semiBlack), textAlign: 'left', flexWrap: 'wrap' },
  more: { ...letters('SemiBold', 11, AppColors.dimGray), maxWidth: rw(40), textAlign: 'center' },
});

interface CardProps {
  notificationInfo: Notice;
  onPress: () => void;
  /**
   * Counts as true when left out. If false, the card can't be pressed, has the role of a text and
   * shows no hint that there is more.
   */
  clickable?: boolean;
}

function Card({ notificationInfo: notice, clickable = true, onPress }: CardProps) {
  // Title and text are joined into one announcement. The filter drops a missing title, so that the
  // announcement doesn't begin with an empty line.
  const announced = useAnnounced([notice.title, textOf(notice)].filter(Boolean).join('\n'), 'notice');
  return (
    <TouchableOpacity
      {...announced}
      accessibilityRole={clickable ? 'button' : 'text'}
      activeOpacity={0.9}
      disabled={!clickable}
      onPress={onPress}
    >
      <CardContainer style={styles.card}>
        <NoticePicture notice={notice} />
        <TrivonaView style={styles.texts}>
          {Boolean(notice.title) && <TrivonaText style={styles.title}>{notice.title}</TrivonaText>}
          <TrivonaText numberOfLines={2} style={styles.subTitle}>
            {textOf(notice)}
          </TrivonaText>
        </TrivonaView>
        {clickable && (
          <TrivonaText style={styles.more}>
            {translate('notificationCenter.notificationBar.clickForMoreBtn', true)}
          </TrivonaText>
        )}
      </CardContainer>
    </TouchableOpacity>
  );
}

interface NotificationBarProps extends CardProps {
  /** Marks the notice as seen. The next one then follows. */
  makeNotificationAppeared: (id: Notice['id']) => void;
  /** True while the notice's popup is open. Then closing the popup marks the notice as seen. */
  pressed?: boolean;
}

/** Shows one notice at the top of any screen. */
export function NotificationBar({ makeNotificationAppeared, pressed, ...card }: NotificationBarProps) {
  const { id } = card.notificationInfo;
  // The callback uses the id it is given and not the one from the props: when a newer notice cuts
  // in, the props already name that one, while the notice to be marked is the one before.
  const animate = useBarMotion(id, (shownId) => {
    if (!pressed) makeNotificationAppeared(shownId);
  });
  // The key gives each notice a fresh card, so nothing that the card's hooks keep carries over
  // from the last one. The moving view around it stays mounted.
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: animate }] }]}>
      <Card key={id} {...card} />
    </Animated.View>
  );
}
