/*
 * Shows the seasonal settings as a decorated page: a fixed top with lantern, headline and
 * description, and below it a scrolling list of cards. The list starts with the challenge card,
 * followed by the cards that seasonCards builds for the current user. Pressing one of those
 * reports its type to the analytics and then runs its own open function, so the choice of the next
 * screen stays with the card. The decoration is placed absolutely behind or above the content and
 * scales with the width of the screen.
 */
import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { translate } from '../../../i18n';
import { device } from '../../../platform/device';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  CloseButton,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { goBack } from '../../../widgets/screen';
import { SettingsCard } from '../../../widgets/settings';
import { JoinRamadanChallengeCard } from '../../challenges';
import { seasonCards } from './cards';

const { rh, rw, scwidth } = Responsive;

/** On iPhones, this screen extends behind the status bar, so its content has to start further down. */
const TOP = device.platform === 'ios' ? rh((initialWindowMetrics?.insets.top ?? 0) - 10) : 0;
/**
 * Width and height of the area that reacts to a press on the close button; the cross itself is
 * drawn smaller, at rw(22).
 */
const BUTTON = 44;
/**
 * Keeps the drawing's proportions of 430 to 80 at any width: a screen 387 wide gives 387 * 80 /
 * 430 = 72. The same value pads the end of the cards, so the last one can be scrolled clear of the
 * drawing.
 */
const SKYLINE = (scwidth * 80) / 430;

/**
 * Some of these depend on each other. The close button is absolute, so it takes no room in the bar
 * and the lantern stays centred. The top and the list hide their overflow, which cuts the pattern
 * off at their edges. The skyline lies over the end of the list and ignores touches, so cards
 * underneath can still be pressed and scrolled.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  pattern: { position: 'absolute', top: 0, start: 0 },
  top: { alignItems: 'center', gap: rh(8), paddingTop: TOP, paddingBottom: rh(16), overflow: 'hidden' },
  bar: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', paddingHorizontal: rw(8) },
  close: {
    position: 'absolute',
    start: rw(8),
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON,
    height: BUTTON,
  },
  lantern: { width: rw(64), height: rh(72) },
  headline: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'center', paddingHorizontal: rw(24) },
  description: {
    ...letters('Regular', 14, COLORS.text.t500),
    textAlign: 'center',
    paddingHorizontal: rw(24),
  },
  list: { flex: 1, overflow: 'hidden' },
  band: { height: rh(6), backgroundColor: COLORS.gray.g100 },
  cards: { gap: rh(12), padding: rw(16), paddingBottom: SKYLINE + rh(16) },
  title: { ...letters('Bold', 17, COLORS.text.t900), ...typography().alignStart },
  skyline: { position: 'absolute', bottom: 0, start: 0, pointerEvents: 'none' },
});

/**
 * Used once in the top and once in the list. It has to be the first child there, because later
 * siblings are drawn over it. Its height follows the width in the ratio 336 to 430.
 */
const Pattern = () => (
  <TrivonaView style={styles.pattern}>
    <SVG.RamadanBGPattern width={scwidth} height={(scwidth * 336) / 430} />
  </TrivonaView>
);

/** The settings that users change for Ramadan, as cards. */
export function RamadanSettings({ navigation }: ScreenProps<'RamadanSettings'>) {
  // seasonCards runs at each render and reads State directly, without a subscription here. A
  // change of membership or gender therefore shows up only when this screen renders again.
  return (
    <TrivonaView style={styles.page}>
      <TrivonaView style={styles.top}>
        <Pattern />
        <TrivonaView style={styles.bar}>
          <CloseButton size={rw(22)} style={styles.close} onPress={() => goBack(navigation)} />
          <TrivonaImage
            source={IMAGES.Lantern as PictureSource}
            resizeMode="contain"
            style={styles.lantern}
          />
        </TrivonaView>
        <SVG.RamadanKareemOrangeSVG width={rw(180)} height={rw(39)} />
        <TrivonaText accessibilityRole="header" style={styles.headline}>
          {translate('Ramadan.Settings.Headline.text', true)}
        </TrivonaText>
        <TrivonaText style={styles.description}>
          {translate('Ramadan.Settings.Description.text', true)}
        </TrivonaText>
      </TrivonaView>
      <TrivonaView style={styles.list}>
        <Pattern />
        <TrivonaScrollView showsVerticalScrollIndicator={false}>
          <TrivonaView style={styles.band} />
          <TrivonaView style={styles.cards}>
            <TrivonaText accessibilityRole="header" style={styles.title}>
              {translate('Ramadan.Settings.text')}
            </TrivonaText>
            <JoinRamadanChallengeCard />
            {seasonCards(navigation).map(({ headline, description, image, type, open }) => (
              <SettingsCard
                key={type}
                headline={translate(headline, true)}
                description={translate(description, true)}
                image={image as PictureSource}
                onPress={() => {
                  // Sent before the card opens its target, so the event doesn't depend on what
                  // open does.
                  services.FacebookManager.event('checkramadansettings', { type });
                  open();
                }}
              />
            ))}
          </TrivonaView>
        </TrivonaScrollView>
      </TrivonaView>
      <TrivonaView style={styles.skyline}>
        <SVG.RamadanFooterDecorationSVG width={scwidth} height={SKYLINE} />
      </TrivonaView>
    </TrivonaView>
  );
}
