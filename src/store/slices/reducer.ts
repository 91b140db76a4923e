import type { Action } from './actions';

/** The named fields of a record, without its index signature. */
type Named<State> = keyof {
  [Field in keyof State as string extends Field ? never : number extends Field ? never : Field]: true;
};

type Case<State> = (state: State, action: never) => State;

/**
 * The actions of a slice, each with a function that returns the changed fields. `never` lets every function declare its
 * own payload.
 */
export type Changes<State> = Record<string, (state: State, action: never) => Partial<State>>;

type KeysOf<Part> = Part extends unknown ? keyof Part : never;

/** Rejects a table that returns fields the slice doesn't have, which TypeScript alone would accept. */
type Known<State, Table> = {
  [Type in keyof Table]: Table[Type] extends (...given: never) => infer Part
    ? Exclude<KeysOf<Part>, keyof State> extends never
      ? Table[Type]
      : { unknownFields: Exclude<KeysOf<Part>, keyof State> }
    : never;
};

/** The actions of a table. `type` is the name of the entry; the rest is what its function reads. */
export type ActionsOf<Table> = {
  [Type in keyof Table]: Table[Type] extends (state: never, action: infer Payload) => unknown
    ? { type: Type } & Payload
    : never;
}[keyof Table];

/** An entry that stores one field of the action, by default the one with the same name. */
export const take =
  <State>() =>
  <Field extends Named<State> & string, Payload extends string = Field>(
    field: Field,
    payload: Payload = field as string as Payload,
  ) =>
  (_state: State, action: { [Name in Payload]?: State[Field] }) =>
    ({ [field]: action[payload] }) as { [Name in Field]: State[Name] };

/**
 * Makes a reducer. It returns a new record with the changed fields, or the same record for actions of other slices. The
 * functions in `whole` return the entire record. `initial` is a function because stored records are changed in place.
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

/** The action types of a slice by name; name and text are the same. */
export const typesOf = <Type extends string>(cases: Record<Type, unknown>): { [T in Type]: T } =>
  Object.fromEntries(Object.keys(cases).map((type) => [type, type])) as { [T in Type]: T };
