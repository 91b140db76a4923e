// Draws what a phone shows.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isDrawing, isField, isHidden, isLeaf, isSpinner, isSwitch, isText } from './layout.mjs';
import { need, ROOT } from './project.mjs';
import { fontOf, linesOf, measuresOf, runsOf } from './words.mjs';

const sharp = need('sharp');
const ARABIC_LETTER = /[\u0590-\u08ff]/;
const BLACK = -16777216;
const GREY = -7829368;

const escaped = (text) => String(text).replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`);

/** Phones get colours as one number: alpha, red, green, blue. */
function colour(value, opacity = 1) {
  if (typeof value !== 'number') return 'none';
  const [red, green, blue] = [16, 8, 0].map((shift) => (value >>> shift) & 255);
  return `rgba(${red},${green},${blue},${((value >>> 24) / 255) * opacity})`;
}

function outline(x, y, width, height, [a, b, c, d]) {
  return (
    `M${x + a} ${y}H${x + width - b}A${b} ${b} 0 0 1 ${x + width} ${y + b}V${y + height - c}` +
    `A${c} ${c} 0 0 1 ${x + width - c} ${y + height}H${x + d}A${d} ${d} 0 0 1 ${x} ${y + height - d}V${y + a}A${a} ${a} 0 0 1 ${x + a} ${y}Z`
  );
}

function cornersOf(props, { width, height }, isRTL) {
  const [start, end] = isRTL ? ['End', 'Start'] : ['Start', 'End'];
  const corners = [
    ['TopLeft', `Top${start}`],
    ['TopRight', `Top${end}`],
    ['BottomRight', `Bottom${end}`],
    ['BottomLeft', `Bottom${start}`],
  ];
  return corners.map((names) => {
    const radius =
      names.map((name) => props[`border${name}Radius`]).find((value) => value != null) ??
      props.borderRadius ??
      0;
    const size = typeof radius === 'string' ? (Number.parseFloat(radius) / 100) * width : radius;
    return Math.min(size, width / 2, height / 2);
  });
}

export const amount = (value, whole) =>
  String(value).endsWith('%') ? (Number.parseFloat(value) / 100) * whole : Number.parseFloat(value);
function movement(transforms, { width, height }) {
  const moves = {
    translateX: (value) => `translate(${amount(value, width)} 0)`,
    translateY: (value) => `translate(0 ${amount(value, height)})`,
    scale: (value) => `scale(${value})`,
    scaleX: (value) => `scale(${value} 1)`,
    scaleY: (value) => `scale(1 ${value})`,
    rotate: (value) => `rotate(${Number.parseFloat(value) * (/rad/.test(value) ? 180 / Math.PI : 1)})`,
  };
  const steps = (transforms ?? []).flatMap((one) =>
    Object.entries(one).map(([name, value]) => moves[name]?.(value) ?? ''),
  );
  return steps.length
    ? `translate(${width / 2} ${height / 2})${steps.join('')}translate(${-width / 2} ${-height / 2})`
    : '';
}

const brush = (value, opacity) =>
  typeof value === 'number'
    ? colour(value, opacity)
    : value?.type === 1
      ? `url(#${value.brushRef})`
      : colour(value?.payload, opacity);

const INHERITED = [
  'fill',
  'stroke',
  'strokeWidth',
  'strokeLinecap',
  'strokeLinejoin',
  'fillOpacity',
  'strokeOpacity',
  'strokeDasharray',
  'strokeDashoffset',
  'fillRule',
];
const SHAPES = {
  RNSVGPath: ['path', 'd'],
  RNSVGCircle: ['circle', 'cx', 'cy', 'r'],
  RNSVGRect: ['rect', 'x', 'y', 'width', 'height', 'rx', 'ry'],
  RNSVGLine: ['line', 'x1', 'y1', 'x2', 'y2'],
  RNSVGEllipse: ['ellipse', 'cx', 'cy', 'rx', 'ry'],
};

/** What an icon or a chart is drawn of. */
function vector({ name, props, children }, above = {}) {
  const style = { ...above };
  for (const key of INHERITED) if (props.propList?.includes(key)) style[key] = props[key];
  const inside = () => children.map((child) => vector(child, style)).join('');
  const place = `${props.matrix ? ` transform="matrix(${props.matrix.join(' ')})"` : ''}${props.opacity == null ? '' : ` opacity="${props.opacity}"`}`;
  if (name === 'RNSVGDefs') return `<defs>${inside()}</defs>`;
  if (name === 'RNSVGLinearGradient') {
    const stops = [];
    for (let i = 0; i < props.gradient.length; i += 2)
      stops.push(`<stop offset="${props.gradient[i]}" stop-color="${colour(props.gradient[i + 1])}"/>`);
    return `<linearGradient id="${props.name}" x1="${props.x1}" y1="${props.y1}" x2="${props.x2}" y2="${props.y2}">${stops.join('')}</linearGradient>`;
  }
  const [shape, ...fields] = SHAPES[name] ?? [];
  if (!shape) return `<g${place}>${inside()}</g>`;
  const look = {
    fill: 'fill' in style ? brush(style.fill, style.fillOpacity) : 'black',
    stroke: brush(style.stroke, style.strokeOpacity),
    'stroke-width': style.strokeWidth ?? 1,
    'stroke-linecap': ['butt', 'round', 'square'][style.strokeLinecap ?? 0],
    'stroke-linejoin': ['miter', 'round', 'bevel'][style.strokeLinejoin ?? 0],
    'stroke-dasharray': [style.strokeDasharray ?? []].flat().join(' ') || 'none',
    'stroke-dashoffset': style.strokeDashoffset ?? 0,
    'fill-rule': style.fillRule === 0 ? 'evenodd' : 'nonzero',
  };
  for (const field of fields) look[field] = props[field] ?? 0;
  return `<${shape}${place} ${Object.entries(look)
    .map(([key, value]) => `${key}="${value}"`)
    .join(' ')}/>`;
}

/**
 * Whether a line goes from right to left: by its first letter. One without letters, such as "20+" in either kind of
 * figures, goes from left to right, unlike in browsers; only iPhones heed a style that says otherwise.
 */
function goesLeft(text, wanted) {
  if (wanted === 'rtl' || wanted === 'ltr') return wanted === 'rtl';
  return ARABIC_LETTER.test(text.match(/\p{L}/u)?.[0] ?? '');
}

function letters(view, isRTL, platform) {
  const { box, props } = view;
  const [left, top, right] = box.inner;
  const { lines, isCut } = linesOf(view, box.width - left - right + 0.6);
  let y = top;
  return lines
    .map(({ parts, height }, index) => {
      const plain = parts.map(({ text }) => text).join('');
      const isArabic = goesLeft(
        plain,
        platform === 'ios' ? (props.writingDirection ?? props.baseWritingDirection) : undefined,
      );
      // Here "left" is the side where the page begins.
      const side =
        { center: 'center', right: isRTL ? 'left' : 'right' }[props.textAlign] ?? (isRTL ? 'right' : 'left');
      const x = { center: left + (box.width - left - right) / 2, left, right: box.width - right }[side];
      const anchor = side === 'center' ? 'middle' : (side === 'right') === isArabic ? 'start' : 'end';
      const largest =
        parts.map(({ run }) => measuresOf(run)).sort((a, b) => b.ascent - a.ascent)[0] ?? measuresOf({});
      const base = y + (height - largest.ascent - largest.descent) / 2 + largest.ascent;
      y += height;
      const spans = parts.map(({ run, text }, place) => {
        const { family, weight } = fontOf(run.fontFamily);
        const isLast = place === parts.length - 1;
        const end = isLast && isCut && index === lines.length - 1 ? '…' : '';
        const look = `${run.letterSpacing ? ` letter-spacing="${run.letterSpacing}"` : ''}${run.textDecorationLine === 'underline' ? ' text-decoration="underline"' : ''}`;
        return `<tspan font-family="${family}" font-weight="${weight}" font-size="${run.fontSize ?? 14}" fill="${colour(run.color ?? BLACK)}"${look}>${escaped(isLast ? text.trimEnd() : text)}${end}</tspan>`;
      });
      return `<text x="${x}" y="${base}" text-anchor="${anchor}" direction="${isArabic ? 'rtl' : 'ltr'}" xml:space="preserve">${spans.join('')}</text>`;
    })
    .join('');
}

function field({ box, props }, written) {
  const text = written || props.placeholder || '';
  const isArabic = goesLeft(text);
  const shown = props.secureTextEntry && written ? '•'.repeat(text.length) : text;
  const ink = written ? colour(props.color ?? BLACK) : colour(props.placeholderTextColor ?? GREY);
  // In a field the sides are the phone's own.
  const side = ['left', 'right', 'center'].includes(props.textAlign)
    ? props.textAlign
    : isArabic
      ? 'right'
      : 'left';
  const x = { left: box.inner[0], right: box.width - box.inner[2], center: box.width / 2 }[side];
  const anchor = side === 'center' ? 'middle' : (side === 'right') === isArabic ? 'start' : 'end';
  const { ascent, height } = measuresOf(props);
  const y = props.multiline ? box.inner[1] + ascent : (box.height - height) / 2 + ascent;
  const { family, weight } = fontOf(props.fontFamily);
  return `<text x="${x}" y="${y}" text-anchor="${anchor}" direction="${isArabic ? 'rtl' : 'ltr'}" font-family="${family}" font-weight="${weight}" font-size="${props.fontSize ?? 14}" fill="${ink}">${escaped(shown)}</text>`;
}

function edges({ box, props }, corners, isRTL) {
  const [left, top, right, bottom] = box.border;
  const { width, height } = box;
  const ink = (side) => colour(props[`border${side}Color`] ?? props.borderColor ?? BLACK);
  if (!(left || top || right || bottom)) return '';
  if (left === top && left === right && left === bottom) {
    const inner = corners.map((radius) => Math.max(0, radius - left / 2));
    const dash = props.borderStyle === 'dashed' ? ' stroke-dasharray="4 3"' : '';
    return `<path d="${outline(left / 2, left / 2, width - left, height - left, inner)}" fill="none" stroke="${ink('')}" stroke-width="${left}"${dash}/>`;
  }
  const bar = (x, y, w, h, side) =>
    w && h ? `<rect x="${x}" y="${y}" width="${w}" height="${h}" fill="${ink(side)}"/>` : '';
  return (
    bar(0, 0, width, top, 'Top') +
    bar(0, height - bottom, width, bottom, 'Bottom') +
    bar(0, 0, left, height, isRTL ? 'End' : 'Start') +
    bar(width - right, 0, right, height, isRTL ? 'Start' : 'End')
  );
}

/** The pictures that are part of the app, by the names that Android gives them. */
function ownPictures() {
  const own = new Map();
  const list = (folder) => {
    for (const entry of readdirSync(join(ROOT, folder), { withFileTypes: true })) {
      const path = `${folder}/${entry.name}`;
      if (entry.isDirectory()) list(path);
      else
        own.set(
          path
            .replace(/\.\w+$/, '')
            .toLowerCase()
            .replace(/\//g, '_')
            .replace(/\W/g, ''),
          join(ROOT, path),
        );
    }
  };
  list('assets');
  return own;
}
const loaded = new Map();
let own;

async function load(uri, ask) {
  if (uri.startsWith('data:')) return uri;
  own ??= ownPictures();
  try {
    const file =
      own.get(uri.replace(/^.*\//, '').replace(/\.\w+$/, '')) ??
      (uri.includes('/assets/') && join(ROOT, uri.replace(/^.*\/assets\/(?=assets\/)/, '')));
    const bytes = uri.startsWith('http')
      ? Buffer.from(await (await ask(new Request(uri))).arrayBuffer())
      : readFileSync(file);
    const small = sharp(bytes).resize({ width: 800, height: 1600, fit: 'inside', withoutEnlargement: true });
    return `data:image/png;base64,${(await small.png().toBuffer()).toString('base64')}`;
  } catch {
    return undefined;
  }
}

const sourceOf = ({ source, src }) => [source ?? src].flat()[0]?.uri;

/** Of several pages that lie on one another, a phone shows the last. */
export function shownOf(views) {
  const pages = views.filter(({ name, props }) => name === 'RNSScreen' && props.activityState !== 0);
  return views.filter((view) => !isHidden(view) && (view.name !== 'RNSScreen' || view === pages.at(-1)));
}

export const inDrawingOrder = (views) =>
  shownOf(views)
    .map((view, place) => ({ view, place }))
    .sort((a, b) => (a.view.props.zIndex ?? 0) - (b.view.props.zIndex ?? 0) || a.place - b.place)
    .map(({ view }) => view);

/**
 * Saves a PNG. `find` tells where a downloaded file came from; `stylesOf` what animations do to a view; `shiftOf` how
 * far it is scrolled; `textIn` what a field holds.
 */
export async function savePicture(
  file,
  views,
  {
    width,
    height,
    scale,
    isRTL,
    platform,
    insets,
    keyboardHeight,
    fetch: ask,
    find,
    stylesOf,
    shiftOf,
    textIn,
  },
) {
  const wanted = new Set();
  const collect = (view) => {
    if (sourceOf(view.props)) wanted.add(find(sourceOf(view.props)));
    for (const child of view.children) collect(child);
  };
  for (const view of views) collect(view);
  await Promise.all([...wanted].map(async (uri) => loaded.has(uri) || loaded.set(uri, await load(uri, ask))));

  const definitions = [];
  const define = (write) => {
    const id = `d${definitions.length}`;
    definitions.push(write(id));
    return id;
  };

  const draw = (view, above) => {
    const { name, box } = view;
    const props = { ...view.props, ...stylesOf(view.tag) };
    if (!box || props.opacity === 0) return '';
    const rtl = props.direction ? props.direction === 'rtl' : above;
    const corners = cornersOf(props, box, rtl);
    const shape = outline(0, 0, box.width, box.height, corners);
    let ground =
      props.elevation || props.boxShadow
        ? `<path d="${outline(0, 1, box.width, box.height, corners)}" fill="rgba(0,0,0,0.1)"/>`
        : '';
    if (typeof props.backgroundColor === 'number')
      ground += `<path d="${shape}" fill="${colour(props.backgroundColor)}"/>`;
    if (props.colors && /Gradient/.test(name)) {
      const [[x1, y1], [x2, y2]] = [props.startPoint ?? [0.5, 0], props.endPoint ?? [0.5, 1]];
      const stops = props.colors.map(
        (one, i) =>
          `<stop offset="${props.locations?.[i] ?? i / (props.colors.length - 1)}" stop-color="${colour(one)}"/>`,
      );
      const id = define(
        (name) =>
          `<linearGradient id="${name}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient>`,
      );
      ground += `<path d="${shape}" fill="url(#${id})"/>`;
    }

    let inside = '';
    const uri = sourceOf(props);
    const fit =
      { contain: 'xMidYMid meet', 'scale-down': 'xMidYMid meet', fill: 'none' }[
        props.contentFit ?? props.resizeMode
      ] ?? 'xMidYMid slice';
    // What can't be loaded is pink.
    if (uri)
      inside += loaded.get(find(uri))
        ? `<image href="${loaded.get(find(uri))}" width="${box.width}" height="${box.height}" preserveAspectRatio="${fit}"/>`
        : `<rect width="${box.width}" height="${box.height}" fill="rgba(255,0,255,0.25)"/>`;
    if (/Video/.test(name))
      inside += `<rect width="${box.width}" height="${box.height}" fill="rgba(40,60,80,0.8)"/>`;
    if (isDrawing(view)) {
      const frame = props.vbWidth
        ? ` viewBox="${props.minX} ${props.minY} ${props.vbWidth} ${props.vbHeight}" preserveAspectRatio="${props.align === 'none' ? 'none' : `${props.align} ${props.meetOrSlice === 1 ? 'slice' : 'meet'}`}"`
        : '';
      inside += `<svg width="${box.width}" height="${box.height}"${frame}>${view.children.map((child) => vector(child)).join('')}</svg>`;
    }
    if (isText(view) && runsOf(view).length) inside += letters(view, rtl, platform);
    if (isField(view)) inside += field(view, textIn(view));
    if (isSwitch(view)) {
      const isOn = props.on ?? props.value;
      inside += `<rect y="4" width="${box.width}" height="${box.height - 8}" rx="10" fill="${colour((isOn ? (props.trackColorForTrue ?? props.onTintColor) : props.trackColorForFalse) ?? GREY)}"/><circle cx="${isOn !== rtl ? box.width - 12 : 12}" cy="${box.height / 2}" r="11" fill="white" stroke="#ccc"/>`;
    }
    if (isSpinner(view))
      inside += `<circle cx="${box.width / 2}" cy="${box.height / 2}" r="${Math.max(2, box.width / 2 - 4)}" fill="none" stroke="#ff6d38" stroke-width="3" stroke-dasharray="${box.width * 2} ${box.width}"/>`;
    if (!isLeaf(view)) {
      const [dx, dy] = shiftOf(view);
      inside += `<g transform="translate(${-dx} ${-dy})">${inDrawingOrder(view.children)
        .map((child) => draw(child, rtl))
        .join('')}</g>`;
    }
    const isClipped =
      /hidden|scroll/.test(props.overflow) ||
      /ScrollView|RNSScreen$/.test(name) ||
      (uri && corners.some(Boolean));
    if (isClipped)
      inside = `<g clip-path="url(#${define((id) => `<clipPath id="${id}"><path d="${shape}"/></clipPath>`)})">${inside}</g>`;
    const border = edges(view, corners, rtl);
    return `<g transform="translate(${box.left} ${box.top})${movement(props.transform, box)}" opacity="${props.opacity ?? 1}">${ground}${isLeaf(view) ? inside + border : border + inside}</g>`;
  };

  const body = inDrawingOrder(views)
    .map((view) => draw(view, isRTL))
    .join('');
  const bar = `<rect x="${width * 0.33}" y="${height - 8}" width="${width * 0.34}" height="4" rx="2" fill="rgba(0,0,0,0.5)"/>`;
  const keyboard = keyboardHeight
    ? `<rect y="${height - keyboardHeight}" width="${width}" height="${keyboardHeight}" fill="#c9ccd3"/>`
    : '';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}"><defs>${definitions.join('')}</defs><rect width="100%" height="100%" fill="white"/>${body}${keyboard}${insets.bottom ? bar : ''}</svg>`;
  await sharp(Buffer.from(svg), { unlimited: true }).png().toFile(file);
}
