import { StyleSheet } from 'react-native';

const { create } = StyleSheet;

/**
 * In a browser, styles become CSS rules when they are created, which is when their file loads, and most belong to parts
 * that aren't shown yet. This delays it until a style is first read.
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
