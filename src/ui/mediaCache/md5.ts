/**
 * Digests a text into the 32 hex digits of its MD5 hash. `toWords` pads the text to blocks of 16
 * words, and `md5` mixes these one after the other into four running words, each block starting
 * from the result of the one before. `SHIFTS` holds four rotations for each of the four rounds.
 */
const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const CONSTANTS = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));

/** The text's UTF-8 bytes as little-endian words, padded to whole blocks as MD5 requires. */
function toWords(text: string): Uint32Array {
  const bytes = new TextEncoder().encode(text);
  // The end mark and the length take 9 bytes more: a text of 55 bytes still fits into one block,
  // 56 bytes need two.
  const words = new Uint32Array((((bytes.length + 8) >> 6) + 1) * 16);
  bytes.forEach((byte, i) => {
    words[i >> 2] |= byte << ((i % 4) * 8);
  });
  words[bytes.length >> 2] |= 0x80 << ((bytes.length % 4) * 8);
  words[words.length - 2] = bytes.length * 8;
  return words;
}

/** MD5 (RFC 1321). Only for the names of cached files: it protects nothing. */
export function md5(text: string): string {
  const words = toWords(text);
  const state = Uint32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d] = state;
    for (let i = 0; i < 64; i++) {
      const round = i >> 4;
      const mixed = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round];
      const word = [i, 5 * i + 1, 3 * i + 5, 7 * i][round] % 16;
      const sum = (a + mixed + CONSTANTS[i] + words[block + word]) | 0;
      const shift = SHIFTS[round * 4 + (i % 4)];
      // The right side is worked out from the old values before any of them is assigned.
      [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
    }
    [a, b, c, d].forEach((value, i) => {
      state[i] += value;
    });
  }
  return [...new Uint8Array(state.buffer)].map((byte) => byte.toString(16).padStart(2, '0')).join('');
}
