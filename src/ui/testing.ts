import type { screen } from '@testing-library/react-native';
import { AccessibilityInfo, processColor, StyleSheet } from 'react-native';

type Element = ReturnType<typeof screen.getByText>;

/** How much of the light a colour reflects, from 0 to 1. Ignores its alpha. */
function lightOf(color: string): number {
  const value = Number(processColor(color));
  const [red, green, blue] = [16, 8, 0].map((place) => {
    const share = ((value >> place) & 255) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The contrast of a text with what lies behind it, from 1 to 21. From `READABLE` on, most people can read it. */
export function contrastOn(ground: string, text: Element): number {
  const lights = [ground, String(StyleSheet.flatten(text.props.style).color)].map(lightOf);
  return (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
}

export const READABLE = 4.5;

/** Turns the phone's screen reader on or off. */
export function turnReader(isOn: boolean): void {
  const { calls } = jest.mocked(AccessibilityInfo.addEventListener).mock;
  for (const [event, tell] of calls as unknown as [string, (isOn: boolean) => void][])
    if (event === 'screenReaderChanged') tell(isOn);
}
