// Writes SVG.

type Value = string | number | undefined;

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`);
const join = (fields: Record<string, Value>) =>
  Object.entries(fields)
    .map(([name, value]) => (value === undefined ? '' : ` ${name}="${escaped(String(value))}"`))
    .join('');

/** `inside` is SVG, which isn't escaped. */
export const element = (name: string, fields: Record<string, Value>, ...inside: string[]) =>
  `<${name}${join(fields)}>${inside.join('')}</${name}>`;
export const written = escaped;

export const BLACK = 0xff000000;
export const GREY = 0xff888888;

/** Phones get colours as one number: alpha, red, green, blue. */
export function colour(value: unknown, opacity = 1): string {
  if (typeof value !== 'number') return 'none';
  const [red, green, blue] = [16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgba(${red},${green},${blue},${((value >>> 24) / 255) * opacity})`;
}

/** Collects gradients, filters and clip paths, which other elements refer to. */
export function createDefinitions() {
  const all: string[] = [];
  return {
    /** Returns the reference, such as "url(#d0)". */
    add(name: string, fields: Record<string, Value>, ...inside: string[]) {
      const id = `d${all.length}`;
      all.push(element(name, { id, ...fields }, ...inside));
      return `url(#${id})`;
    },
    write: () => element('defs', {}, ...all),
  };
}
export type Definitions = ReturnType<typeof createDefinitions>;
