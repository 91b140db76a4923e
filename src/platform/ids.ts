import { randomBytes, sha1 } from './crypto';

function idOf(bytes: Uint8Array, version: number): string {
  bytes[6] = (bytes[6] & 0x0f) | (version << 4);
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return [hex.slice(0, 8), hex.slice(8, 12), hex.slice(12, 16), hex.slice(16, 20), hex.slice(20)].join('-');
}

/** A random UUID (version 4). */
export const randomId = (): string => idOf(randomBytes(16), 4);

/** The version-5 UUID of a name: always the same for the same namespace and name. */
export async function namedId(namespace: string, name: string): Promise<string> {
  const space = namespace.replace(/-/g, '').match(/../g)!;
  const bytes = [...space.map((pair) => Number.parseInt(pair, 16)), ...new TextEncoder().encode(name)];
  const hash = await sha1(new Uint8Array(bytes));
  return idOf(hash.slice(0, 16), 5);
}
