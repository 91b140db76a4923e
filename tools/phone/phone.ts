// What a walk through the app starts from: the bundle that phones get, run on a phone that isn't there.

/** A view as React Native hands it to a phone. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
}

/** What a view is looked for by: its text, label, placeholder or `testID`; a view is taken as it is. */
export type Name = string | RegExp | View;

export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export interface PhoneOptions {
  /** The JavaScript of an export made with `--no-bytecode`. */
  bundle: string;
  platform?: 'android' | 'ios';
  /** Where requests to `serviceOfBundle` go. */
  service?: string;
  serviceOfBundle?: string;
  /** What carries the requests out, such as a stand-in service within this process. */
  fetch?: (request: Request) => Promise<Response>;
  isRTL?: boolean;
  width?: number;
  height?: number;
  scale?: number;
  /** The phone's own bars. */
  insets?: Insets;
  /** What the phone remembers; a later start can be given it again. */
  stored?: Record<string, string>;
  secure?: Record<string, string>;
  files?: Map<string, string>;
  onProblem?: (problem: unknown) => void;
}

export interface Phone {
  find(name: Name): View;
  reveal(name: Name): View[];
  tap(name: Name): Promise<View | undefined>;
  tapLink(name: string): Promise<View | undefined>;
  swipe(name: Name, dx: number, dy: number): Promise<void>;
  type(name: Name, text: string): Promise<void>;
  texts(): string[];
  shown(): View[];
  pause(time: number): Promise<void>;
  problems: string[];
  /** What the app wanted of the phone: to open a page, to share, to warn. */
  asked: { what: string; details?: unknown }[];
  stored: Record<string, string>;
  secure: Record<string, string>;
  /** The videos and sounds that hold memory now. */
  players: Set<object>;
  keyboard: {
    type(text: string): Promise<void>;
    erase(): void;
    submit(): void;
    hide(): void;
    textIn(view: View): string;
    heightNow(): number;
  };
  tapAt(x: number, y: number): Promise<View | undefined>;
  drag(x: number, y: number, dx: number, dy: number): Promise<void>;
  intervals(): number;
  overlaps(): string[];
  pressBack(): void;
  openLink(url: string): void;
  setState(state: string): void;
  savePicture(file: string): Promise<void>;
  restart(changes?: Partial<PhoneOptions>): Promise<Phone>;
  end(): void;
}

export async function startPhone(options: PhoneOptions): Promise<Phone> {
  const { startPhone: start } = await import('./start.mjs');
  return start(options) as unknown as Promise<Phone>;
}
