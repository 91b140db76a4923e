import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../../api/settings';
import { translate } from '../../../i18n';
import { QrScanner } from '../../../platform/QrScanner';
import {
  COLORS,
  FailPopup,
  ModalContainer,
  Responsive,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { letters } from '../../../ui/components/letters';
import { TestCodes } from './TestCodes';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  dialog: { width: '90%' },
  content: { gap: rh(12), paddingHorizontal: rw(8), paddingBottom: rh(12) },
  title: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'center' },
  camera: {
    width: '100%',
    aspectRatio: 1,
    justifyContent: 'center',
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g900,
  },
  asking: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray.g900,
  },
  missing: { ...letters('Regular', 15, '#fff'), padding: rw(24), textAlign: 'center' },
});

/** What the scanner reports: `data` is the text in the code. */
export interface QrRead {
  data: string;
}

interface QRCodeProps {
  active?: boolean;
  onSuccess?: (read: QrRead) => void;
  onClose?: () => void;
  /** The last code was invalid: tells the user, then scans again. */
  fails?: boolean;
  onFailFinish?: () => void;
}

/** Scans a partner's QR code with the camera, one at a time. */
export const QRCode = (props: QRCodeProps) => (props.active ? <Scanner {...props} /> : null);

function Scanner({ onSuccess, onClose, fails, onFailFinish }: QRCodeProps) {
  const [isReading, setReading] = useState(true);
  const [hasCamera, setCamera] = useState(true);
  const take = (data: string) => {
    if (!isReading) return;
    setReading(false);
    onSuccess?.({ data });
  };
  const readAgain = () => {
    setReading(true);
    onFailFinish?.();
  };
  return (
    <ModalContainer
      active
      disabled
      innerModalContainerStyle={styles.dialog}
      onClose={onClose}
      content={
        <TrivonaView style={styles.content}>
          <WindowTitle style={styles.title}>{translate('qrcode.scan')}</WindowTitle>
          <TrivonaView style={styles.camera}>
            {hasCamera ? (
              <QrScanner isReading={isReading} onRead={take} onMissing={() => setCamera(false)} />
            ) : (
              <TrivonaText style={styles.missing}>{translate('qrcode.noCamera')}</TrivonaText>
            )}
            {!isReading && !fails && (
              <TrivonaView style={styles.asking}>
                <TrivonaLoading size="large" color={COLORS.primary.white} />
              </TrivonaView>
            )}
          </TrivonaView>
          {settings.isStandIn && <TestCodes onChoose={take} />}
          {fails && <FailPopup messageText={translate('qrcode.fail.text')} onFailFinish={readAgain} />}
        </TrivonaView>
      }
    />
  );
}
