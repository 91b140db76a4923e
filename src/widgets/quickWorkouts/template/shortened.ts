/** The beginning of a long text and a mark that more follows. */
export function shortened(text: string, length: number, mark: string): string {
  const signs = [...text];
  return signs.length > length ? signs.slice(0, length).join('') + mark : text;
}
