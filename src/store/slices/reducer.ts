import type { Action } from '../types';

/** The named fields of a record, without its index signature. */
type Named<State> = keyof {
  [Field in keyof State as string extends Field ? never : number extends Field ? never : Field]: true;
};

type Case<State> = (state: State, action: never) => State;

/** What the actions of a slice change in it. `never` lets each case name the payload that it expects. */
export type Changes<State> = Record<string, (state: State, action: never) => Partial<State>>;

/** A case that stores a payload field; the field's own name is the payload's, unless another one is given. */
export const take =
  <State>() =>
  (field: Named<State>, payload: string = String(field)) =>
  (_state: State, action: Action) =>
    ({ [field]: action[payload] }) as Partial<State>;

/**
 * A plain reducer: a new record with the changed fields, or the same record for an action of another slice.
 * The cases of `whole` give the new record whole. Initial values are made anew each time, since stored
 * records are written in place.
 */
export function reducerOf<State extends object>(
  initial: () => State,
  changes: Changes<State>,
  whole: Record<string, Case<State>> = {},
) {
  const cases = new Map<string, Case<State>>(Object.entries(whole));
  for (const [type, change] of Object.entries(changes))
    cases.set(type, (state, action) => ({ ...state, ...change(state, action) }));
  return (state: State | undefined, action: Action): State => {
    const current = state ?? initial();
    return cases.get(action.type)?.(current, action as never) ?? current;
  };
}

/** The table of a slice's action types: each is named as its text. */
export const typesOf = <Type extends string>(cases: Record<Type, unknown>): { [T in Type]: T } =>
  Object.fromEntries(Object.keys(cases).map((type) => [type, type])) as { [T in Type]: T };
