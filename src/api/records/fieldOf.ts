/**
 * Fields whose names come from the service, such as the one in which the answer to a question about meals is saved. To
 * save such fields, create a record of this type.
 */
export type NamedFields = Record<string, unknown>;

/** Reads a field whose name comes from the service. */
export const fieldOf = (record: object, name: string): unknown => (record as NamedFields)[name];
