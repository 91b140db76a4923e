/*
 * Draws the sheet that explains in three steps how inviting friends is rewarded. It keeps no
 * state: the parent decides with `show` whether it is visible, and has to turn that off itself
 * when onSubmit is called. The steps come from a table of icons and text keys, which are
 * translated at each render rather than when the module loads.
 */
import { StyleSheet } from 'react-native';
import { type GenderedKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  Shade,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  TypedModal,
  typography,
  WindowTitle,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { MODALS_TYPES } from '../../../ui/assets/modals';
import { type IconKey, SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
const { alignStart } = typography();
/**
 * Serves as width and height, and half of it as the radius, so that the disc stays a circle when
 * the size is changed.
 */
const DISC = rw(44);

/**
 * The panel gets its height from the steps. `under` stretches the shade behind them without taking
 * up space, and the panel's hidden overflow cuts it off at the rounded corners. `flex: 1` on the
 * texts gives them the width left beside the disc, so long ones wrap instead of running out of the
 * panel.
 */
const styles = StyleSheet.create({
  // The last step can be scrolled clear of the button.
  content: { paddingBottom: rh(112) },
  picture: { width: '100%', height: rh(240) },
  title: { ...letters('Bold', 22, COLORS.text.t900), marginTop: rh(20), textAlign: 'center' },
  subTitle: {
    ...letters('Regular', 15, COLORS.text.t700),
    marginHorizontal: rw(24),
    marginTop: rh(4),
    textAlign: 'center',
  },
  panel: {
    gap: rh(16),
    margin: rw(16),
    padding: rw(16),
    borderRadius: rw(16),
    overflow: 'hidden',
  },
  under: { position: 'absolute', inset: 0 },
  step: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLORS.primary.orange,
  },
  texts: { flex: 1 },
  stepTitle: { ...letters('Bold', 16, COLORS.text.t900), ...alignStart },
  stepText: { ...letters('Regular', 14, COLORS.text.t700), ...alignStart },
});

/**
 * Each entry holds the icon, the title and the text, in the order in which the steps are shown.
 * The icon also serves as the React key of its row, so no two steps may use the same one.
 */
const STEPS: readonly [IconKey, GenderedKey, GenderedKey][] = [
  ['ShareIcon', 'gameBall.title.step.1', 'gameBall.subTitle.step.1'],
  ['CardICon', 'gameBall.title.step.2', 'gameBall.subTitle.step.2'],
  ['GiftIcon2', 'gameBall.title.step.3', 'gameBall.subTitle.step.3'],
];

/** Explains how inviting friends earns rewards. It can only be closed by its button. */
export function GameBallInformationPopup({ show, onSubmit }: { show: boolean; onSubmit: () => void }) {
  // Only EG gets the Egyptian picture. Any other country, also an unknown one, gets the one for
  // KSA.
  const isInEgypt = State.getStartUpProperty('ipcountry') === 'EG';
  return (
    <TypedModal
      previousScreenBar
      withFloatButton
      type={MODALS_TYPES.PAGE_SHEET}
      withBackIcon={false}
      show={show}
      floatButtonTitle={translate('gameBall.steps.action')}
      floatButtonAction={onSubmit}
    >
      <TrivonaView style={styles.content}>
        <TrivonaImage
          source={isInEgypt ? IMAGES.GameBallInfoEgypt : IMAGES.GameBallInfoKSA}
          resizeMode="cover"
          style={styles.picture}
        />
        <WindowTitle style={styles.title}>{translate('gameBall.steps.headerTitle', true)}</WindowTitle>
        <TrivonaText style={styles.subTitle}>{translate('gameBall.steps.headerSubTitle', true)}</TrivonaText>
        <TrivonaView style={styles.panel}>
          <Shade colors={[COLORS.orange.o100, COLORS.orange.o50]} style={styles.under} />
          {STEPS.map(([icon, title, text]) => {
            // The name needs its capital letter: JSX takes a lower-case tag for a built-in element
            // and not for the variable.
            const Icon = SVG[icon];
            return (
              <TrivonaView key={icon} style={styles.step}>
                <TrivonaView style={styles.disc}>
                  <Icon width={rw(22)} height={rw(22)} stroke={COLORS.primary.white} />
                </TrivonaView>
                <TrivonaView style={styles.texts}>
                  <TrivonaText style={styles.stepTitle}>{translate(title, true)}</TrivonaText>
                  <TrivonaText style={styles.stepText}>{translate(text, true)}</TrivonaText>
                </TrivonaView>
              </TrivonaView>
            );
          })}
        </TrivonaView>
      </TrivonaView>
    </TypedModal>
  );
}
