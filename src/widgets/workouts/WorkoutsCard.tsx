/*
 * Draws a card with a picture behind a total, a title and either progress or a description. The
 * props are handed down whole, and the smaller components take what they need from them.
 * `currentChallenges` decides the layout: without it the total stands in a top row with the tag
 * and the lock, and with it the total moves into the body above the title and the top row is left
 * out. The card keeps no state of its own.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { counted, Dict, getIndianNumber, type Noun, nounAfter, translate } from '../../i18n';
import { direction } from '../../platform/direction';
import { windowSize } from '../../platform/window';
import {
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { type IconComponent, SVG } from '../../ui/assets';
import { ProgressBar } from '../gauges/ProgressBar';
import { QUICK_MINUTES } from '../quickWorkouts/cardRules';

const { rh, rw } = Responsive;
const text = typography();
const ICON = rw(18);

/**
 * The tag and the free label share this and add only a background. `as const` keeps `'hidden'` a
 * literal type; widened to a string it would no longer fit a text style.
 */
const pill = {
  paddingHorizontal: rw(10),
  borderRadius: rw(14),
  overflow: 'hidden',
  ...letters('Bold', 12, '#fff'),
} as const;

/**
 * Evaluated once, when the module loads, so the half window width in `title` and `desc` stays as
 * it was at that moment. In a window 360 wide their lines get at most 180.
 */
const styles = StyleSheet.create({
  card: { height: rh(180), borderRadius: rw(8), overflow: 'hidden', backgroundColor: '#fff' },
  // The pictures have room for the text on their right side, as Arabic needs it. For other languages they are mirrored.
  picture: { width: '100%', height: rw(194) },
  mirrored: { transform: [{ scaleX: -1 }] },
  under: { position: 'absolute', inset: 0 },
  content: { flex: 1, justifyContent: 'space-between', padding: rw(12) },
  started: { justifyContent: 'center' },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(6), flexShrink: 1 },
  tag: { ...pill, backgroundColor: '#FF7E00' },
  free: { ...pill, backgroundColor: '#00C853' },
  total: { ...letters('SemiBold', 13, AppColors.pumpkinOrange), ...text.alignStart },
  lock: {
    width: rw(28),
    height: rw(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(14),
    backgroundColor: '#959595',
  },
  body: { maxWidth: '66%', gap: rh(4), alignItems: 'flex-start' },
  title: { ...letters('Bold', 17, '#383838'), ...text.alignStart, maxWidth: windowSize().width / 2 },
  desc: {
    ...letters('Regular', 13, AppColors.dimGray),
    ...text.alignStart,
    maxWidth: windowSize().width / 2,
  },
});

/**
 * Every field is optional. Missing numbers count as 0 and a missing `noun` as 'workout'; a missing
 * picture, icon or description leaves its place out.
 */
