export const randomBytes = (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count));

export const sha1 = async (bytes: Uint8Array<ArrayBuffer>): Promise<Uint8Array> =>
  new Uint8Array(await crypto.subtle.digest('SHA-1', bytes));
