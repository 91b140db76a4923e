import { useContext, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { getFontByDirection, loadLanguage } from '../../i18n';
import { arabicOf, ENGLISH, type LanguageId } from '../../i18n/languages';
import type { ScreenProps } from '../../runtime/routes';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { FLAGS } from '../../ui/assets/FLAGS';
import {
  COLORS,
  Responsive,
  ThemeContext,
  TrivonaLoading,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui/basics';
import { chooseLanguage } from './chooseLanguage';
import { FirstPicture, HEIGHT_BELOW, SCROLLING } from './FirstPicture';
import { type Option, Selector } from './Selector';

const { rf, rh, rw } = Responsive;

const options = (country?: string): Option<LanguageId>[] => [
  { id: arabicOf(country), text: 'عربي', image: FLAGS.saudi },
  { id: ENGLISH, text: 'English', image: FLAGS.english },
];

const TITLE = 'Choose App Language';
/** The same texts as in the dictionaries, which a browser only loads after the choice. */
const nextIn = (id?: LanguageId) => (id === ENGLISH ? 'Next' : 'التالي');

const styles = StyleSheet.create({
  screen: { ...SCROLLING, flex: 1, backgroundColor: COLORS.primary.white },
  picture: { flex: 1, width: '100%', backgroundColor: COLORS.primary.orange },
  choice: {
    minHeight: HEIGHT_BELOW,
    justifyContent: 'space-between',
    paddingHorizontal: rw(24),
    paddingTop: rh(24),
    gap: rh(28),
  },
  title: {
    textAlign: 'center',
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(22),
    lineHeight: rf(36),
    color: COLORS.text.t900,
  },
});

interface Props extends Pick<ScreenProps<'SelectAppLanguage'>, 'navigation'> {
  /** Called for each selection, before the user confirms it. */
  onSelect?: () => void;
}

/** The first screen of a first start. */
export function SelectAppLanguage({ navigation, onSelect }: Props) {
  const country = useSelector(({ appState }: RootState) => appState.startupdata?.ipcountry);
  const { setRTL } = useContext(ThemeContext);
  const [isLeaving, setLeaving] = useState(false);
  const [selectedId, setSelectedId] = useState<LanguageId | undefined>(() => {
    const { alreadySelectedLanguage, selectedLanguage } = State.getAppState();
    return alreadySelectedLanguage ? selectedLanguage : undefined;
  });

  const isKept = useRef(false);
  const newest = useRef(selectedId);

  const select = (id: LanguageId) => {
    if (isKept.current) return;
    // While the texts of one language load, the user can still choose the other.
    if (id !== selectedId) setLeaving(false);
    newest.current = id;
    setSelectedId(id);
    // The choice is only stored once the user has confirmed it.
    runtime.selectedLanguage = id;
    // Browsers have to download the texts: start now, not when the next screen needs them.
    void loadLanguage(id);
    onSelect?.();
  };

  const goOn = async () => {
    if (!selectedId) return;
    setLeaving(true);
    // Nothing is stored before the texts have loaded: a user who reloads the browser tab meanwhile is asked again.
    await loadLanguage(selectedId);
    if (newest.current !== selectedId || isKept.current) return;
    isKept.current = true;
    await chooseLanguage(selectedId, setRTL);
    navigation.replace('Home');
  };

  const text = nextIn(selectedId);
  // On iPhones, the root view doesn't keep the safe area free for this screen.
  const paddingBottom = Math.max(rh(32), useSafeAreaInsets().bottom + rh(8));
  return (
    <TrivonaView style={styles.screen}>
      <FirstPicture style={styles.picture} />
      <TrivonaView style={[styles.choice, { paddingBottom }]}>
        <TrivonaView accessible accessibilityRole="header">
          <TrivonaText style={styles.title}>أختر لغة التطبيق</TrivonaText>
          <TrivonaText style={styles.title}>{TITLE}</TrivonaText>
        </TrivonaView>
        <Selector label={TITLE} data={options(country)} selectedId={selectedId} onPress={select} />
        <TrivonaView>
          <TrivonaTouchableOpacity
            buttonType="primary"
            buttonEffect="default"
            accessibilityLabel={text}
            buttonText={isLeaving ? ' ' : text}
            disabled={!selectedId || isLeaving}
            onPress={goOn}
          />
          {isLeaving && <TrivonaLoading color={COLORS.primary.orange} style={StyleSheet.absoluteFill} />}
        </TrivonaView>
      </TrivonaView>
    </TrivonaView>
  );
}
