/** A deep copy of a JSON value, for those who must not share records with the store. */
export const copyOf = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));
