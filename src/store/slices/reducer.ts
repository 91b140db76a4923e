import type { Action } from './actions';

/** The named fields of a record, without its index signature. */
type Named<State> = keyof {
  [Field in keyof State as string extends Field ? never : number extends Field ? never : Field]: true;
};

type Case<State> = (state: State, action: never) => State;

/** What the actions of a slice change in it. `never` lets each case name the payload that it expects. */
export type Changes<State> = Record<string, (state: State, action: never) => Partial<State>>;

type KeysOf<Part> = Part extends unknown ? keyof Part : never;

/** A table whose cases give no field that the slice doesn't have: the compiler alone lets them pass. */
type Known<State, Table> = {
  [Type in keyof Table]: Table[Type] extends (...given: never) => infer Part
    ? Exclude<KeysOf<Part>, keyof State> extends never
      ? Table[Type]
      : { unknownFields: Exclude<KeysOf<Part>, keyof State> }
    : never;
};

/** The actions that a table takes: each has its entry's name as type, and the payload that the entry reads. */
export type ActionsOf<Table> = {
  [Type in keyof Table]: Table[Type] extends (state: never, action: infer Payload) => unknown
    ? { type: Type } & Payload
    : never;
}[keyof Table];

/** A case that stores a payload field; the field's own name is the payload's, unless another one is given. */
export const take =
  <State>() =>
  <Field extends Named<State> & string, Payload extends string = Field>(
    field: Field,
    payload: Payload = field as string as Payload,
  ) =>
  (_state: State, action: { [Name in Payload]?: State[Field] }) =>
    ({ [field]: action[payload] }) as { [Name in Field]: State[Name] };

/**
 * A plain reducer: a new record with the changed fields, or the same record for an action of another slice.
 * The cases of `whole` give the new record whole. Initial values are made anew each time, since stored
 * records are written in place.
 */
export function reducerOf<State extends object, Table extends Changes<State>>(
  initial: () => State,
  changes: Table & Known<State, Table>,
  whole: Record<string, Case<NoInfer<State>>> = {},
) {
  const cases = new Map<string, Case<State>>(Object.entries(whole));
  for (const [type, change] of Object.entries<Changes<State>[string]>(changes))
    cases.set(type, (state, action) => ({ ...state, ...change(state, action) }));
  return (state: State | undefined, action: Action): State => {
    const current = state ?? initial();
    return cases.get(action.type)?.(current, action as never) ?? current;
  };
}

/** The table of a slice's action types: each is named as its text. */
export const typesOf = <Type extends string>(cases: Record<Type, unknown>): { [T in Type]: T } =>
  Object.fromEntries(Object.keys(cases).map((type) => [type, type])) as { [T in Type]: T };
