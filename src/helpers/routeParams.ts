import { copyOf } from '../store/slices/copyOf';

interface ScreenProps {
  route?: { params?: object };
}

const leftValues = new Map<string, unknown>();

/** Leaves a value for the next screen that asks for a parameter of this name and was opened without any. */
export const leaveForNextScreen = (name: string, value: unknown): void => void leftValues.set(name, value);

/**
 * A parameter of the screen's route, or what another screen has left for it; anything empty (0, false and ""
 * too) gives the fallback. What was left counts for one call only, taken or not. Never fails.
 */
export function getParam<Value>(props: ScreenProps | undefined, name: string, fallback: Value): Value {
  if (!props?.route) return fallback;
  const { params } = props.route;
  const left = leftValues.get(name);
  try {
    const value = params ? (params as Record<string, unknown>)[name] : left && copyOf(left);
    leftValues.delete(name);
    return (value as Value) || fallback;
  } catch {
    // What can't be copied, such as a function, can't be left for anybody.
    return fallback;
  }
}
