export interface QrScannerProps {
  /** If false, the camera keeps running, but codes are ignored. */
  isReading: boolean;
  onRead: (text: string) => void;
  /** Called if there is no camera, or the user doesn't allow its use. */
  onMissing: () => void;
}
