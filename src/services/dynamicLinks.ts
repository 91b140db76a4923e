import { withoutTokens } from '../api/withoutTokens';
import type { EventName } from '../runtime/events';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { storeRestored } from '../store';
import { updateDynamicURLInfo } from '../store/actions/userReport';
import { root } from '../store/root';
import { State } from '../store/state';
import type { DynamicContent } from '../store/types';
import { contentOfLink, type LinkForm } from './linkContent';

/**
 * Hands content to the home tab, which opens it as soon as possible. Waits for the restored state, which would
 * overwrite it.
 */
export async function openContent(find: () => DynamicContent | undefined): Promise<void> {
  await storeRestored;
  const dynamicContent = find();
  if (dynamicContent) root.dispatch({ type: 'SET_DYNAMIC_CONTENT', dynamicContent });
}

export const openLink = (link: string, forms?: readonly LinkForm[]): Promise<void> =>
  openContent(() => contentOfLink(link, forms));

/**
 * Saves which link led to the install ("init") or to this visit ("open"). An invitation always counts as what led to the
 * install, and no other link replaces it.
 */
export async function keepSource(link: string, from: 'init' | 'open'): Promise<void> {
  await storeRestored;
  const isInvited = [State.getDynamicURLInfo().setup_params, State.getSetupParams()].some(State.isInvitation);
  const isSetup = State.isInvitation(link) || (from === 'init' && !isInvited);
  const field = isSetup ? 'setup_params' : 'link_params';
  root.dispatch({ type: 'SetURLInfo', data: { [field]: withoutTokens(link) } });
  await root.dispatch(updateDynamicURLInfo());
}

const REFERRAL = 'GBReferral=';

/** Saves the referral code of an invitation to the loyalty programme, for the next sign-up. */
export async function keepReferral(link: string, from: string): Promise<void> {
  const report = (event: EventName, properties: Record<string, unknown>) =>
    services.TrivonaAnalytics.event(event, { ...properties, from });
  if (!link.includes('GBReferral')) return;
  report('hasGBReferral', { ref: withoutTokens(link) });
  if (!link.includes(REFERRAL)) return;
  // The rest of the link belongs to the code. Only tokens that sign in as the user are removed.
  const GBReferral = withoutTokens(link.split(REFERRAL)[1]);
  runtime.GBReferral = GBReferral;
  report('GotGBReferral', { GBReferral });
  await storeRestored;
  root.dispatch({ type: 'SetGBReferral', data: { GBReferral } });
}
