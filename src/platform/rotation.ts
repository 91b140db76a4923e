import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const turn = (lock: OrientationLock) => void lockAsync(lock).catch(() => undefined);

/** The screen turns with the phone until the returned function is called; everywhere else it stands upright. */
export function followRotation(): () => void {
  turn(OrientationLock.DEFAULT);
  return () => turn(OrientationLock.PORTRAIT_UP);
}

/** The screen lies on its side, or stands upright, until the returned function is called. */
export function holdRotation(isUpright: boolean): () => void {
  turn(isUpright ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE);
  return () => turn(OrientationLock.PORTRAIT_UP);
}
