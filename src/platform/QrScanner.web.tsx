import { createElement, useEffect, useRef } from 'react';
import type { QrScannerProps } from './QrScanner.types';

interface Detector {
  detect(picture: HTMLVideoElement): Promise<{ rawValue: string }[]>;
}

const BETWEEN_LOOKS = 200;
const STYLE = { width: '100%', height: '100%', objectFit: 'cover' };

/** The browser's own code reader. A browser without one counts as a phone without a camera. */
function createDetector(): Detector {
  const { BarcodeDetector } = globalThis as { BarcodeDetector?: new (kinds: object) => Detector };
  if (!BarcodeDetector) throw new Error('This browser reads no codes');
  return new BarcodeDetector({ formats: ['qr_code'] });
}

export function QrScanner(props: QrScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => {
    let isOver = false;
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout>;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    async function start(): Promise<void> {
      const detector = createDetector();
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (isOver || !video.current) return stop();
      video.current.srcObject = stream;
      await video.current.play();
      const look = async () => {
        const [code] = latest.current.isReading ? await detector.detect(video.current as never) : [];
        if (isOver) return;
        if (code) latest.current.onRead(code.rawValue);
        timer = setTimeout(() => void look().catch(fail), BETWEEN_LOOKS);
      };
      await look();
    }
    const fail = () => {
      stop();
      if (!isOver) latest.current.onMissing();
    };
    start().catch(fail);
    return () => {
      isOver = true;
      clearTimeout(timer);
      stop();
    };
  }, []);
  return createElement('video', { ref: video, style: STYLE, muted: true, playsInline: true });
}
