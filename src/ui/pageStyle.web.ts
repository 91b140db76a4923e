/** Adds CSS rules that react-native-web's styles can't express. */
export function addPageStyle(rules: string): void {
  const element = document.createElement('style');
  element.textContent = rules;
  document.head.append(element);
}
