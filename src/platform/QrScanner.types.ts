export interface QrScannerProps {
  /** While false the picture goes on, but codes in it are left alone. */
  isReading: boolean;
  onRead: (text: string) => void;
  /** There is no camera, or the user doesn't allow it. */
  onMissing: () => void;
}
