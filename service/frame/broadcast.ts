/**
 * Passes each event straight to whoever is listening at that moment, without storing it for later
 * listeners. The configuration in remoteConfig is separate state, which sending leaves unchanged.
 */
export interface DevelopmentEvent {
  event: 'push' | 'remoteConfig';
  data: unknown;
}

type Listener = (event: DevelopmentEvent) => void;

/** Hands pushes and remote-configuration values to the apps that listen. */
export class Broadcast {
  private readonly listeners = new Set<Listener>();
  remoteConfig: Record<string, unknown> = {};

  listen(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  send(event: DevelopmentEvent): void {
    for (const listener of this.listeners) listener(event);
  }
}
