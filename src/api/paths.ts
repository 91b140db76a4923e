export type PathPiece = string | number | null | undefined;

/**
 * A path whose inserted pieces are percent-encoded: path`/posts/${id}`. A piece that would lead to another
 * place ("", "." or "..") is refused.
 */
export function path(texts: TemplateStringsArray, ...pieces: PathPiece[]): string {
  return texts.reduce((start, text, index) => start + encodePiece(pieces[index - 1]) + text);
}

function encodePiece(piece: PathPiece): string {
  const text = String(piece ?? '');
  if (text === '' || text === '.' || text === '..') throw new Error(`Not a path piece: "${text}"`);
  return encodeURIComponent(text);
}
