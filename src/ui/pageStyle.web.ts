/** Rules for the whole page, which react-native-web's styles can't express. */
export function addPageStyle(rules: string): void {
  const element = document.createElement('style');
  element.textContent = rules;
  document.head.append(element);
}
