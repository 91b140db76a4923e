import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const ignore = () => undefined;

/** Keeps the screen on until the returned function is called. Where the phone refuses, it sleeps as usual. */
export function keepAwake(): () => void {
  activateKeepAwakeAsync().catch(ignore);
  return () => void deactivateKeepAwake().catch(ignore);
}
