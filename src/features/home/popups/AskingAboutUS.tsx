/*
 * Asks a member where they heard of the service and reports the answer to analytics.
 * `isSourceWanted` decides whether the question is due, and the component then keeps the open
 * state and the chosen row to itself. Sending reports the choice and calls `onPress`, while
 * closing calls only `closePop` and reports nothing. In `HomePopups` both callbacks record
 * `hear_aboutus`, the field checked here, so closing counts as settled too.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  ActionBtn,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { ChoiceRow } from './ChoiceRow';

const { rh, rw } = Responsive;

/** `source` is the name for analytics, and must stay exactly as it is. */
const SOURCES: [text: TextKey, source: string][] = [
  ['Landing.AboutUs.Option1', 'Storesearch'],
  ['Landing.AboutUs.Option2', 'Youtube for'],
  ['Landing.AboutUs.Option3', 'Fborig for'],
  ['Landing.AboutUs.Option4', 'Snapchat for'],
  ['Landing.AboutUs.Option5', 'Tiktok for'],
  ['Landing.AboutUs.Option6', 'friendreferral for'],
];

/**
 * Width, height and radius derive from this one number: a radius of half the side makes the
 * picture a circle.
 */
const AVATAR = rw(72);
const MARK = 22;

const styles = StyleSheet.create({
  content: { paddingHorizontal: rw(24), paddingTop: rh(24), paddingBottom: rh(16) },
  avatar: { alignSelf: 'center', width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  title: { ...letters('Bold', 19, COLORS.text.t900), marginTop: rh(8), textAlign: 'center' },
  subtitle: { ...letters('Regular', 14, COLORS.text.t500), marginBottom: rh(8), textAlign: 'center' },
  divided: { borderBottomWidth: 1, borderBottomColor: COLORS.gray.g100 },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: MARK / 2,
    borderColor: COLORS.gray.g300,
  },
  chosen: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.primary.orange },
  check: { width: 14, height: 14 },
  send: { minHeight: 48, marginTop: rh(12) },
  waiting: { backgroundColor: COLORS.gray.g300 },
});

/** Only members are asked, and not at the first start. */
export function isSourceWanted(): boolean {
  const { hear_aboutus, launchCount } = State.getUserInfo();
  // The count is converted before it is compared: "2" passes, 1 doesn't. A missing count becomes
  // NaN, and since NaN > 1 is false, the question isn't asked then.
  return State.isPremiumUser() && !State.isDCPUser() && !hear_aboutus && Number(launchCount) > 1;
}

interface AskingAboutUSProps {
  /** Called if the user closes the question without an answer. */
  closePop: () => void;
  /** Called after an answer. */
  onPress: () => void;
}

/** Asks how the user has found the service. */
export function AskingAboutUS({ closePop, onPress }: AskingAboutUSProps) {
  // Kept here so that the popup disappears at once, without waiting for the parent to stop
  // rendering it.
  const [isOpen, setOpen] = useState(true);
  // Holds the analytics name from `SOURCES`, not the translated text, so the report is the same in
  // every language. It is undefined until a row is pressed, and that keeps the send button
  // disabled.
  const [chosen, setChosen] = useState<string>();
  const title = translate('Landing.AskingUser.AboutUs', true);
  const send = () => {
    // Only reachable with a choice, because the button is disabled without one. The event goes out
    // before `onPress`, which may make the parent remove this component.
    setOpen(false);
    services.FacebookManager.event('acquisitionsource', { source: chosen });
    onPress();
  };
  return (
    <PopupContainer
      withCorner
      show={isOpen}
      label={title}
      maxHeight="79%"
      contentContainerStyle={styles.content}
      togglePopup={() => {
        setOpen(false);
        closePop();
      }}
    >
      <TrivonaImage source={IMAGES.CoachAvatar} style={styles.avatar} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <TrivonaText style={styles.subtitle}>{translate('Landing.AnswerUser.AboutUs')}</TrivonaText>
      <TrivonaView role="radiogroup" aria-label={title}>
        {SOURCES.map(([text, source], place) => (
          <ChoiceRow
            key={source}
            text={translate(text)}
            isChosen={source === chosen}
            style={place < SOURCES.length - 1 && styles.divided}
            onPress={() => setChosen(source)}
          >
            <TrivonaView style={[styles.mark, source === chosen && styles.chosen]}>
              {source === chosen && <TrivonaImage source={IMAGES.checkButton} style={styles.check} />}
            </TrivonaView>
          </ChoiceRow>
        ))}
      </TrivonaView>
      <ActionBtn
        text={translate('Landing.AboutUs.Send')}
        disabled={!chosen}
        style={[styles.send, !chosen && styles.waiting]}
        onPress={send}
      />
    </PopupContainer>
  );
}
