/*
 * Draws one or two round buttons and passes their taps to the `photo` object from `usePhoto`,
 * which holds the state. `photo.upload` decides what can be pressed. While it is undefined, both
 * buttons work; once it has a value, the photo can't be added to the progress photos again. At
 * 'done' the plus becomes a check mark, and choosing another photo is blocked too.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import type { usePhoto } from './usePhoto';

const { rh, rw } = Responsive;
/**
 * Width and height of a circle, and twice its radius. The text may take up 80 % of it, which keeps
 * its lines away from the round edge.
 */
const SIZE = rw(120);

const styles = StyleSheet.create({
  // Takes the space above the texts, whatever their height.
  root: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(16),
    paddingTop: rh(60),
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(4),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, .5)',
    backgroundColor: 'rgba(0, 0, 0, .45)',
  },
  text: { ...letters('SemiBold', 12, '#fff'), maxWidth: SIZE * 0.8, textAlign: 'center' },
  off: { opacity: 0.5 },
});

interface CircleProps {
  icon: IconKey;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * A disabled circle stays in its place at half opacity, so the other one doesn't move.
 */
function Circle({ icon, text, disabled, onPress }: CircleProps) {
  const Icon = SVG[icon];
  return (
    <FadingButton disabled={disabled} style={[styles.circle, disabled && styles.off]} onPress={onPress}>
      <Icon width={rw(28)} height={rw(28)} fill="#fff" />
      <TrivonaText style={styles.text}>{text}</TrivonaText>
    </FadingButton>
  );
}

/** Buttons that put the user's photo behind the celebration and, for members, add it to their progress photos. */
export const PhotoControls = ({ photo }: { photo: ReturnType<typeof usePhoto> }) => (
  <TrivonaView style={styles.root}>
    {State.isPremiumUser() && (
      <Circle
        icon={photo.upload === 'done' ? 'CheckIconSvg' : 'PlusSVG'}
        text={translate('share.celebration.add.to.my.progress.text')}
        disabled={photo.upload !== undefined}
        onPress={() => void photo.addToProgress()}
      />
    )}
    <Circle
      icon="CameraSVG"
      text={translate('share.celebration.add.image.text', true)}
      disabled={photo.upload === 'done'}
      onPress={photo.choose}
    />
  </TrivonaView>
);
