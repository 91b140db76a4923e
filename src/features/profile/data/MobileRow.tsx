/*
 * Shows the mobile number from the store in a box, with a button to change it, or one to add it
 * when there is none. Both buttons open the same screen and give it two callbacks, one that takes
 * the new number and one that tells of success. The row keeps no number itself: it shows the new
 * one once the store has it.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { setInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { fieldLook } from '../../../widgets/inputs/fieldLook';
import type { ScreenNavigation } from '../../../widgets/screen';
import { LabelledBox } from './LabelledBox';

const { rw } = Responsive;

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: rw(8), minHeight: 44 },
  linkText: letters('SemiBold', 15, AppColors.pumpkinOrange),
});

interface MobileRowProps {
  navigation: Pick<ScreenNavigation, 'navigate'>;
  /** Called when the new number has been stored. */
  onSuccess: () => void;
}

/** The user's mobile number. Another screen confirms and stores a new one. */
export function MobileRow({ navigation, onSuccess }: MobileRowProps) {
  // The selector ignores its argument and reads through State. It still runs at every store
  // change, and the row is drawn again when the number differs.
  const mobile = useSelector(() => State.getUserInfo().mobile);
  const change = () =>
    navigation.navigate('MobileNumberScreen', {
      onSuccess,
      // Writes the number into the stored profile, which makes the selector above return it.
      // Without this call the row would keep showing the old number.
      setMobile: (number) => void root.dispatch(setInfo({ mobile: number })),
      from: 'setting',
    });
  // The event is counted for adding a number only; the button for changing one calls change
  // directly.
  const add = () => {
    services.FacebookManager.event('mobilebutton', { from: 'setting' });
    change();
  };
  // An account that was made with its number keeps it.
  const isFixed = State.getUserInfo().reg_method === 'mobile';
  return (
    <LabelledBox label={translate('info.mobileNumber')}>
      {(box) => (
        <TrivonaView style={box}>
          {mobile ? (
            <>
              <TrivonaText style={fieldLook.text}>{mobile}</TrivonaText>
              {!isFixed && (
                <FadingButton style={styles.link} onPress={change}>
                  <TrivonaText style={styles.linkText}>{translate('info.mobileNumber.change')}</TrivonaText>
                </FadingButton>
              )}
            </>
          ) : (
            <FadingButton style={styles.link} onPress={add}>
              <SVG.PlusSVG width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange} />
              <TrivonaText style={styles.linkText}>{translate('info.mobileNumber.add')}</TrivonaText>
            </FadingButton>
          )}
        </TrivonaView>
      )}
    </LabelledBox>
  );
}
