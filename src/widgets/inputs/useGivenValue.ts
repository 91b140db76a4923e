import { useState } from 'react';

/** A choice that starts with the given value and follows each new one, unless that is empty. */
export function useGivenValue<Value>(value: Value) {
  const [given, setGiven] = useState(value);
  const [chosen, setChosen] = useState(value);
  if (given !== value) {
    setGiven(value);
    if (value) setChosen(value);
  }
  return [chosen, setChosen] as const;
}
