/*
 * Draws a phone with a sample notification on its screen, as a still picture: it takes no props,
 * keeps no state and reacts to no touch. The texts are translated at each render, and the cards
 * lie inside the phone's image, so they stay centred on it at any size.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  COLORS,
  generateShadow,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';

const { rw } = Responsive;

/**
 * Shared by the three cards, so that the two in the background keep the corners and colour of the
 * first.
 */
const card = { borderRadius: 16, backgroundColor: COLORS.primary.white } as const;

/**
 * Each lower card is 24 high and pulled up by 12, so 12 of it show below the card before it. They
 * are rendered later and would be painted over the first card without their negative `zIndex`.
 */
const styles = StyleSheet.create({
  phone: { flex: 1, width: '100%', alignSelf: 'center' },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: rw(20) },
  card: { ...card, ...generateShadow(6), width: '100%', padding: 12 },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...letters('SemiBold', 14, COLORS.text.t700), flex: 1, textAlign: 'left' },
  time: letters('Regular', 13, COLORS.text.t500),
  title: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  text: { ...letters('Regular', 15, COLORS.text.t700), textAlign: 'left' },
  // Two more notifications, mostly hidden below the first.
  second: { ...card, width: '88%', height: 24, marginTop: -12, opacity: 0.65, zIndex: -1 },
  third: { ...card, width: '76%', height: 24, marginTop: -12, opacity: 0.4, zIndex: -2 },
});

/**
 * `flex: 1` gives the picture the height that its parent has left, and 'contain' shows the phone
 * whole within it.
 */
export const SampleNotification = () => (
  <TrivonaImage source={IMAGES.iPhone14} resizeMode="contain" style={styles.phone}>
    <TrivonaView style={styles.screen}>
      <TrivonaView style={styles.card}>
        <TrivonaView style={styles.sender}>
          <SVG.TrivonaIcon width={24} height={24} />
          <TrivonaText style={styles.name}>
            {translate('allow.notifications.notification.card.title')}
          </TrivonaText>
          <TrivonaText style={styles.time}>
            {translate('allow.notifications.notification.card.time')}
          </TrivonaText>
        </TrivonaView>
        <TrivonaText style={styles.title}>
          {translate('allow.notifications.notification.card.content.title', true)}
        </TrivonaText>
        <TrivonaText style={styles.text}>
          {translate('allow.notifications.notification.card.content.desc', true)}
        </TrivonaText>
      </TrivonaView>
      <TrivonaView style={styles.second} />
      <TrivonaView style={styles.third} />
    </TrivonaView>
  </TrivonaImage>
);
