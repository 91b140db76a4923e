/*
 * Draws a page with a title, a list of tips with icons, and a button to go on. The tips are the
 * content of `Screen`, while the button stands below it and so stays in place. The component has
 * no state: the button and the closing are both reported to the caller, who has to take the page
 * away. `LiveClasses` shows it in a window before a class is joined.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { Separator } from '../../widgets/basics/Separator';
import { Screen } from '../../widgets/screen';

const { rh, rw } = Responsive;
const { alignStart } = typography();
/**
 * Half the width of the circle around it, which leaves a quarter on each side.
 */
const ICON = rw(24);

/**
 * The radius of `circle` is half its width, which makes it round. Its colour is the orange of the
 * icon at about a tenth of the opacity, given by the last two digits.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { gap: rh(20), paddingBottom: rh(41) },
  title: { ...letters('Bold', 22, '#383838'), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, '#666'), textAlign: 'center' },
  tip: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  circle: {
    width: rw(48),
    height: rw(48),
    borderRadius: rw(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF69041a',
  },
  texts: { flex: 1 },
  tipTitle: { ...letters('SemiBold', 16, '#383838'), ...alignStart },
  tipText: { ...letters('Regular', 13, '#666'), ...alignStart },
  bottom: { paddingHorizontal: rw(16), paddingVertical: rh(12) },
});

/** Not in the style sheet: `ActionBtn` reads its height from a plain object. */
const BUTTON = { height: Math.max(rh(52), 48), borderRadius: rw(8) };

/**
 * Holds keys instead of texts. A constant of this type can therefore be made when the module
 * loads, and the texts are looked up at each render.
 */
export interface InstructionsData {
  title: TextKey;
  subTitle: TextKey;
  /**
   * `id` serves as the key in the list, so it has to be unique among the items.
   */
  items: readonly { id: number; icon: IconKey; title: TextKey; subTitle: TextKey }[];
}

interface InstructionsProps {
  data: InstructionsData;
  /**
   * Already translated, unlike the texts in `data`.
   */
  positiveButtonText: string;
  /**
   * Called by the button only. The closing in the header goes to `onClose`, and the back key is up
   * to the window around this page.
   */
  onPressPositive: () => void;
  onClose: () => void;
}

/** Tips for what the user is about to begin, over the whole screen. */
export function Instructions({ data, positiveButtonText, onPressPositive, onClose }: InstructionsProps) {
  return (
    <TrivonaView style={styles.page}>
      <Screen
        disableLoading
        headerWithoutBottomBorder
        goBack={false}
        onClose={onClose}
        contentContainerStyle={styles.content}
        style={styles.page}
      >
        <TrivonaView>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {translate(data.title)}
          </TrivonaText>
          <TrivonaText style={styles.subTitle}>{translate(data.subTitle)}</TrivonaText>
        </TrivonaView>
        <Separator />
        {data.items.map(({ id, icon, title, subTitle }) => {
          // The capital is needed: JSX takes a lower-case name for a built-in element, not for a
          // variable.
          const Icon = SVG[icon];
          return (
            <TrivonaView key={id} style={styles.tip}>
              <TrivonaView style={styles.circle}>
                <Icon width={ICON} height={ICON} fill="#FF6904" />
              </TrivonaView>
              <TrivonaView style={styles.texts}>
                <TrivonaText style={styles.tipTitle}>{translate(title)}</TrivonaText>
                <TrivonaText style={styles.tipText}>{translate(subTitle)}</TrivonaText>
              </TrivonaView>
            </TrivonaView>
          );
        })}
      </Screen>
      <TrivonaView style={styles.bottom}>
        <ActionBtn text={positiveButtonText} style={BUTTON} onPress={onPressPositive} />
      </TrivonaView>
    </TrivonaView>
  );
}
