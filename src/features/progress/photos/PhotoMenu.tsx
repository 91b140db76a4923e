/*
 * Shows the small menu of a photo, which floats over the entry below its head. A table gives the
 * order, icons and colours of the actions; the component filters it and reports the chosen one. It
 * neither performs the action nor closes itself, so both are left to the parent.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { AppColors, generateShadow, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { Pressing } from '../../../ui/components/Pressing';

const { rh, rw } = Responsive;

/**
 * The menu is positioned absolutely, so opening it doesn't push the picture down. Its `top` puts
 * it roughly under the 44-point head.
 */
const styles = StyleSheet.create({
  menu: {
    ...generateShadow(4),
    position: 'absolute',
    zIndex: 1,
    top: rh(46),
    end: 0,
    minWidth: rw(170),
    borderRadius: rw(10),
    backgroundColor: 'white',
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: rw(10), minHeight: 48, paddingHorizontal: rw(14) },
  text: letters('SemiBold', 15, AppColors.primaryJetBlack),
  line: { height: 1, backgroundColor: '#f0f0f0' },
});

export type PhotoAction = 'share' | 'edit' | 'delete';

/**
 * Shown in this order. `color` goes to icon and text alike, which sets the deletion apart in red.
 */
const ITEMS: { action: PhotoAction; icon: IconKey; text: TextKey; color: string }[] = [
  { action: 'share', icon: 'ShareIconSVG', text: 'menu.options.share.text', color: '#1a1a1a' },
  { action: 'edit', icon: 'EditIconSVG', text: 'menu.options.edit.text', color: '#1a1a1a' },
  { action: 'delete', icon: 'Trash', text: 'menu.options.delete.text', color: AppColors.red500 },
];

interface PhotoMenuProps {
  /** False for photos after a workout, whose weight is the profile's. */
  hasEdit: boolean;
  onChoose: (action: PhotoAction) => void;
}

/**
 * Filtering comes before `map`, so `place` counts the shown items: without 'edit', 'delete' moves
 * from place 2 to 1, and the two items have one line between them.
 */
export const PhotoMenu = ({ hasEdit, onChoose }: PhotoMenuProps) => (
  <TrivonaView style={styles.menu}>
    {ITEMS.filter(({ action }) => hasEdit || action !== 'edit').map(
      ({ action, icon, text, color }, place) => {
        const Icon = SVG[icon];
        return (
          <Fragment key={action}>
            {place > 0 && <TrivonaView style={styles.line} />}
            <Pressing style={styles.item} onPress={() => onChoose(action)}>
              <Icon width={rw(18)} height={rw(18)} fill={color} />
              <TrivonaText style={[styles.text, { color }]}>{translate(text)}</TrivonaText>
            </Pressing>
          </Fragment>
        );
      },
    )}
  </TrivonaView>
);
