import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getFontByDirection, loadLanguage, translate } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import type { LanguageId, RootState } from '../../store/types';
import { appScreens } from '../../ui/assets/appScreens';
import { FLAGS } from '../../ui/assets/FLAGS';
import {
  COLORS,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaLoading,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui/basics';
import { chooseLanguage } from './chooseLanguage';
import { type Option, Selector } from './Selector';

const { rf, rh, rw } = Responsive;

/** Where the Arabic of the app is the standard one. */
const STANDARD_ARABIC_COUNTRIES = ['SA', 'QA', 'KW', 'AE', 'BH'];

const options = (country: unknown): Option<LanguageId>[] => [
  { id: STANDARD_ARABIC_COUNTRIES.includes(String(country)) ? 1 : 2, text: 'عربي', image: FLAGS.saudi },
  { id: 3, text: 'English', image: FLAGS.english },
];

const NO_PICTURE = {};

const TITLE = 'Choose App Language';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.primary.white },
  picture: { flex: 1, width: '100%', backgroundColor: COLORS.primary.orange },
  choice: { paddingHorizontal: rw(24), paddingTop: rh(24), paddingBottom: rh(32), gap: rh(28) },
  title: {
    textAlign: 'center',
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(22),
    lineHeight: rf(36),
    color: COLORS.text.t900,
  },
});

/** The first screen of a first start. */
export function SelectAppLanguage({ navigation }: ScreenProps<'SelectAppLanguage'>) {
  const country = useSelector(({ appState }: RootState) => appState.startupdata?.ipcountry);
  const { setRTL } = useContext(ThemeContext);
  const [isLeaving, setLeaving] = useState(false);
  const [, showTexts] = useState<LanguageId>();
  const [selectedId, setSelectedId] = useState<LanguageId | undefined>(() => {
    const { alreadySelectedLanguage, selectedLanguage } = State.getAppState();
    return alreadySelectedLanguage ? selectedLanguage : undefined;
  });

  const select = (id: LanguageId) => {
    setSelectedId(id);
    // The button speaks it too; the choice itself is kept when the user goes on.
    runtime.selectedLanguage = id;
    // In a browser its texts have to travel: now, not when the next screen waits for them.
    void loadLanguage(id).then(() => showTexts(id));
  };

  const goOn = async () => {
    if (!selectedId) return;
    setLeaving(true);
    await Promise.all([chooseLanguage(selectedId, setRTL), loadLanguage(selectedId)]);
    navigation.replace('Home');
  };

  const text = translate('QuestionSystem.continueBtn');
  return (
    <TrivonaView style={styles.screen}>
      <TrivonaImage
        source={appScreens}
        // On a slow line its ground alone, until it is whole.
        defaultSource={NO_PICTURE}
        resizeMode="cover"
        style={styles.picture}
      />
      <TrivonaView style={styles.choice}>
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
