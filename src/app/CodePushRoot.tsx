import { useEffect, useState } from 'react';
import './globals';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { Setup } from './Setup';
import { takeStartLink } from './takeStartLink';

/** Opens the link that started the app. It comes with the root component's props or from the platform. */
async function openStartLink(initialURL?: string): Promise<void> {
  const link = initialURL ?? (await takeStartLink());
  if (link) services.CloudMessagingManager.handleDynamicLink(link, 'init');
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
    openStartLink(initialURL).catch(services.SentryManager.logError);
    return () => services.AttributionManager.componentWillUnmount();
  }, []);
  return start ? <Setup /> : null;
}
