/**
 * Run `npx tsx tools/bodyMap/make.ts` after changing a drawing in this folder. It turns the drawings, each of half a
 * body, into the figures of the body map. README.md explains how to draw them.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { outlineOf } from '../../src/widgets/bodyMap/muscleAt';
import { BODY_MUSCLES, type BodyMuscle, MuscleId } from '../../src/widgets/bodyMap/muscles';
import type { BodyMapGradient, BodyMapPath, BodySide } from '../../src/widgets/bodyMap/types';
import { type Point, round } from '../drawing/shapes';
import { mirrored, outline, pathOf, smooth } from './curve';
import { around, type Marks, pieces } from './trace';

const TARGET = join(__dirname, '../../assets/bodyMap');
const [WIDTH, HEIGHT, MIDDLE] = [267, 500, 133.5];
/** Pixels per unit, while drawing. */
const FINE = 8;
/** Width of the white line between two muscles. */
const GAP = 1;
/** In square units. Smaller pieces of a part, left over between its neighbours, are dropped. */
const SMALLEST = 7;

/** `name` ends the ids of the figure's gradients. */
const figures: Record<string, { side: BodySide; name: string }> = {
  maleFront: { side: 'front', name: '1460_21347' },
  maleBack: { side: 'back', name: '1413_20682' },
  femaleFront: { side: 'front', name: '2405_1448' },
  femaleBack: { side: 'back', name: '2405_1449' },
};

interface Part {
  muscle: BodyMuscle;
  d: string;
}

function read(figure: string) {
  const drawing = readFileSync(join(__dirname, `${figure}.svg`), 'utf8');
  const all = [...drawing.matchAll(/<path class="(\w+)" d="([^"]+)"/g)].map(([, name, d]) => ({ name, d }));
  const body = all.find(({ name }) => name === 'body');
  if (!body) throw new Error(`${figure} has no body`);
  const parts = all
    .filter((part) => part !== body)
    .map(({ name, d }): Part => {
      if (!(name in BODY_MUSCLES)) throw new Error(`${figure} has an unknown part ${name}`);
      return { muscle: name as BodyMuscle, d };
    });
  return { body: body.d, parts };
}

const colour = (mark: number) => `#${(mark * 8).toString(16).padStart(6, '0')}`;

/**
 * Paints the parts over each other, within the body's outline. Each pixel of the result has the number of the part that
 * shows there, from 1, or 0.
 */
async function paint(body: string, parts: readonly Part[]): Promise<Marks> {
  const paths = parts.map(
    ({ d }, i) => `<path d="${d}" fill="${colour(i + 1)}" stroke="#000" stroke-width="${GAP}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH * FINE}" height="${HEIGHT * FINE}"
    viewBox="0 0 ${WIDTH} ${HEIGHT}" shape-rendering="crispEdges"><rect width="100%" height="100%"/>${paths.join('')}
    <path fill-rule="evenodd" d="M0 0H${WIDTH}V${HEIGHT}H0Z${body}"/></svg>`;
  const { data, info } = await sharp(Buffer.from(svg), { unlimited: true })
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const at = new Uint16Array(info.width * info.height);
  for (let i = 0; i < at.length; i++)
    at[i] = ((data[i * 3] << 16) | (data[i * 3 + 1] << 8) | data[i * 3 + 2]) / 8;
  return { width: info.width, height: info.height, at };
}

/**
 * Clears the left half, for which the shapes of the right half are mirrored later. Only the head, `whole`, gets its
 * left half here, because it is a single shape.
 */
function halve({ width, height, at }: Marks, whole: number) {
  const middle = MIDDLE * FINE;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < middle + (GAP / 2) * FINE; x++) {
      const across = at[y * width + (width - 1 - x)];
      const here = at[y * width + x];
      at[y * width + x] = x < middle ? (across === whole ? whole : 0) : here === whole ? whole : 0;
    }
  }
}

function shapesOf(marks: Marks, mark: number) {
  const large = pieces(marks, mark).filter((piece) => piece.length >= SMALLEST * FINE * FINE);
  return large.map((piece) => {
    const line = around(piece, marks.width).map(([x, y]): Point => [x / FINE, y / FINE]);
    return outline(
      smooth(line, FINE * 0.8).filter((_, i) => i % 2 === 0),
      0.12,
    );
  });
}

async function make(figure: string) {
  const { side, name } = figures[figure];
  const { body, parts } = read(figure);
  const marks = await paint(body, parts);
  const head = parts.findIndex(({ muscle }) => muscle === 'head') + 1;
  halve(marks, head);
  const muscles: BodyMapPath[] = [];
  const colors: BodyMapGradient[] = [];
  parts.forEach(({ muscle }, i) => {
    const halves = shapesOf(marks, i + 1);
    if (!halves.length) throw new Error(`Nothing is left of part ${i + 1} of ${figure}, ${muscle}`);
    const all = i + 1 === head ? halves : halves.flatMap((half) => [half, mirrored(half, MIDDLE)]);
    for (const curves of all) {
      const id = `paint${colors.length}_linear_${name}`;
      const isHead = muscle === 'head';
      const shape: BodyMapPath = {
        position: side,
        path: pathOf(curves),
        fill: isHead ? '#D8D8D8' : id,
        id: BODY_MUSCLES[muscle],
        muscle_id: muscle in MuscleId ? MuscleId[muscle as keyof typeof MuscleId] : null,
      };
      muscles.push(shape);
      if (isHead) continue;
      const [xs, ys] = [0, 1].map((axis) => outlineOf(shape).map((point) => point[axis]));
      const [y1, y2] = [Math.min(...ys), Math.max(...ys)].map((y) => String(round(y, 1)));
      const x = String(round((Math.min(...xs) + Math.max(...xs)) / 2, 1));
      colors.push({ id, x1: x, y1, x2: x, y2 });
    }
  });
  const headAt = muscles.findIndex(({ id }) => id === BODY_MUSCLES.head);
  muscles.splice(figure === 'maleFront' ? -2 : 0, 0, ...muscles.splice(headAt, 1));
  mkdirSync(TARGET, { recursive: true });
  writeFileSync(join(TARGET, `${figure}.json`), `${JSON.stringify({ muscles, colors })}\n`);
  console.log(figure, muscles.length);
}

async function main() {
  for (const figure of process.argv.length > 2 ? process.argv.slice(2) : Object.keys(figures))
    await make(figure);
}

void main();
