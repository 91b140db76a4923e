// A member's phone, signed in at the stand-in service, for walks through the app.
import type { Phone, PhoneOptions } from './phone';

export interface MemberOptions extends PhoneOptions {
  /** The name and number of the sample person at the stand-in service. */
  sample?: string;
  id?: number;
  gender?: 'female' | 'male';
  language?: 'ar' | 'eg' | 'en';
  info?: Record<string, unknown>;
}

export async function startMember(options: MemberOptions): Promise<Phone> {
  const { startMember: start } = await import('./signedIn.mjs');
  return start(options) as unknown as Promise<Phone>;
}
