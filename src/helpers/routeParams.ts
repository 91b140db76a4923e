interface Opened<Params> {
  route?: { params?: Params };
}

/** A route may be given one of several records: each has its own names. */
type NameIn<Params> = Params extends unknown ? keyof Params : never;
type ValueIn<Params, Name> = Params extends unknown
  ? Name extends keyof Params
    ? NonNullable<Params[Name]>
    : never
  : never;

const leftValues = new Map<string, unknown>();

/** Leaves a value for the next screen that asks for a parameter of this name and was opened without any. */
export const leaveForNextScreen = (name: string, value: unknown): void => void leftValues.set(name, value);

/**
 * A parameter of the screen's route, or what another screen has left for it; anything empty (0, false and ""
 * too) gives the fallback. What was left counts for one call only, taken or not. Never fails.
 */
export function getParam<Params extends object, Name extends NameIn<Params>>(
  props: Opened<Params> | undefined,
  name: Name,
  fallback: ValueIn<Params, Name>,
): ValueIn<Params, Name>;
export function getParam<Params extends object, Name extends NameIn<Params>>(
  props: Opened<Params> | undefined,
  name: Name,
): ValueIn<Params, Name> | undefined;
export function getParam(props: Opened<object> | undefined, name: string, fallback?: unknown): unknown {
  if (!props?.route) return fallback;
  const { params } = props.route;
  const left = leftValues.get(name);
  try {
    const value = params
      ? (params as Record<string, unknown>)[name]
      : left && JSON.parse(JSON.stringify(left));
    leftValues.delete(name);
    return value || fallback;
  } catch {
    // What can't be copied, such as a function, can't be left for anybody.
    return fallback;
  }
}
