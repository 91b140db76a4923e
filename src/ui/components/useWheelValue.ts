import { useRef, useState } from 'react';
import { settleWheels } from './rollingWheels';

/** A value that wheels change. `settled` ends wheels that still roll, and returns the value that they show. */
export function useWheelValue<Value>(start: Value) {
  const [value, setValue] = useState(start);
  const latest = useRef(start);
  function change(next: Value): void {
    latest.current = next;
    setValue(next);
  }
  function settled(): Value {
    settleWheels();
    return latest.current;
  }
  return { value, change, settled };
}
