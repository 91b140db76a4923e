import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const turn = (lock: OrientationLock) => void lockAsync(lock).catch(() => undefined);

/** Lets the screen rotate with the phone until the returned function is called. Otherwise it stays upright. */
export function followRotation(): () => void {
  turn(OrientationLock.DEFAULT);
  return () => turn(OrientationLock.PORTRAIT_UP);
}

/** Locks the screen upright or in landscape until the returned function is called. */
export function holdRotation(isUpright: boolean): () => void {
  turn(isUpright ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE);
  return () => turn(OrientationLock.PORTRAIT_UP);
}
