/** Cuts a text that has more than `length` characters, and appends `mark`. */
export function shortened(text: string, length: number, mark: string): string {
  const signs = [...text];
  return signs.length > length ? signs.slice(0, length).join('') + mark : text;
}
