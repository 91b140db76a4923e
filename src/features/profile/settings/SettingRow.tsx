/*
 * Draws one entry of a settings list, either as a section header or as a pressable row. The icon
 * name decides: "break" gives the header, and other names are looked up in the table of drawings.
 * A row runs from icon and title to an optional badge with the current value and a chevron at the
 * end.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { COLORS, letters, Responsive, ThemeContext, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;
const { alignStart } = typography();

/**
 * The keys are also the allowed values of the icon prop, so a new entry here can be used at once
 * and a removed one breaks its callers at compile time. "break" must stay out of the table, since
 * it is caught before the lookup.
 */
const ICONS = {
  user_avatar_settings: SVG.UserSettings,
  cup: SVG.CupSettings,
  notifications: SVG.NotificationSettings,
  settings: SVG.SettingsSettings,
  gift: SVG.GiftSettings,
  biceps: SVG.ArmSettings,
  meal: SVG.nutrationSettings,
  language: SVG.LangSettings,
  rate: SVG.StarSettings,
  faq: SVG.QuestionsSettings,
  book: SVG.BookSettings,
  lock: SVG.LockSettings,
  support: SVG.CallSettings,
  'left-chevron': SVG.ChevronLeftSVG,
  logout: SVG.LogoutSVG,
  rectangle: SVG.RectangleSVG,
};

/**
 * The title takes the free width through flex: 1, which pushes badge and chevron to the end of the
 * row.
 */
const styles = StyleSheet.create({
  header: { ...letters('Bold', 14, COLORS.text.t500), ...alignStart, marginTop: rh(20), marginBottom: rh(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: 52,
    paddingVertical: rh(8),
    paddingHorizontal: rw(16),
  },
  icon: { alignItems: 'center', justifyContent: 'center', width: rw(25), height: rw(25) },
  title: { ...letters('Bold', 15, COLORS.text.t900), ...alignStart, flex: 1 },
  badge: {
    paddingVertical: rh(2),
    paddingHorizontal: rw(10),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  value: letters('SemiBold', 13, COLORS.orange.o600),
});

export interface SettingRowProps {
  title: string;
  /** "break" makes the row the header of a section. */
  icon: keyof typeof ICONS | 'break';
  /**
   * Has no effect on a header, and neither does text. A row without it is still drawn as a button.
   */
  onPress?: () => void;
  /** The current value. */
  text?: string;
  /** The style of the title, if the row is a header. */
  styleSettingRow?: StyleProp<TextStyle>;
}

export function SettingRow({ title, icon, onPress, text, styleSettingRow }: SettingRowProps) {
  const { common } = use(ThemeContext);
  // Returning here also narrows the type of icon to the keys of ICONS, which the lookup below
  // needs.
  if (icon === 'break')
    return (
      <TrivonaText accessibilityRole="header" style={[styles.header, styleSettingRow]}>
        {title}
      </TrivonaText>
    );
  // The capital letter is required: JSX takes a lowercase name for a built-in element instead of a
  // variable.
  const Icon = ICONS[icon];
  return (
    <FadingButton style={styles.row} onPress={onPress}>
      <TrivonaView style={styles.icon}>
        <Icon width={rw(22)} height={rw(22)} />
      </TrivonaView>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      {text !== undefined && (
        <TrivonaView style={styles.badge}>
          <TrivonaText style={styles.value}>{text}</TrivonaText>
        </TrivonaView>
      )}
      <TrivonaView style={common.reverse}>
        <SVG.ChevronLeftSVG width={rw(16)} height={rw(16)} fill={COLORS.text.t400} />
      </TrivonaView>
    </FadingButton>
  );
}
