import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/**
 * In a browser each style becomes rules of the page when it is created, which is when its file loads, and most of them
 * belong to parts that don't show yet. Here that waits until a style is first read.
 */
function createOnUse(styles: Record<string, object>): object {
  const result = {};
  for (const name of Object.keys(styles)) {
    Object.defineProperty(result, name, {
      configurable: true,
      enumerable: true,
      get() {
        const value = create({ [name]: styles[name] })[name];
        Object.defineProperty(result, name, { value, enumerable: true });
        return value;
      },
    });
  }
  return result;
}

Object.assign(StyleSheet, { create: createOnUse });
