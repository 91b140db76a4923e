import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { QrScannerProps } from './QrScanner.types';

const styles = StyleSheet.create({ camera: { flex: 1 } });
const QR_CODES = { barcodeTypes: ['qr' as const] };

export function QrScanner({ isReading, onRead, onMissing }: QrScannerProps) {
  const [permission, request] = useCameraPermissions();
  const missing = useRef(onMissing);
  missing.current = onMissing;
  useEffect(() => {
    request()
      .then(({ granted }) => granted || missing.current())
      .catch(() => missing.current());
  }, [request]);
  if (!permission?.granted) return null;
  return (
    <CameraView
      style={styles.camera}
      flash="auto"
      barcodeScannerSettings={QR_CODES}
      onBarcodeScanned={isReading ? ({ data }) => onRead(data) : undefined}
      onMountError={onMissing}
    />
  );
}
