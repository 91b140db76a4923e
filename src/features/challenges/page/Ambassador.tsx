import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getLang } from '../../../helpers/texts';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { Responsive, TrivonaImage } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { VideoPopUp } from '../../../widgets/workouts/VideoPopUp';

const { rh, rw, scheight } = Responsive;

/** Width to height of the four pictures. */
const SHAPE = 796 / 370;

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', marginTop: rh(12) },
  // Otherwise browsers use the height of the image file.
  picture: { width: '100%', height: 'auto', aspectRatio: SHAPE, borderRadius: rw(16) },
});

/** Paths on the content host. */
const CLIPS = {
  male: 'elements/challenges/ambassador_male.mp4',
  female: 'elements/challenges/ambassador_female.mp4',
};

/** Opens a greeting by the public figure whose challenge it is. */
export function Ambassador() {
  const [isPlaying, setPlaying] = useState(false);
  const isMale = State.getUserGender() === 'male';
  const picture = IMAGES[`KnowTobrin${isMale ? 'Male' : 'Female'}${getLang() === 'ar' ? 'Ar' : 'En'}`];
  return (
    <>
      <FadingButton
        accessibilityLabel={translate('challenge.ambassador', true)}
        style={styles.button}
        onPress={() => {
          services.FacebookManager.event('challenge_know_ambassador');
          setPlaying(true);
        }}
      >
        <TrivonaImage source={picture as number} resizeMode="contain" style={styles.picture} />
      </FadingButton>
      {isPlaying && (
        <VideoPopUp
          status
          auto_play
          video={{ link: isMale ? CLIPS.male : CLIPS.female }}
          resizeMode="none"
          videoHeight={scheight * 0.6}
          ratio={1}
          close={() => setPlaying(false)}
        />
      )}
    </>
  );
}
