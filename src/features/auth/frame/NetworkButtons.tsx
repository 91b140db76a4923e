import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { device } from '../../../platform/device';
import { services } from '../../../runtime/services';
import { Responsive, TrivonaView } from '../../../ui';
import { AuthButton, type AuthButtonProps, type SocialNetwork } from '../parts';

const { rh } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(12) },
  button: { marginHorizontal: 0 },
  bordered: { borderWidth: 1, borderColor: '#DFDFDF' },
});

const LOOKS: Record<SocialNetwork, AuthButtonProps> = {
  google: { buttonColor: '#fff', titleColor: '#000', style: styles.bordered },
  apple: { buttonColor: '#000' },
  facebook: { buttonColor: '#4564A4' },
  twitter: { buttonColor: '#2AA9E0' },
};

/** Whether the network's sign-in works on this phone. */
const isOffered = (network: SocialNetwork): boolean => {
  if (network === 'google') return !services.hasHMS();
  return network !== 'apple' || device.platform === 'ios';
};

type Way = [network: SocialNetwork, title: TextKey, onPress: () => void];

/** One wide button for each social network, in the order given. */
export const NetworkButtons = ({ ways }: { ways: Way[] }) => (
  <TrivonaView style={styles.list}>
    {ways
      .filter(([network]) => isOffered(network))
      .map(([network, title, onPress]) => (
        <AuthButton
          key={network}
          icon={network}
          buttonTitle={translate(title)}
          {...LOOKS[network]}
          style={[styles.button, LOOKS[network].style]}
          onPress={onPress}
        />
      ))}
  </TrivonaView>
);
