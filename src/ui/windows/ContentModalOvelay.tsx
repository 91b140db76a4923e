import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppColors } from '../AppColors';
import { letters } from '../components/letters';
import { StickyBottomButton } from '../components/StickyBottomButton';
import { rh, rw } from '../Responsive';
import { TrivonaText } from '../wrappers/TrivonaText';
import { OverlaySheet } from './OverlaySheet';

const styles = StyleSheet.create({
  band: {
    paddingVertical: rh(14),
    paddingHorizontal: rw(16),
    backgroundColor: AppColors.newDesignBackgroundColor,
  },
  title: { ...letters('Bold', 17, '#607084'), textAlign: 'center' },
  // The button is almost as wide as the window, but the parent may be narrower.
  button: { marginVertical: rh(16), paddingHorizontal: 10 },
});

interface ContentModalOvelayProps {
  show?: boolean;
  /** Without it nothing shows. */
  model?: { title?: string; ok?: string } | null;
  children: () => ReactNode;
  /** Called when the sheet is mounted, shown or not. */
  onShow?: () => void;
  onClose?: () => void;
  onOk?: (result: object) => void;
}

/** A sheet over its parent with the caller's content and one button. */
export function ContentModalOvelay(props: ContentModalOvelayProps) {
  const { show, model, children, onShow, onClose, onOk } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    onShow?.();
  }, []);
  const isShown = Boolean(show && model);
  return (
    <OverlaySheet isShown={isShown} label={model?.title} onClose={onClose}>
      <View style={styles.band}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {model?.title}
        </TrivonaText>
      </View>
      {isShown && children()}
      <StickyBottomButton
        text={model?.ok}
        bgColor={AppColors.pumpkinOrange}
        textColor="white"
        containerStyle={styles.button}
        onPress={() => onOk?.({})}
      />
    </OverlaySheet>
  );
}
