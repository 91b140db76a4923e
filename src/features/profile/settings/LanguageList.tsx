/*
 * Shows the available languages as a group of radio buttons, each with flag, title and a mark for
 * the chosen one. It holds no selection of its own: the parent passes the chosen id and gets the
 * whole language back on a press, and the mark moves once a new id comes in.
 */
import { StyleSheet } from 'react-native';
import { type Language, languages, translate } from '../../../i18n';
import type { LanguageId } from '../../../i18n/languages';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { FLAGS } from '../../../ui/assets/FLAGS';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
/**
 * Shared by the check mark and the empty circle, so the titles keep their width when the choice
 * moves. Half of it as the radius makes the border round.
 */
const MARK = rw(24);

const styles = StyleSheet.create({
  list: { paddingVertical: rh(8), paddingHorizontal: rw(16), backgroundColor: COLORS.primary.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: rw(12), minHeight: 56 },
  pressed: { opacity: 0.6 },
  flag: { width: rw(32), height: rw(32) },
  title: { ...letters('SemiBold', 16, COLORS.text.t900), ...typography().alignStart, flex: 1 },
  circle: {
    width: MARK,
    height: MARK,
    borderWidth: 1,
    borderRadius: MARK / 2,
    borderColor: COLORS.gray.g300,
  },
});

interface LanguageListProps {
  selectedId: LanguageId;
  /**
   * Also called when the language already chosen is pressed, so the receiver has to cope with
   * that.
   */
  onChoose: (language: Language) => void;
}

export const LanguageList = ({ selectedId, onChoose }: LanguageListProps) => (
  <TrivonaView role="radiogroup" aria-label={translate('settings.app.language.text')} style={styles.list}>
    {languages.map((language) => {
      // If no language has the selected id, all lines show the empty circle.
      const isChosen = language.id === selectedId;
      return (
        <TrivonaPressable
          key={language.id}
          role="radio"
          aria-checked={isChosen}
          style={({ pressed }) => [styles.line, pressed && styles.pressed]}
          onPress={() => onChoose(language)}
        >
          <TrivonaImage source={FLAGS[language.icon as keyof typeof FLAGS]} style={styles.flag} />
          <TrivonaText style={styles.title}>{language.title}</TrivonaText>
          {isChosen ? (
            <SVG.CheckCircleSVG width={MARK} height={MARK} fill={COLORS.primary.orange} />
          ) : (
            <TrivonaView style={styles.circle} />
          )}
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);
