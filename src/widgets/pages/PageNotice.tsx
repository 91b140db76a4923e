import { StyleSheet } from 'react-native';
import { FontFamilies } from '../../i18n';
import { AppColors, Responsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../../ui';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(24),
    padding: rw(32),
    backgroundColor: AppColors.fullwhite,
  },
  text: {
    textAlign: 'center',
    fontFamily: FontFamilies.CairoSemiBold,
    fontSize: rf(17),
    color: AppColors.semiBlack,
  },
  button: { minWidth: rw(200) },
});

interface PageNoticeProps {
  text: string;
  button?: string;
  onPress?: () => void;
}

/** Stands where a page can't be shown. */
export const PageNotice = ({ text, button, onPress }: PageNoticeProps) => (
  <TrivonaView style={styles.root}>
    <TrivonaText style={styles.text}>{text}</TrivonaText>
    {button && (
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={button}
        style={styles.button}
        onPress={onPress}
      />
    )}
  </TrivonaView>
);
