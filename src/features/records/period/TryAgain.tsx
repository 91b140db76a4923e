import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { TrivonaTouchableOpacity, TrivonaView } from '../../../ui';

const styles = StyleSheet.create({ place: { padding: 24, alignItems: 'center' } });

/** In place of figures that didn't come. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => (
  <TrivonaView style={styles.place}>
    <TrivonaTouchableOpacity
      buttonType="secondary"
      buttonEffect="default"
      buttonText={translate('navigation.tryAgain', true)}
      onPress={onPress}
    />
  </TrivonaView>
);
