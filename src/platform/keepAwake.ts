import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const ignore = () => undefined;
let calls = 0;

/** Keeps the screen on until the returned function is called. Where the phone refuses, it sleeps as usual. */
export function keepAwake(): () => void {
  // With a shared tag, the first screen that closes would let the phone sleep for all others.
  const tag = `keepAwake.${++calls}`;
  activateKeepAwakeAsync(tag).catch(ignore);
  return () => void deactivateKeepAwake(tag).catch(ignore);
}
