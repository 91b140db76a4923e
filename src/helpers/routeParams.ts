interface Opened<Params> {
  route?: { params?: Params };
}

/** The parameters may be a union of records: this has the names of all of them. */
type NameIn<Params> = Params extends unknown ? keyof Params : never;
type ValueIn<Params, Name> = Params extends unknown
  ? Name extends keyof Params
    ? NonNullable<Params[Name]>
    : never
  : never;

const leftValues = new Map<string, unknown>();

/** Passes a value to the next screen that reads a parameter of this name and was opened without any parameters. */
export const leaveForNextScreen = (name: string, value: unknown): void => void leftValues.set(name, value);

/**
 * A parameter of the screen's route, or a copy of what `leaveForNextScreen` has passed on. Empty values (0, false and
 * "", too) give the fallback. What was passed on is removed by the next call, even if that doesn't use it. Never fails.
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
    // What was passed on can't be copied, such as a function.
    return fallback;
  }
}
