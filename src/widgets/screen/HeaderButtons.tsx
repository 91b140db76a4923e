/*
 * Two buttons for the header of a tab, both without state: one draws an icon picked by its key,
 * the other a text with an edit icon and, on request, a dot. Each dims while it is pressed and
 * passes the press straight to the caller.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';

const { rw } = Responsive;

/**
 * The other measures of the dot follow from this one. With 8, its radius is 4 and it stands out 4
 * over the top and the end of its parent, so its centre lies on the corner of the icon.
 */
const DOT = 8;

const styles = StyleSheet.create({
  icon: { paddingVertical: 12, paddingHorizontal: rw(7) },
  pressed: { opacity: 0.5 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 12 },
  editText: letters('Bold', 14, AppColors.pumpkinOrange),
  dot: {
    position: 'absolute',
    top: -DOT / 2,
    end: -DOT / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: AppColors.pumpkinOrange,
  },
});

interface HeaderButtonProps {
  icon: IconKey;
  label: TextKey;
  onPress: () => void;
  /**
   * Puts the theme's `reverse` style on the view around the icon, not on the button, so the
   * padding and the touch area stay as they are.
   */
  isMirrored?: boolean;
}

/** An icon button at the start of a tab's header, for example for help. */
export function HeaderButton({ icon, label, onPress, isMirrored }: HeaderButtonProps) {
  const { common } = use(ThemeContext);
  // JSX takes a lower-case tag for a built-in element, so the looked-up component needs a
  // capitalised name.
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={isMirrored && common.reverse}>
        <Icon width={rw(22)} height={rw(22)} fill={AppColors.semiBlack} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

interface EditButtonProps {
  onPress: () => void;
  /** Marks something new in the settings. */
  hasDot?: boolean;
}

/** Opens the settings of a program, from the end of a tab's header. */
export const EditButton = ({ onPress, hasDot }: EditButtonProps) => (
  <TrivonaPressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
    onPress={onPress}
  >
    <TrivonaText style={styles.editText}>{translate('Workouts.header.settings.text')}</TrivonaText>
    <TrivonaView>
      <SVG.EditIcon width={rw(16)} height={rw(16)} fill={AppColors.pumpkinOrange} />
      {hasDot && <TrivonaView style={styles.dot} />}
    </TrivonaView>
  </TrivonaPressable>
);