export interface WorkoutsCardProps {
  /** An address. */
  image?: string;
  title?: string;
  /** Shown unless the card has progress. */
  desc?: string;
  /** "new" or another word. */
  tag?: string | null;
  /** Marks the card as free, in place of the tag. */
  freeTag?: boolean;
  /**
   * The lock belongs to the top row, so it isn't drawn together with `currentChallenges`.
   */
  isLocked?: boolean;
  SVGIcon?: IconComponent;
  totalValue?: number;
  /** What the total counts. */
  noun?: Noun;
  /** The category. For "noequipment" the card shows ten minutes instead of the total. */
  itemType?: string;
  /**
   * Without it `userValue` and `goal` have no effect.
   */
  hasProgress?: boolean;
  userValue?: number;
  goal?: number;
  /** Uses the look of a challenge that the user has started. */
  currentChallenges?: boolean;
  /**
   * Comes after the card's own style, so it wins where both set the same property, such as the
   * height.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * For "noequipment" both `totalValue` and `noun` are ignored. Otherwise the translated header
 * stands before the counted total, which is 0 when none is given.
 */
const totalOf = ({ itemType, totalValue = 0, noun = 'workout' }: WorkoutsCardProps): string =>
  itemType === 'noequipment'
    ? counted(QUICK_MINUTES, 'minute')
    : `${translate('challenges.header')} ${counted(totalValue, noun)}`;

/**
 * Returns a fragment so that the icon and the text become direct children of the caller's
 * `styles.row` and get its gap and alignment. `Top` and `WorkoutsCard` both use it, but never in
 * the same card.
 */
function Total(props: WorkoutsCardProps) {
  const { SVGIcon } = props;
  return (
    <>
      {SVGIcon && <SVGIcon width={ICON} height={ICON} fill={AppColors.pumpkinOrange} />}
      <TrivonaText numberOfLines={1} style={[styles.total, { flexShrink: 1 }]}>
        {totalOf(props)}
      </TrivonaText>
    </>
  );
}

function Progress({ title, userValue = 0, goal = 0, noun = 'workout' }: WorkoutsCardProps) {
  // With a `userValue` of 3 and a `goal` of 12 the text holds "3 / 12" and the bar stands at 25
  // percent. A goal of 0 gives 0 percent, because the division would give NaN or Infinity. The
  // noun takes its form from the goal, not from what is done.
  return (
    <>
      <TrivonaText
        style={styles.desc}
      >{`${getIndianNumber(`${userValue} / ${goal}`)} ${nounAfter(goal, noun)}`}</TrivonaText>
      <ProgressBar
        label={title}
        percentage={goal ? (userValue / goal) * 100 : 0}
        color="#FF6904"
        width={windowSize().width / 2.5}
      />
    </>
  );
}

function Top(props: WorkoutsCardProps) {
  const { tag, freeTag, isLocked } = props;
  // `Boolean` turns an empty tag into false. A bare empty string would be rendered as text outside
  // a text component, which React Native doesn't allow; the image and the description are guarded
  // in the same way.
  return (
    <TrivonaView style={styles.top}>
      <TrivonaView style={styles.row}>
        {freeTag && <TrivonaText style={styles.free}>{translate('trivona.MetaData.free')}</TrivonaText>}
        {!freeTag && Boolean(tag) && (
          <TrivonaText style={styles.tag}>{Dict.translateFWTag(tag ?? '')}</TrivonaText>
        )}
        <Total {...props} />
      </TrivonaView>
      {isLocked && (
        <TrivonaView style={styles.lock}>
          <SVG.LockSVG width={rw(16)} height={rw(16)} fill="#fff" />
        </TrivonaView>
      )}
    </TrivonaView>
  );
}

/** A challenge or a group of quick workouts. The caller has to make it a button. */
export const WorkoutsCard = memo((props: WorkoutsCardProps) => {
  const { image, title, desc, currentChallenges, hasProgress } = props;
  // The picture comes first and is positioned absolutely, so the content is drawn over it and
  // takes its size from the card alone. Only the picture is mirrored, never the text.
  return (
    <TrivonaView style={[styles.card, props.contentContainerStyle]}>
      {Boolean(image) && (
        <TrivonaView style={styles.under}>
          <ImageWithCaching
            withoutDefault
            source={{ uri: image }}
            resizeMode="cover"
            style={[styles.picture, !direction.isRightToLeft() && styles.mirrored]}
          />
        </TrivonaView>
      )}
      <TrivonaView style={[styles.content, currentChallenges && styles.started]}>
        {!currentChallenges && <Top {...props} />}
        <TrivonaView style={styles.body}>
          {currentChallenges && (
            <TrivonaView style={styles.row}>
              <Total {...props} />
            </TrivonaView>
          )}
          <TrivonaText numberOfLines={2} style={styles.title}>
            {title}
          </TrivonaText>
          {hasProgress && <Progress {...props} />}
          {!hasProgress && Boolean(desc) && (
            <TrivonaText numberOfLines={2} style={styles.desc}>
              {desc}
            </TrivonaText>
          )}
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
});
