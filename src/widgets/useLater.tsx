import { type ComponentType, useEffect, useState } from 'react';
import { whenIdle } from '../platform/whenIdle';

const AGAIN = 5000;

/**
 * A part that the page can do without until it stands: its code comes after the first picture. Where that takes the
 * network and fails, it is tried again. `load` must stay the same.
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
  /** The part itself, where its code is there already. */
  loaded?: ComponentType<Props>;
  props: Props;
}

function LaterView<Props extends object>({ load, loaded, props }: LaterViewProps<Props>) {
  const Part = useLater(load) ?? loaded;
  return Part && <Part {...props} />;
}

export type LaterPart<Props> = ComponentType<Props> & {
  /** Fetches the code ahead, for whoever sees that it may be wanted: then it draws at once. */
  prepare?: () => void;
};

/** For tables of parts: one that draws itself as soon as its code has come. */
export function laterPart<Props extends object>(load: () => Promise<ComponentType<Props>>): LaterPart<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded = await load();
    return loaded;
  };
  return Object.assign((props: Props) => <LaterView load={fetch} loaded={loaded} props={props} />, {
    // What fails is tried again when it is drawn.
    prepare: () => void fetch().catch(() => undefined),
  });
}
