/*
 * Draws a sheet that fills its window with a picture, a title and a list of features, and offers
 * two answers. The upper part scrolls, while the note and the buttons stay below it, so the
 * answers remain in reach however long the list is. Each entry of `features` goes through
 * `Feature`, which draws one row from it. The sheet keeps no state and doesn't hide itself: a
 * press just calls a handler from the props, and the caller decides what happens next.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  ActionBtn,
  AppColors,
  CloseButton,
  letters,
  opaqueColor,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { Separator } from '../basics/Separator';

const { rh, rw } = Responsive;

/**
 * Colours the large circle at the top, and a feature that brings no `tint` of its own.
 */
const ORANGE = AppColors.pumpkinOrange;
/**
 * Shared by the large circle and the small ones. Both set a radius of half their width (104 and
 * 52, 48 and 24), which makes them round, and `overflow` cuts a square picture to that shape. `as
 * const` keeps 'center' a literal type, which the style types ask for.
 */
const badge = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } as const;

/**
 * `content` grows to the height of the scroll view, so a short text is centred and a long one
 * scrolls. `close` needs its `zIndex` because the scroll view comes later in the tree and would
 * otherwise cover it.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: '#fff' },
  close: { position: 'absolute', zIndex: 1, top: rh(12), end: rw(16), padding: 10 },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rw(24), paddingVertical: rh(24) },
  head: { ...badge, alignSelf: 'center', width: rw(104), height: rw(104), borderRadius: rw(52) },
  title: { ...letters('Bold', 21, AppColors.semiBlack), marginTop: rh(20), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, AppColors.dimGray), marginTop: rh(4), textAlign: 'center' },
  features: { gap: rh(20) },
  feature: { flexDirection: 'row', alignItems: 'center', gap: rw(16) },
  badge: { ...badge, width: rw(48), height: rw(48), borderRadius: rw(24) },
  texts: { flex: 1 },
  featureTitle: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'left' },
  featureText: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
  buttons: { gap: rh(12), paddingHorizontal: rw(24), paddingTop: rh(12), paddingBottom: rh(16) },
  note: { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'center' },
  // In a low window the button would be too flat for a finger.
  button: { width: '100%', minHeight: 44 },
});

export interface SheetFeature {
  /**
   * Also the React key of the row, so two features of one sheet must not share an icon.
   */
  icon: IconKey;
  title: string;
  text: string;
  /** The colour of the icon and, much lighter, of the circle around it. */
  tint?: string;
}

export interface FeatureSheetProps {
  /** Shown in the large circle at the top. */
  picture: ReactNode;
  title: string;
  subtitle: string;
  features: SheetFeature[];
  /** Shown above the buttons. */
  note?: string;
  positive: { text: string; onPress: () => void };
  /**
   * Spread into an `ActionBtn` that also gets a flag called `negative`. The flag and this object
   * are separate things.
   */
  negative: { text: string; onPress: () => void };
  /** If given, there is a close button in the corner. */
  onClose?: () => void;
}

function Feature({ icon, title, text, tint = ORANGE }: SheetFeature) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Icon = SVG[icon];
  return (
    <TrivonaView style={styles.feature}>
      <TrivonaView style={[styles.badge, { backgroundColor: opaqueColor(tint, 10) }]}>
        <Icon width={rw(22)} height={rw(22)} fill={tint} />
      </TrivonaView>
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.featureTitle}>{title}</TrivonaText>
        <TrivonaText style={styles.featureText}>{text}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
}

/** Presents something new with its advantages, and offers two answers. Fills a window. */
export function FeatureSheet({ positive, negative, onClose, ...shown }: FeatureSheetProps) {
  return (
    <TrivonaView style={styles.sheet}>
      {onClose && (
        <CloseButton size={rw(24)} color={AppColors.semiBlack} style={styles.close} onPress={onClose} />
      )}
      <TrivonaScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <TrivonaView style={[styles.head, { backgroundColor: opaqueColor(ORANGE, 10) }]}>
          {shown.picture}
        </TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {shown.title}
        </TrivonaText>
        <TrivonaText style={styles.subtitle}>{shown.subtitle}</TrivonaText>
        <Separator marginVertical={rh(24)} />
        <TrivonaView style={styles.features}>
          {shown.features.map((feature) => (
            <Feature key={feature.icon} {...feature} />
          ))}
        </TrivonaView>
      </TrivonaScrollView>
      <TrivonaView style={styles.buttons}>
        {Boolean(shown.note) && <TrivonaText style={styles.note}>{shown.note}</TrivonaText>}
        <ActionBtn {...positive} style={[styles.button]} />
        <ActionBtn negative {...negative} style={[styles.button]} />
      </TrivonaView>
    </TrivonaView>
  );
}
