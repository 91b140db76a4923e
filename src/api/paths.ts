export type PathPiece = string | number | null | undefined;

/**
 * Builds a path with percent-encoded pieces: path`/posts/${id}`. Throws for a piece that would lead to another path
 * ("", "." or "..").
 */
export function path(texts: TemplateStringsArray, ...pieces: PathPiece[]): string {
  return texts.reduce((start, text, index) => start + encodePiece(pieces[index - 1]) + text);
}

function encodePiece(piece: PathPiece): string {
  const text = String(piece ?? '');
  if (text === '' || text === '.' || text === '..') throw new Error(`Not a path piece: "${text}"`);
  return encodeURIComponent(text);
}
