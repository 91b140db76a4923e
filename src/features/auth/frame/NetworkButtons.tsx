import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { Responsive, TrivonaView } from '../../../ui';
import { AuthButton, type AuthButtonProps, isOffered, type SocialNetwork } from '../parts';
import { OrLine } from './OrLine';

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

type Way = [network: SocialNetwork, title: TextKey, onPress: () => void];

/** One wide button for each social network, in the order given. `or` leads on to what follows them. */
export function NetworkButtons({ ways, or }: { ways: Way[]; or?: string | false }) {
  const offered = ways.filter(([network]) => isOffered(network));
  if (!offered.length) return null;
  return (
    <>
      <TrivonaView style={styles.list}>
        {offered.map(([network, title, onPress]) => (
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
      {or && <OrLine text={or} />}
    </>
  );
}
