/*
 * Describes the prize phases as data and picks the list for a country. 'SA' gets three phases, the
 * voucher first; any other value, null and undefined included, gets two. The texts are translation
 * keys, resolved when a phase is drawn.
 */
import type { GenderedKey, TextKey } from '../../../i18n';
import type { IconKey } from '../../../ui/assets/SVG';

/**
 * The title is also the React key of a phase, so it must be unique within a list.
 */
export interface PrizePhase {
  title: TextKey;
  /** Parts of one paragraph. They contain the spaces between them. */
  description: { title: GenderedKey; style: 'regular' | 'bold' }[];
  /** A line for each of the first places. */
  levels?: TextKey[];
  Icon: IconKey;
}

const VOUCHER: PrizePhase = {
  title: 'challenge.prizes.phase1',
  description: [
    { title: 'challenge.prizes.rydel.1', style: 'regular' },
    { title: 'challenge.prizes.rydel.2', style: 'bold' },
    { title: 'challenge.prizes.rydel.3', style: 'regular' },
  ],
  Icon: 'RydelIcon',
};

/**
 * The first piece of the paragraph differs between the two lists; the rest is shared.
 */
const bag = (first: GenderedKey): PrizePhase => ({
  title: 'challenge.prizes.phase2',
  description: [
    { title: first, style: 'regular' },
    { title: 'challenge.prizes.bag.2', style: 'bold' },
    { title: 'challenge.prizes.bag.3', style: 'regular' },
  ],
  Icon: 'BagIcon',
});

/**
 * The order of the levels is the order on the screen.
 */
const money = (levels: TextKey[]): PrizePhase => ({
  title: 'challenge.prizes.phase3',
  description: [{ title: 'challenge.prizes.cashMoney.1', style: 'regular' }],
  levels,
  Icon: 'MonyIcon',
});

const SAUDI = [
  VOUCHER,
  bag('challenge.prizes.bag.1'),
  money(['challenge.prizes.leve1', 'challenge.prizes.leve2', 'challenge.prizes.leve3']),
];

const ELSEWHERE = [
  bag('challenge.prizes.bag.1EG'),
  money(['challenge.prizes.leve1EG', 'challenge.prizes.leve2EG', 'challenge.prizes.leve3EG']),
];

/** The voucher is only valid in Saudi Arabia. */
export const phasesOf = (country?: string | null): PrizePhase[] => (country === 'SA' ? SAUDI : ELSEWHERE);
