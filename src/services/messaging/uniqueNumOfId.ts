/** Turns an id into the whole number that some notification services want: a signed one of 32 bits. */
export function uniqueNumOfId(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(31, hash) + text.charCodeAt(i)) | 0;
  return hash;
}
