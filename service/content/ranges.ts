import type { Media } from './media';

/** First and last byte of a "bytes=..." header. Undefined stands for the whole file, null for a range outside of it. */
function readRange(header: string, size: number): [number, number] | null | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header.trim()) ?? [];
  // Several ranges at once, or none: the whole file is a valid answer.
  if (!from && !to) return undefined;
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? [first, last] : null;
}

/** Also answers parts of a file: players ask for them, and some refuse a host that only sends whole videos. */
export function answerMedia({ type, bytes }: Media, range = ''): Response {
  const headers: Record<string, string> = {
    'Content-Type': type,
    'Accept-Ranges': 'bytes',
    'Access-Control-Expose-Headers': 'Accept-Ranges, Content-Length, Content-Range',
    'Cache-Control': 'public, max-age=3600',
  };
  const size = bytes.length;
  const part = readRange(range, size);
  if (part === null)
    return new Response(null, { status: 416, headers: { ...headers, 'Content-Range': `bytes */${size}` } });
  const [first, last] = part ?? [0, size - 1];
  headers['Content-Length'] = String(last - first + 1);
  if (part) headers['Content-Range'] = `bytes ${first}-${last}/${size}`;
  return new Response(new Uint8Array(bytes.subarray(first, last + 1)), { status: part ? 206 : 200, headers });
}
