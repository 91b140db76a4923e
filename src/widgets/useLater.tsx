import { type ComponentType, useEffect, useState } from 'react';
import { whenIdle } from '../platform/whenIdle';

const AGAIN = 5000;

/**
 * For a part that a page doesn't need at first: its code is loaded when the app is idle. If that fails, it is tried
 * again. `load` must be the same function at each render.
 */
export function useLater<Props>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> | undefined {
  const [part, setPart] = useState<{ Part: ComponentType<Props> }>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const fetch = () =>
      void load().then(
        (Part) => !isOver && setPart({ Part }),
        () => {
          if (!isOver) timer = setTimeout(fetch, AGAIN);
        },
      );
    const callOff = whenIdle(fetch);
    return () => {
      isOver = true;
      callOff();
      clearTimeout(timer);
    };
  }, [load]);
  return part?.Part;
}

interface LaterViewProps<Props> {
  load: () => Promise<ComponentType<Props>>;
  /** The part, if its code has already been loaded. */
  loaded?: ComponentType<Props>;
  props: Props;
}

function LaterView<Props extends object>({ load, loaded, props }: LaterViewProps<Props>) {
  const Part = useLater(load) ?? loaded;
  return Part && <Part {...props} />;
}

export type LaterPart<Props> = ComponentType<Props> & {
  /** Loads the code ahead, when it is likely that the part will be needed. Then it appears at once. */
  prepare?: () => void;
};

/** A component that appears as soon as its code has been loaded, for tables of parts. */
export function laterPart<Props extends object>(load: () => Promise<ComponentType<Props>>): LaterPart<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded = await load();
    return loaded;
  };
  return Object.assign((props: Props) => <LaterView load={fetch} loaded={loaded} props={props} />, {
    // If this fails, it is tried again when the part is shown.
    prepare: () => void fetch().catch(() => undefined),
  });
}
