/** Some notification services need numeric ids: signed 32-bit integers. */
export function uniqueNumOfId(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(31, hash) + text.charCodeAt(i)) | 0;
  return hash;
}
