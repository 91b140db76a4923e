import { use, useEffect, useId, useSyncExternalStore } from 'react';
import { frontWindow, openWindows, watchWindows } from '../../ui/windows/openWindows';
import { OwnerContext } from '../../ui/windows/Window';

/** The `testID` of a bubble's window. */
export const BUBBLE = 'bubble';

let waiting: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]): void {
  waiting = next;
  for (const listener of listeners) listener();
}

function watch(listener: () => void): () => void {
  listeners.add(listener);
  const end = watchWindows(listener);
  return () => {
    end();
    listeners.delete(listener);
  };
}

/** Bubbles show one at a time, in the order in which their targets came in sight, and never over a popup. */
export function useBubbleTurn(isWaiting: boolean): boolean {
  const id = useId();
  const owner = use(OwnerContext)?.id;
  useEffect(() => {
    if (!isWaiting) return undefined;
    change([...waiting, id]);
    return () => change(waiting.filter((other) => other !== id));
  }, [isWaiting, id]);
  const isNext = () => {
    const front = frontWindow();
    return waiting[0] === id && (!front || front.id === owner || front.testID === BUBBLE);
  };
  return useSyncExternalStore(watch, isNext, isNext) && isWaiting;
}

const hasBubble = () => openWindows().some(({ testID, isOpen }) => isOpen && testID === BUBBLE);

/** Whether a bubble is shown anywhere, so that nothing else asks for attention at the same time. */
export const useHasBubble = (): boolean => useSyncExternalStore(watchWindows, hasBubble, hasBubble);
