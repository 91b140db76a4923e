import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Only iOS tells beforehand. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** How high the keyboard stands, 0 without one. Android leaves out its own bar below it. */
export function useKeyboardHeight(isWatching: boolean): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isWatching) return undefined;
    const notices = [
      Keyboard.addListener(SHOW, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(HIDE, () => setHeight(0)),
    ];
    return () => {
      for (const notice of notices) notice.remove();
    };
  }, [isWatching]);
  return height;
}
