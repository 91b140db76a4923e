import type { SignInNetwork } from '../../src/api/records';

interface Tester {
  id: string;
  name: string;
  email: string;
}

/** Who may sign in by Google, Facebook, Apple or Twitter while the app has none of their kits. */
export const TESTERS: readonly Tester[] = [
  { id: 'sara', name: 'Sara Ali', email: 'sara@example.com' },
  { id: 'omar', name: 'Omar Khaled', email: 'omar@example.com' },
  { id: 'laila', name: 'ليلى', email: 'laila@example.com' },
];

const NETWORKS: SignInNetwork[] = ['google', 'facebook', 'apple', 'twitter'];

/** The first of them is the member; the others are new until they sign up. */
export const memberIdentities = NETWORKS.map((network) => `${network}:${TESTERS[0].id}`);

/** By the code: the partner's entity. */
export const QR_CODES: Record<string, string> = { AB12: 'VELTO202308', PAL1: 'PalmoraChallenge1' };
