/**
 * `npx tsx tools/figures/draw.ts FOLDER [part of a name ...]` draws all people that the project shows, or only the
 * pictures whose names contain one of the parts. README.md explains what it needs and what to do next.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { movementNames, TEACHERS } from '../../service/content/clips';

const AT_ONCE = 4;
const [folder, ...wanted] = process.argv.slice(2);

/** One run of Blender: a person in some movements. */
interface Job {
  person: string;
  /** The movement in each picture, by the picture's name. */
  movements: Record<string, string>;
  options: string[];
}

const STANDING = ['--cut', '--size', '480x800'];
const named = (person: string, movements: readonly string[]) =>
  Object.fromEntries(movements.map((movement) => [`${person}-${movement}`, movement]));

const GESTURES = ['proud', 'wave', 'cheer', 'flex', 'present', 'serve', 'curl', 'press'];
const FACES = 'omar tarek ali youssef karim mahmoud nour salma mona heba nourhan hana'.split(' ');
/** Body fat in percent, as the app shows it beside the bodies. */
const BODIES = { man: [7, 12, 17, 22, 27, 32, 37, 47], woman: [12, 18, 24, 30, 35, 47] };
const CHANGES = { omar: [38, 15], tarek: [38, 15], nour: [41, 22], salma: [41, 22] };

const stills: Job[] = [
  ...['omar', 'nour'].map((person) => ({ person, movements: named(person, GESTURES), options: STANDING })),
  ...['tarek', 'salma'].map((person) => ({
    person,
    movements: named(person, [...GESTURES, 'walk', 'run', 'squat', 'lunge']),
    options: STANDING,
  })),
  ...FACES.map((person) => ({
    person,
    movements: named(person, ['portrait']),
    options: ['--size', '400x400'],
  })),
  ...Object.entries(BODIES).flatMap(([person, shares]) =>
    shares.map((fat) => ({
      person,
      movements: { [`${person}-${fat}`]: 'body' },
      options: ['--fat', String(fat), '--size', '450x450'],
    })),
  ),
  ...Object.entries(CHANGES).flatMap(([person, shares]) =>
    shares.map((fat, i) => ({
      person,
      movements: { [`${person}-${i ? 'after' : 'before'}`]: 'stand' },
      options: ['--fat', String(fat), '--view', '0', ...STANDING],
    })),
  ),
  ...['modelMan', 'modelWoman'].flatMap((person) =>
    Object.entries({ front: 0, back: 180 }).map(([side, view]) => ({
      person,
      movements: { [`${person}-${side}`]: 'model' },
      options: ['--view', String(view), ...STANDING],
    })),
  ),
];

/** The long runs are halved, so that those side by side end at about the same time. */
const clips: Job[] = Object.values(TEACHERS).flatMap((person) =>
  [0, 1].map((half) => ({
    person,
    movements: named(
      person,
      movementNames.filter((_, i) => i % 2 === half),
    ),
    options: ['--cut', '--size', '768x432', '--rate', '12'],
  })),
);

function run({ person, movements, options }: Job, target: string, ending: string): Promise<void> {
  const work = Object.entries(movements)
    .filter(([name]) => !wanted.length || wanted.some((part) => name.includes(part)))
    .flatMap(([name, movement]) => [movement, join(folder, target, name + ending)]);
  if (!work.length) return Promise.resolve();
  const script = join(__dirname, 'render.py');
  return new Promise((done, fail) => {
    const blender = spawn(
      'blender',
      ['-b', '--python-exit-code', '1', '-P', script, '--', person, ...work, ...options],
      {
        stdio: ['ignore', 'ignore', 'inherit'],
      },
    );
    blender.on('error', fail);
    blender.on('exit', (code) => (code ? fail(new Error(`${person}: ${work.join(' ')}`)) : done()));
  });
}

async function main() {
  const jobs = [
    ...clips.map((job) => () => run(job, 'clips', '')),
    ...stills.map((job) => () => run(job, 'stills', '.png')),
  ];
  await Promise.all(
    Array.from({ length: AT_ONCE }, async () => {
      for (let next = jobs.shift(); next; next = jobs.shift()) await next();
    }),
  );
}

void main();
