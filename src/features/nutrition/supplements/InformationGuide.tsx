/*
 * Draws a white card with a help icon, a line of text and a chevron, and calls `faq` when it is
 * pressed. It knows no address itself: the caller decides what opens.
 */
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

/**
 * `flex: 1` on the text takes the free width and so pushes the chevron to the far edge. The height
 * is a minimum, which lets the card grow with a longer translation.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: rh(60),
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderColor: '#e5e5e5',
    borderRadius: rw(12),
    backgroundColor: 'white',
  },
  text: { flex: 1, ...letters('SemiBold', 15, '#383838'), ...typography().alignStart },
});

/** Opens a page with questions and answers. */
export const InformationGuide = memo(({ faq }: { faq: () => void }) => {
  // Read from the context, so a new theme value redraws the card even though `memo` sees the same
  // `faq`.
  const { common } = use(ThemeContext);
  return (
    <FadingButton accessibilityRole="link" style={styles.card} onPress={faq}>
      <SVG.HelpIconSVG width={rw(24)} height={rw(24)} fill={AppColors.pumpkinOrange} />
      <TrivonaText style={styles.text}>{translate('Nutrition.InformationGuide.text')}</TrivonaText>
      <TrivonaView style={common.reverse}>
        <SVG.ChevronLeftSVG width={rw(16)} height={rw(16)} fill="#383838" />
      </TrivonaView>
    </FadingButton>
  );
});
