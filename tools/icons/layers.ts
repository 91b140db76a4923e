/** One path of a drawing: filled, or a line of the width `line`. Without `colour` it has the icon's colour. */
export interface Layer {
  d: string;
  line?: number;
  colour?: string;
  opacity?: number;
  evenOdd?: true;
}

export interface Drawing {
  /** Width and height; 24 by 24 when missing. */
  box?: [number, number];
  layers: Layer[];
}

type Attributes = Record<string, string>;

/**
 * Shortens a path to two decimals and few separators. Its start becomes absolute, so that it can follow another path.
 */
function tidy(d: string): string {
  const steps = [...d.matchAll(/([a-df-z])([^a-df-z]*)/gi)].map(([, command, text], i) => {
    const numbers: number[] = [];
    let rest = text.replace(/^[\s,]+/, '');
    while (rest) {
      // The two flags of an arc needn't be separated from each other and from the next number.
      const isFlag = /a/i.test(command) && [3, 4].includes(numbers.length % 7);
      const [found] = rest.match(isFlag ? /^[01]/ : /^-?(\d+\.?\d*|\.\d+)(e-?\d+)?/i) ?? [];
      if (!found) throw new Error(`Not an outline: ${d}`);
      numbers.push(Number(Number(found).toFixed(2)));
      rest = rest.slice(found.length).replace(/^[\s,]+/, '');
    }
    const write = (list: number[]) => list.join(' ').replace(/ -/g, '-');
    if (i > 0 || command !== 'm') return command + write(numbers);
    return `M${write(numbers.slice(0, 2))}${numbers.length > 2 ? `l${write(numbers.slice(2))}` : ''}`;
  });
  return steps.join('');
}

function outline(tag: string, a: Attributes): string {
  const [x, y, width, height, rx] = ['x', 'y', 'width', 'height', 'rx'].map((name) => Number(a[name] ?? 0));
  const arc = (r: number, s: number, dx: number, dy: number) => `a${r} ${s} 0 0 1 ${dx} ${dy}`;
  switch (tag) {
    case 'path':
      return a.d;
    case 'circle':
    case 'ellipse': {
      const [h, v] = tag === 'circle' ? [a.r, a.r] : [a.rx, a.ry];
      return `M${Number(a.cx ?? 0) - Number(h)} ${a.cy ?? 0}a${h} ${v} 0 1 0 ${Number(h) * 2} 0a${h} ${v} 0 1 0 ${-Number(h) * 2} 0Z`;
    }
    case 'rect':
      if (!rx) return `M${x} ${y}h${width}v${height}h${-width}Z`;
      return (
        `M${x + rx} ${y}h${width - 2 * rx}${arc(rx, rx, rx, rx)}v${height - 2 * rx}${arc(rx, rx, -rx, rx)}` +
        `h${2 * rx - width}${arc(rx, rx, -rx, -rx)}v${2 * rx - height}${arc(rx, rx, rx, -rx)}Z`
      );
    default:
      throw new Error(`<${tag}> is not supported`);
  }
}

/** Reads the plain SVG of the icon sets: groups and shapes without transforms. */
export function layersOf(body: string): Layer[] {
  const layers: Layer[] = [];
  const inherited: Attributes[] = [{}];
  for (const [, closing, tag, text, selfClosing] of body.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (closing) {
      inherited.pop();
      continue;
    }
    const own = Object.fromEntries(
      [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    );
    if (own.transform) throw new Error('Transforms are not supported');
    const all: Attributes = { ...inherited.at(-1), ...own };
    if (tag === 'g') {
      if (!selfClosing) inherited.push(all);
      continue;
    }
    const isLine = all.stroke !== undefined && all.stroke !== 'none';
    const paint = isLine ? all.stroke : (all.fill ?? 'currentColor');
    if (paint === 'none') continue;
    const layer: Layer = { d: tidy(outline(tag, all)) };
    if (isLine) layer.line = Number(all['stroke-width'] ?? 1);
    if (paint !== 'currentColor') layer.colour = paint.toLowerCase();
    if (all.opacity) layer.opacity = Number(all.opacity);
    if (!isLine && all['fill-rule'] === 'evenodd') layer.evenOdd = true;
    const last = layers.at(-1);
    const isSame =
      last && last.line === layer.line && last.colour === layer.colour && last.opacity === layer.opacity;
    // Only lines are joined: filled shapes that overlap would cut holes into each other.
    if (isSame && isLine) last.d += layer.d;
    else layers.push(layer);
  }
  return layers;
}
