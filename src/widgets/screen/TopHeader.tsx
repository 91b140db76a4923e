import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { FontFamilies, type TextKey, translate } from '../../i18n';
import {
  AppColors,
  type PictureSource,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { featureParts } from '../featureParts';
import { goBack as leave, type ScreenNavigation } from './goBack';

const { rf, rh, rw } = Responsive;

/** Makes the touch area larger than the icon. */
const MARGIN = rw(12);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { flexDirection: 'row', alignItems: 'center' },
  button: { paddingVertical: rh(18.5), paddingHorizontal: MARGIN, marginHorizontal: -MARGIN },
  empty: { height: rw(24) + rh(37) },
  pressed: { opacity: 0.5 },
  icon: { width: rw(24), height: rw(24) },
  titleLayer: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: {
    textAlign: 'center',
    fontFamily: FontFamilies.CairoBold,
    fontSize: rf(17),
    color: AppColors.semiBlack,
  },
  picture: { width: rw(100), height: rh(24) },
  support: { marginStart: rw(16) },
});

interface IconButtonProps {
  icon: IconKey;
  label: TextKey;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

function IconButton({ icon, label, style, onPress }: IconButtonProps) {
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={style}>
        <Icon width={rw(24)} height={rw(24)} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

export interface TopHeaderProps {
  navigation?: ScreenNavigation;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown when there is no title. */
  titleAsImage?: PictureSource;
  headerStyle?: StyleProp<ViewStyle>;
  /** Shows a button to the settings instead of the back button and `headerRightSide`. */
  withSetting?: boolean;
  /** If false, the back button is a cross instead of an arrow. */
  withBackIcon?: boolean;
  /** Hides the back button, but keeps its space. */
  withoutRightIcon?: boolean;
  /** If false, the back button only calls `onClose`. */
  goBack?: boolean;
  /** Called when the back button is pressed, after going back. */
  onClose?: () => void;
  /** Shown after the back button, at the start of the row. That is the right side in Arabic only. */
  headerRightSide?: ReactNode;
  withNotificationCenterBtn?: boolean;
  /** Shown at the end of the row, instead of the support button. */
  headerLeftSide?: ReactNode;
  withSupport?: boolean;
}

function BackControl(props: TopHeaderProps) {
  const { navigation, withBackIcon = true, withoutRightIcon, goBack, onClose } = props;
  const { common } = use(ThemeContext);
  const press = () => {
    if (goBack !== false && navigation) leave(navigation);
    onClose?.();
  };
  if (withoutRightIcon) return <TrivonaView style={[styles.button, styles.empty]} />;
  if (!withBackIcon) return <IconButton icon="CloseIconSVG" label="screen.close" onPress={press} />;
  return <IconButton icon="BackArrow" label="screen.back" style={common.reverse} onPress={press} />;
}

export function TopHeader(props: TopHeaderProps) {
  const { navigation, title, titleAsImage, headerLeftSide, withNotificationCenterBtn, withSupport } = props;
  const { NotificationCenterBtn, Support } = featureParts;
  // The same on both sides, so that a long title stays in the middle and clear of the buttons.
  const paddingHorizontal = rw(withNotificationCenterBtn && (withSupport || headerLeftSide) ? 76 : 36);
  return (
    <TrivonaView style={[styles.row, props.headerStyle]}>
      {Boolean(title) && (
        <TrivonaView style={[styles.titleLayer, { paddingHorizontal }]}>
          <TrivonaText accessibilityRole="header" numberOfLines={1} style={[styles.title, props.titleStyle]}>
            {title}
          </TrivonaText>
        </TrivonaView>
      )}
      {props.withSetting ? (
        <IconButton
          icon="Settings"
          label="screen.settings"
          onPress={() => navigation?.navigate('Settings')}
        />
      ) : (
        <TrivonaView style={styles.side}>
          <BackControl {...props} />
          {props.headerRightSide}
        </TrivonaView>
      )}
      {!title && Boolean(titleAsImage) && (
        <TrivonaImage source={titleAsImage} resizeMode="contain" style={styles.picture} />
      )}
      <TrivonaView style={styles.side}>
        {withNotificationCenterBtn && <NotificationCenterBtn navigation={navigation} />}
        {headerLeftSide ||
          (withSupport ? (
            <Support navigation={navigation} style={styles.support} />
          ) : (
            <TrivonaView style={styles.icon} />
          ))}
      </TrivonaView>
    </TrivonaView>
  );
}
