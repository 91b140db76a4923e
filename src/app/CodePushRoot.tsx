import { useEffect, useState } from 'react';
import './globals';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { Setup } from './Setup';
import { takeInvitation } from './takeInvitation';
import { takeStartLink } from './takeStartLink';

/**
 * Opens the link that started the app, which comes with the root component's props or from the platform, and stores the
 * invitation that led to the install.
 */
async function openStartLinks(initialURL?: string): Promise<void> {
  const open = (link?: string) => link && services.CloudMessagingManager.handleDynamicLink(link, 'init');
  open(initialURL ?? (await takeStartLink()));
  open(await takeInvitation());
}

/**
 * The root component. Nothing shows until the device's anonymous id, which events carry, is known or has taken too
 * long.
 */
export function CodePushRoot({ initialURL }: { initialURL?: string }) {
  const [start, setStart] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the app starts once
  useEffect(() => {
    const go = () => setStart(true);
    timely(services.CloudMessagingManager.getAnonymousId()).then(go, go);
    openStartLinks(initialURL).catch(services.SentryManager.logError);
    return () => services.AttributionManager.componentWillUnmount();
  }, []);
  return start ? <Setup /> : null;
}
