/**
 * Fields under names that only the service knows, such as the one that a question about meals fills. Whoever writes some
 * fills such a record: it is saved as any other.
 */
export type NamedFields = Record<string, unknown>;

/** What a record holds under such a name. */
export const fieldOf = (record: object, name: string): unknown => (record as NamedFields)[name];
