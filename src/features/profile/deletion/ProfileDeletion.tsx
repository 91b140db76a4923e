import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { deleteAccount } from '../../../services/accountDeletion';
import { tellIfFailed } from '../../../store/tellFailure';
import {
  ActionBtn,
  COLORS,
  letters,
  opaqueColor,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { goBack, resetTo, Screen } from '../../../widgets/screen';
import { ConfirmDeletion } from './ConfirmDeletion';
import { losses } from './losses';

const { rh, rw } = Responsive;
const { alignStart } = typography();
const CIRCLE = rw(44);

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { flexGrow: 1, gap: rh(16), padding: rw(16) },
  card: { gap: rh(16), padding: rw(16), borderRadius: rw(16), backgroundColor: COLORS.primary.white },
  question: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'center' },
  explanation: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'center' },
  row: { flexDirection: 'row', gap: rw(12) },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
  },
  texts: { flex: 1, gap: rh(2) },
  title: { ...letters('Bold', 15, COLORS.text.t900), ...alignStart },
  description: { ...letters('Regular', 13, COLORS.text.t500), ...alignStart },
  foot: { gap: rh(4), marginTop: 'auto' },
  back: { minHeight: 52 },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  linkText: letters('Regular', 14, COLORS.text.t500),
});

/** Tells the user what will be lost with the account. */
export function ProfileDeletion({ navigation }: ScreenProps<'ProfileDeletion'>) {
  const [show, setShow] = useState(false);
  const [active, setActive] = useState(false);

  async function remove(): Promise<void> {
    setShow(false);
    setActive(true);
    const isDeleted = await tellIfFailed(deleteAccount());
    setActive(false);
    if (isDeleted) resetTo(navigation, 'ProfileDeletionConfirmation');
  }

  return (
    <Screen
      navigation={navigation}
      title={translate('profile.deletion.text')}
      active={active}
      style={styles.page}
      fluidHeader
      disablePadding
    >
      <TrivonaView style={styles.content}>
        <TrivonaView style={styles.card}>
          <TrivonaText accessibilityRole="header" style={styles.question}>
            {translate('profile.deletion.check.text')}
          </TrivonaText>
          <TrivonaText style={styles.explanation}>
            {translate('profile.deletion.features.text', true)}
          </TrivonaText>
        </TrivonaView>
        <TrivonaView style={styles.card}>
          {losses.map(({ icon, title, description, colour }) => {
            const Icon = SVG[icon];
            return (
              <TrivonaView key={icon} style={styles.row}>
                <TrivonaView style={[styles.icon, { backgroundColor: opaqueColor(colour, 10) }]}>
                  <Icon width={rw(22)} height={rw(22)} fill={colour} />
                </TrivonaView>
                <TrivonaView style={styles.texts}>
                  <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
                  <TrivonaText style={styles.description}>{translate(description, true)}</TrivonaText>
                </TrivonaView>
              </TrivonaView>
            );
          })}
        </TrivonaView>
        <TrivonaView style={styles.foot}>
          <ActionBtn
            text={translate('profile.deletion.button.negative.text')}
            style={[styles.back]}
            onPress={() => goBack(navigation)}
          />
          <FadingButton accessibilityRole="link" style={styles.link} onPress={() => setShow(true)}>
            <TrivonaText style={styles.linkText}>
              {translate('profile.deletion.button.positive.text')}
            </TrivonaText>
          </FadingButton>
        </TrivonaView>
      </TrivonaView>
      <ConfirmDeletion show={show} onConfirm={() => void remove()} onClose={() => setShow(false)} />
    </Screen>
  );
}
