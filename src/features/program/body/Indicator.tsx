/*
 * Lays out one body figure as a section: header, optional advice, the value in large type, an
 * optional amount, and whatever the caller passes as children, such as a drawing. The header's
 * info button opens a dialog that explains the figure. Whether it is open is state of the single
 * section, so several on one page don't affect each other.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import {
  AppColors,
  letters,
  ModalContainer,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * `touch` widens the area to press without moving the header: the icon of `rw(20)` gets `rw(12)`
 * of padding on each side, and the equal negative margin takes that space back from the layout.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(8), padding: 16, borderTopWidth: 1, borderTopColor: '#ffffff33' },
  header: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  title: { flex: 1, ...letters('Bold', 16, 'white'), ...typography().alignStart },
  touch: { padding: rw(12), margin: -rw(12) },
  text: letters('Regular', 14, 'white'),
  value: letters('Bold', 32, AppColors.goldenRod),
});

/**
 * Lets the ripple on Android spread beyond the button's bounds. Kept outside the component, so
 * each render passes the same object.
 */
const RIPPLE = { borderless: true };

/**
 * The icon has no text of its own, so the label is what a screen reader can announce.
 */
const InfoButton = ({ onPress }: { onPress: () => void }) => (
  <TrivonaPressable
    accessibilityRole="button"
    accessibilityLabel={translate('popup.seeMore.title', true)}
    android_ripple={RIPPLE}
    style={styles.touch}
    onPress={onPress}
  >
    <SVG.InfoCircle width={rw(20)} height={rw(20)} fill="white" />
  </TrivonaPressable>
);

/**
 * Texts come as keys and are translated here.
 */
interface IndicatorProps {
  title: TextKey;
  /** What the info button explains. */
  modalTitle: TextKey;
  modalBody: TextKey;
  /**
   * Shown just as it comes, so any rounding or formatting is up to the caller.
   */
  value: number | string;
  /** `advice` is shown above the value, `amount` below it. */
  advice?: TextKey;
  amount?: TextKey;
  /**
   * Drawn below the value and the amount.
   */
  children: ReactNode;
}

/** One figure about the user's body, with its explanation. */
export function Indicator(props: IndicatorProps) {
  // Both are optional; if a key is missing, its line is left out and takes no space.
  const { title, advice, amount } = props;
  const [isExplained, setExplained] = useState(false);
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.header}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate(title)}
        </TrivonaText>
        <InfoButton onPress={() => setExplained(true)} />
      </TrivonaView>
      {advice && <TrivonaText style={styles.text}>{translate(advice)}</TrivonaText>}
      <TrivonaText style={styles.value}>{props.value}</TrivonaText>
      {amount && <TrivonaText style={styles.text}>{translate(amount)}</TrivonaText>}
      {props.children}
      <ModalContainer
        active={isExplained}
        title={translate(props.modalTitle)}
        body={translate(props.modalBody)}
        onClose={() => setExplained(false)}
      />
    </TrivonaView>
  );
}
