import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, Responsive, ThemeContext, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';

const { rh, rw } = Responsive;

const SIDE = Math.max(rw(48), 44);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingHorizontal: rw(8),
    paddingVertical: rh(8),
  },
  side: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: { ...letters('Bold', 17, AppColors.semiBlack), flex: 1, textAlign: 'center' },
});

/** Any other kind leaves the side empty. */
const KINDS = {
  back: { Icon: SVG.BackArrow, label: 'screen.back' },
  qrCode: { Icon: SVG.QrCodeIcon, label: 'qrcode.scan' },
} as const;

function Side({ kind, onPress }: { kind: string; onPress?: () => void }) {
  const { common } = use(ThemeContext);
  const { Icon, label } = KINDS[kind as keyof typeof KINDS] ?? {};
  if (!Icon) return <TrivonaView style={styles.side} />;
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      style={({ pressed }) => [styles.side, common.reverse, pressed && styles.pressed]}
      onPress={() => onPress?.()}
    >
      <Icon width={rw(24)} height={rw(24)} />
    </TrivonaPressable>
  );
}

export interface SecondaryHeaderProps {
  startSide?: 'back' | 'qrCode' | (string & {});
  endSide?: 'back' | 'qrCode' | (string & {});
  /** Shown instead of the logo. */
  centerTitle?: string;
  startSidePress?: () => void;
  endSidePress?: () => void;
  hideEndSide?: boolean;
}

/** Header of the newer sign-in and sign-up screens. */
export const SecondaryHeader = memo((props: SecondaryHeaderProps) => (
  <TrivonaView style={styles.row}>
    <Side kind={props.startSide ?? 'back'} onPress={props.startSidePress} />
    {props.centerTitle ? (
      <TrivonaText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {props.centerTitle}
      </TrivonaText>
    ) : (
      <SVG.TrivonaIconSVG width={rw(110)} height={rh(28)} />
    )}
    <Side kind={props.hideEndSide ? '' : (props.endSide ?? 'qrCode')} onPress={props.endSidePress} />
  </TrivonaView>
));
