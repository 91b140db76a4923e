import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { direction } from '../../platform/direction';
import { TrivonaText } from '../wrappers/TrivonaText';
import { popupContainerStyles as styles } from './popupContainerStyles';
import { WindowTitle } from './WindowTitle';

export interface PopupHeaderProps {
  title?: string;
  subTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** Returns an icon beside the title. */
  renderIcon?: () => ReactNode;
  /** "right" puts the icon before the title in the reading direction, anything else on the left in every language. */
  iconPlace?: string;
  /** The round close or back button. */
  children?: ReactNode;
}

export function PopupHeader(props: PopupHeaderProps) {
  const { title, subTitle, renderIcon, iconPlace = 'right', children } = props;
  const icon = renderIcon && <View style={styles.icon}>{renderIcon()}</View>;
  const isFirst = iconPlace === 'right' || !direction.isRightToLeft();
  return (
    <View style={styles.header}>
      {children}
      <View style={[styles.titleBlock, props.titleContainerStyle]}>
        <View style={styles.titleRow}>
          {isFirst && icon}
          <WindowTitle style={[styles.title, props.titleStyle]}>{title}</WindowTitle>
          {!isFirst && icon}
        </View>
        {Boolean(subTitle) && (
          <TrivonaText style={[styles.subTitle, props.subTitleStyle]}>{subTitle}</TrivonaText>
        )}
      </View>
    </View>
  );
}
