import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Only iOS reports the keyboard before it moves. */
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** The keyboard's height, 0 while it is closed. On Android, without the system's navigation bar below it. */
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
