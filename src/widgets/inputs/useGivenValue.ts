import { useState } from 'react';

/** A choice of the control's own that starts as its user's value and follows each new one, but not an empty one. */
export function useGivenValue<Value>(value: Value) {
  const [given, setGiven] = useState(value);
  const [chosen, setChosen] = useState(value);
  if (given !== value) {
    setGiven(value);
    if (value) setChosen(value);
  }
  return [chosen, setChosen] as const;
}
