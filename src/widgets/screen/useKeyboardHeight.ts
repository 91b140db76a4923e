import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** How high the keyboard stands, 0 without one. Only iOS tells: Android makes the screen smaller instead. */
export function useKeyboardHeight(isWatching: boolean): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isWatching) return undefined;
    const notices = [
      Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setHeight(0)),
    ];
    return () => {
      for (const notice of notices) notice.remove();
    };
  }, [isWatching]);
  return height;
}
