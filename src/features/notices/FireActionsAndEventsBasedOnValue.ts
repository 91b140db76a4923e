import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../store/localStorage';

interface RecordedEvent {
  name?: EventName;
  params?: Record<string, unknown>;
}

/** Runs an action, and for the kind "event" records an event, once per key on this device. Never rejects. */
export async function FireActionsAndEventsBasedOnValue(
  key = '',
  kind = '',
  { name, params }: RecordedEvent = {},
  action: () => void = () => undefined,
): Promise<null | undefined> {
  try {
    if (await getDataFromLocalStorage(key)) return null;
    action();
    await setDataToLocalStorage(key, true);
    if (kind === 'event' && name) services.FacebookManager.event(name, { ...params });
  } catch {
    // The next call tries again.
  }
  return undefined;
}
