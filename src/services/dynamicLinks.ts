import { withoutTokens } from '../api/withoutTokens';
import type { EventName } from '../runtime/events';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { storeRestored } from '../store';
import { updateDynamicURLInfo } from '../store/actions/invitations';
import { root } from '../store/root';
import type { DynamicContent } from '../store/types';
import { contentOfLink, type LinkForm } from './linkContent';

/** Leaves content for the home tab, which opens it as soon as it can. Before the store is back it would be lost. */
export async function openContent(find: () => DynamicContent | undefined): Promise<void> {
  await storeRestored;
  const dynamicContent = find();
  if (dynamicContent) root.dispatch({ type: 'SET_DYNAMIC_CONTENT', dynamicContent });
}

/** Opens what a link stands for; one that isn't ours does nothing. */
export const openLink = (link: string, forms?: readonly LinkForm[]): Promise<void> =>
  openContent(() => contentOfLink(link, forms));

/** Remembers where an install ("init") or a visit ("open") came from. */
export async function keepSource(link: string, from: 'init' | 'open'): Promise<void> {
  await storeRestored;
  const field = from === 'init' ? 'setup_params' : 'link_params';
  root.dispatch({ type: 'SetURLInfo', data: { [field]: withoutTokens(link) } });
  await root.dispatch(updateDynamicURLInfo());
}

const REFERRAL = 'GBReferral=';

/** Invitations to the loyalty programme carry a code that counts at the next sign-up. */
export async function keepReferral(link: string, from: string): Promise<void> {
  const report = (event: EventName, properties: Record<string, unknown>) =>
    services.TrivonaAnalytics.event(event, { ...properties, from });
  if (!link.includes('GBReferral')) return;
  report('hasGBReferral', { ref: withoutTokens(link) });
  if (!link.includes(REFERRAL)) return;
  // What follows in the link stays part of the code, except what signs in as the user.
  const GBReferral = withoutTokens(link.split(REFERRAL)[1]);
  runtime.GBReferral = GBReferral;
  report('GotGBReferral', { GBReferral });
  await storeRestored;
  root.dispatch({ type: 'SetGBReferral', data: { GBReferral } });
}
