/*
 * Presents the program found for the user on a background picture, with its target label, its name
 * and two reasons for it. Picture and target come from getCardInfo, and the name from State. The
 * button flags decide whether a row with a back or close button stands on top, and with it where
 * the target label goes. Going back returns to the previous screen, while closing is logged and
 * leads to the tabs.
 */
import { memo, type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store';
import {
  AppColors,
  CardContainer,
  ImageWithCaching,
  LabelText,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { goBack, type ScreenNavigation } from '../../../widgets/screen';
import { getCardInfo } from './programCard';

const { rh, rw } = Responsive;
const text = typography();

/**
 * The negative margin of button cancels its padding. The area that reacts to a press grows by
 * rw(12) on each side, while the icon stays in line with the content below.
 */
const styles = StyleSheet.create({
  flat: { borderRadius: 0 },
  content: { gap: rh(8), padding: rw(16), paddingBottom: rh(40) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { padding: rw(12), margin: -rw(12) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    paddingEnd: rw(10),
    borderWidth: 1,
    borderRadius: rw(14),
    borderColor: AppColors.pumpkinOrange,
  },
  lock: { padding: rw(6), borderRadius: rw(14), backgroundColor: AppColors.pumpkinOrange },
  special: letters('Bold', 12, 'white'),
  name: { ...letters('Bold', 24, 'white'), ...text.alignStart },
  heading: { ...letters('SemiBold', 14, 'white'), ...text.alignStart },
  reason: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  circle: { padding: rw(5), borderRadius: rw(12), backgroundColor: 'white' },
  reasonText: { flex: 1, ...letters('Regular', 13, 'white'), ...text.alignStart },
  turned: { transform: [{ rotate: '130deg' }] },
});

interface ReasonProps {
  icon: IconKey;
  /**
   * Turns the whole white circle by 130 degrees. As its outline is round, only the icon inside
   * looks turned.
   */
  isTurned?: boolean;
  words: TextKey;
}

/**
 * One line of the explanation: an icon in a white circle and a text that takes the remaining
 * width.
 */
function Reason({ icon, isTurned, words }: ReasonProps) {
  const Icon = SVG[icon];
  return (
    <TrivonaView style={styles.reason}>
      <TrivonaView style={[styles.circle, isTurned && styles.turned]}>
        <Icon width={rw(14)} height={rw(14)} fill={AppColors.semiBlack} />
      </TrivonaView>
      <TrivonaText style={styles.reasonText}>{translate(words)}</TrivonaText>
    </TrivonaView>
  );
}

interface TopRowProps {
  icon: IconKey;
  /**
   * Read out by screen readers, since the button has an icon but no visible text.
   */
  label: TextKey;
  onPress: () => void;
  /**
   * Put at the far end of the row, opposite the button.
   */
  children: ReactNode;
}

/**
 * Gives the back and close buttons the same layout, so they differ only in icon, label and action.
 */
function TopRow({ icon, label, onPress, children }: TopRowProps) {
  // The theme's reverse style goes on the icon alone, and the children stay as they are.
  const { common } = use(ThemeContext);
  const Icon = SVG[icon];
  return (
    <TrivonaView style={styles.row}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate(label)}
        style={styles.button}
        onPress={onPress}
      >
        <TrivonaView style={common.reverse}>
          <Icon width={rw(24)} height={rw(24)} fill="white" />
        </TrivonaView>
      </TrivonaPressable>
      {children}
    </TrivonaView>
  );
}

interface PremiumProgramCardProps {
  /** As wide as the cards of the home tab. */
  inLanding?: boolean;
  /** Without round corners. */
  flatCard?: boolean;
  navigation: ScreenNavigation;
  /** Without this, neither of the two buttons is shown. */
  withBackBtnPlaceHolder?: boolean;
  /**
   * Needs withBackBtnPlaceHolder as well. This flag alone already takes the target label out of
   * the pill's row, but the row on top that would show it isn't drawn then.
   */
  withBackBtn?: boolean;
  /**
   * Follows the same rule as withBackBtn. Set only one of them: with both, two top rows appear,
   * each with the target label.
   */
  withCloseBtn?: boolean;
}

/** The program that was found for somebody without a membership. */
export const PremiumProgramCard = memo((props: PremiumProgramCardProps) => {
  // memo compares the props only. The picture, target and name are read during render and aren't
  // props, so a change in them alone doesn't make this component render again.
  const {
    inLanding = false,
    flatCard,
    navigation,
    withBackBtnPlaceHolder,
    withBackBtn,
    withCloseBtn,
  } = props;
  const { image, programTargetText } = getCardInfo();
  // Built once and placed either in the top row or beside the pill. Without a target text nothing
  // is translated, and the label gets the empty value.
  const target = <LabelText text={programTargetText && translate(programTargetText)} />;

  // Unlike the back button, this leads to the tabs whatever screen came before. The event is
  // reported first.
  function close(): void {
    services.FacebookManager.event('Closecustomprogpopup');
    navigation.navigate('Tabbed');
  }

  return (
    <CardContainer landing={inLanding} style={flatCard && styles.flat}>
      <ImageWithCaching background withoutDefault resizeMode="cover" source={image}>
        <TrivonaView style={styles.content}>
          {withBackBtnPlaceHolder && withBackBtn && (
            <TopRow icon="BackArrow" label="screen.back" onPress={() => goBack(navigation)}>
              {target}
            </TopRow>
          )}
          {withBackBtnPlaceHolder && withCloseBtn && (
            <TopRow icon="CloseWhiteIconSVG" label="screen.close" onPress={close}>
              {target}
            </TopRow>
          )}
          <TrivonaView style={styles.row}>
            <TrivonaView style={styles.pill}>
              <TrivonaView style={styles.lock}>
                <SVG.LockSVG width={rw(12)} height={rw(12)} fill="white" />
              </TrivonaView>
              <TrivonaText style={styles.special}>
                {translate('PremiumProgramCard.specialProgram')}
              </TrivonaText>
            </TrivonaView>
            {!withBackBtn && !withCloseBtn && target}
          </TrivonaView>
          <TrivonaText style={styles.name}>{State.getPremiumProgramName()}</TrivonaText>
          <TrivonaText style={styles.heading}>
            {translate('PremiumProgramCard.programDesignedOn')}
          </TrivonaText>
          <Reason icon="PrefManNewSVG" words="PremiumProgramCard.programDesignedOn.item1" />
          <Reason isTurned icon="DumbellIcon" words="PremiumProgramCard.programDesignedOn.item2" />
        </TrivonaView>
      </ImageWithCaching>
    </CardContainer>
  );
});
