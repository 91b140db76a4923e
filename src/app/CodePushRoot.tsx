import { useEffect, useState } from 'react';
import './globals';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { Setup } from './Setup';
import { takeStartLink } from './takeStartLink';

/** The link that started the app comes with the root's properties, or the platform is asked for it. */
async function openStartLink(initialURL?: string): Promise<void> {
  const link = initialURL ?? (await takeStartLink());
  if (link) services.CloudMessagingManager.handleDynamicLink(link, 'init');
}

/** What the platform starts. Nothing shows before the device's own id is known, which events carry, or can't be told in time. */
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
