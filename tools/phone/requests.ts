// Carries out the app's requests.

export type Ask = (request: Request) => Promise<Response>;

export interface Answer {
  status: number;
  url: string;
  headers: [string, string][];
  bytes: Uint8Array;
  text: string;
}

interface Wanted {
  method: string;
  headers: [string, string][];
}

interface Options {
  /** The service that the bundle was built for, and the one that answers in its place. */
  serviceOfBundle: string;
  service: string;
  ask: Ask;
  guard(run: () => void): void;
}

export function createRequests({ serviceOfBundle, service, ask, guard }: Options) {
  const onTheirWay = new Map<AbortController, string>();
  // Bundles that are built for https are like those for people: without test accounts.
  const places = [serviceOfBundle, serviceOfBundle.replace('http:', 'https:')];
  const addressOf = (url: string) => {
    const place = places.find((one) => url.startsWith(one));
    return place ? service + url.slice(place.length) : url;
  };

  return {
    addressOf,
    /** For the pictures that a walk saves. */
    load: async (url: string) => new Uint8Array(await (await ask(new Request(addressOf(url)))).arrayBuffer()),
    onTheirWay: () => [...onTheirWay.values()],
    /** The native side of the app's `fetch`. Returns a function that cancels the request. */
    send(
      url: string,
      { method, headers }: Wanted,
      sent: Uint8Array | null,
      take: (answer: Answer) => void,
      fail: (message: string) => void,
    ): () => void {
      const connection = new AbortController();
      onTheirWay.set(connection, `${method} ${url}`);
      const end = (tell: () => void) => {
        onTheirWay.delete(connection);
        if (!connection.signal.aborted) guard(tell);
      };
      const carryOut = async () => {
        const body = sent?.length ? Buffer.from(sent) : undefined;
        const answer = await ask(
          new Request(addressOf(url), { method, headers, body, signal: connection.signal }),
        );
        const bytes = new Uint8Array(await answer.arrayBuffer());
        return {
          status: answer.status,
          url,
          headers: [...answer.headers],
          bytes,
          text: new TextDecoder().decode(bytes),
        };
      };
      carryOut().then(
        (answer) => end(() => take(answer)),
        (problem) => end(() => fail(problem instanceof Error ? problem.message : String(problem))),
      );
      return () => {
        end(() => fail('Fetch request has been canceled'));
        connection.abort();
      };
    },
  };
}
