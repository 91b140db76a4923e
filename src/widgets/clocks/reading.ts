import { useSyncExternalStore } from 'react';

/** A value shown by a clock. Only components that call `useReading` are drawn again when it changes. */
export interface Reading<Value> {
  get(): Value;
  set(value: Value): void;
  subscribe(listener: () => void): () => void;
}

export function createReading<Value>(first: Value): Reading<Value> {
  const listeners = new Set<() => void>();
  let value = first;
  return {
    get: () => value,
    set(next) {
      if (Object.is(next, value)) return;
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const useReading = <Value>({ subscribe, get }: Reading<Value>): Value =>
  useSyncExternalStore(subscribe, get, get);
