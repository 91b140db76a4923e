/*
 * Draws the identity form without keeping any answer: the values come in with identity, and an
 * edit goes out through change as a part that holds just the edited key. The ID and the mobile
 * number pass through toEnDigit on the way, because the checks use \d, which in JavaScript matches
 * only 0 to 9. The new value comes back through identity and is judged in the next render. A
 * refusal by the service is shown at the ID field, whichever answer it is about.
 */
import { StyleSheet } from 'react-native';
import { toEnDigit, translate } from '../../../i18n';
import { Responsive, TrivonaImage, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { CheckedField } from './CheckedField';
import { GovernoratePicker } from './GovernoratePicker';
import { type Identity, isValid } from './identity';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  form: { gap: rh(16) },
  card: { alignSelf: 'center', width: rw(220), height: rh(130) },
});

interface NationalIdProps {
  identity: Identity;
  /**
   * The receiver has to merge the part into the answers it holds; replacing them would lose the ID
   * number when the name is edited.
   */
  change: (part: Partial<Identity>) => void;
  /** Why the service has refused the answers. */
  error?: string;
}

/** The form for ID number, name, mobile number and governorate. */
export function NationalId({ identity, change, error }: NationalIdProps) {
  // Only city can be undefined, which means that nothing was picked yet.
  const { nationalId, userName, mobile, city } = identity;
  return (
    <TrivonaView style={styles.form}>
      <TrivonaImage source={IMAGES.national_ID as number} resizeMode="contain" style={styles.card} />
      <CheckedField
        value={nationalId}
        placeholder={translate('palmora.challengEntreID')}
        keyboardType="numeric"
        maxLength={14}
        isValid={isValid.nationalId(nationalId)}
        error={translate('palmora.challenge.errorID')}
        refusal={error}
        onChangeText={(text) => change({ nationalId: toEnDigit(text) })}
      />
      <CheckedField
        value={userName}
        label={translate('specialuser.SignupWithEmail.inputs.name')}
        placeholder={translate('specialuser.inputs.namePlaceHolder')}
        maxLength={45}
        isValid={isValid.userName(userName)}
        error={translate('palmora.challenge.errorName')}
        onChangeText={(text) => change({ userName: text })}
      />
      <CheckedField
        value={mobile}
        label={translate('Profile.ContactSupport.inputs.mobile')}
        placeholder="01XXXXXXXXX"
        keyboardType="numeric"
        maxLength={11}
        isValid={isValid.mobile(mobile)}
        error={translate('palmora.challenge.mobile')}
        onChangeText={(text) => change({ mobile: toEnDigit(text) })}
      />
      <GovernoratePicker city={city} setCity={(chosen) => change({ city: chosen })} />
    </TrivonaView>
  );
}
