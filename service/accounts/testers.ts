import type { SignInNetwork } from '../../src/api/records';

interface Tester {
  id: string;
  name: string;
  email: string;
}

/**
 * The accounts that the app offers for a sign-in by Google, Facebook, Apple or Twitter if it was built without their
 * kits.
 */
export const TESTERS: readonly Tester[] = [
  { id: 'sara', name: 'Sara Ali', email: 'sara@example.com' },
  { id: 'omar', name: 'Omar Khaled', email: 'omar@example.com' },
  { id: 'laila', name: 'ليلى', email: 'laila@example.com' },
];

const NETWORKS: SignInNetwork[] = ['google', 'facebook', 'apple', 'twitter'];

/** The first tester signs in as the sample member. The others have no account until they sign up. */
export const memberIdentities = NETWORKS.map((network) => `${network}:${TESTERS[0].id}`);

/** The partner's `entity_id` by QR code. */
export const QR_CODES: Record<string, string> = { AB12: 'VELTO202308', PAL1: 'PalmoraChallenge1' };
