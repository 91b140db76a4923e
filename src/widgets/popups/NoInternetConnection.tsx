/*
 * Shows a dialog on the `offline` layer with a title, an explanation and one button. The caller
 * owns the visibility: it passes `isVisible`, and a press on the button comes back through
 * `onPress`. No state is kept here, so the dialog stays until the caller changes the prop.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { COLORS, Responsive, TrivonaModal, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { ActionBtn } from '../../ui/components/ActionBtn';
import { letters } from '../../ui/components/letters';
import { popupButton } from './popupButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginHorizontal: rw(32),
    padding: rw(24),
    borderRadius: rw(20),
    backgroundColor: COLORS.primary.white,
  },
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    marginTop: rh(12),
    marginBottom: rh(4),
    textAlign: 'center',
  },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
});

interface NoInternetConnectionProps {
  /**
   * Left out, it counts as false, and the dialog stays hidden.
   */
  isVisible?: boolean;
  /** The only way to close the dialog: the caller has to hide it. */
  onPress?: () => void;
  /**
   * Replaces the standard explanation. That one is used just for an absent value, so an empty
   * string leaves the text blank.
   */
  noInternetDescription?: string;
}

/** Says that what the user asked for needs the internet. */
export function NoInternetConnection(props: NoInternetConnectionProps) {
  const { isVisible = false, onPress } = props;
  // Serves twice, as the heading and as the label of the dialog, so that both say the same.
  const title = translate('no.internet.connection.popup.title.text');
  return (
    <TrivonaModal isVisible={isVisible} layer="offline" label={title}>
      <TrivonaView style={styles.card}>
        <SVG.NoWifiLargeSVG width={rw(72)} height={rw(72)} />
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {title}
        </TrivonaText>
        <TrivonaText style={styles.text}>
          {props.noInternetDescription ?? translate('internet.not.connected.desc.text', true)}
        </TrivonaText>
        <ActionBtn
          text={translate('no.internet.connection.popup.btn.text')}
          style={popupButton}
          onPress={() => onPress?.()}
        />
      </TrivonaView>
    </TrivonaModal>
  );
}
