import { parseGran } from '../../src/store/state/gran';
import { type Bench, type Figure, ratioOf, timeOf } from './measure';

const parse = (text: string) => () =>
  timeOf(() => {
    for (let time = 0; time < 200; time++) parseGran(text);
  });

/** Ten times as many digits may take ten times as long, but not a hundred times. */
export const gran: Bench = async () => {
  const figures: Figure[] = [];
  for (const end of ['', 'é']) {
    figures.push({
      what: `amount text of 10,000 digits${end && ` and "${end}"`}, against 1,000`,
      value: await ratioOf(parse('7'.repeat(10_000) + end), parse('7'.repeat(1_000) + end)),
      limit: 15,
    });
  }
  return figures;
};
