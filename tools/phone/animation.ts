// React Native's native animations. Here a value only changes at the end of its animation.
import type { Later, Props, Transform } from './types';

const FRAME = 1000 / 60;
const USUAL_TIME = 350;

interface Interpolation {
  inputRange: number[];
  outputRange: (number | string)[];
  extrapolateLeft?: string;
  extrapolateRight?: string;
}

type Step = { property: string } & (
  | { type: 'animated'; nodeTag: number }
  | { type: 'static'; value: number | string }
);

/** React Native's description of a value, a calculation, a style or a view's animated props. */
interface Config extends Partial<Interpolation> {
  type: string;
  value?: number;
  offset?: number;
  input?: number | number[];
  props?: Record<string, number>;
  style?: Record<string, number>;
  transforms?: Step[];
}

interface Node {
  config: Config;
  parent?: number;
  value?: number;
  offset?: number;
}

interface Animation {
  frames?: number[];
  toValue?: number;
  iterations?: number;
}

type End = (result: { finished: boolean; value?: number; offset: number }) => void;

const mix = (from: number, to: number, part: number) => from + (to - from) * part;
const NUMBERS = /-?[\d.]+/g;

function interpolate(config: Config, value: number): number | string {
  const { inputRange: input = [0, 1], outputRange: output = [0, 1] } = config;
  const { extrapolateLeft, extrapolateRight } = config;
  let step = 1;
  while (step < input.length - 1 && value > input[step]) step++;
  let part = (value - input[step - 1]) / (input[step] - input[step - 1] || 1);
  if (value < input[0] && extrapolateLeft === 'clamp') part = 0;
  if (value > input[input.length - 1] && extrapolateRight === 'clamp') part = 1;
  const [from, to] = [output[step - 1], output[step]];
  if (typeof from === 'number') return mix(from, Number(to), part);
  const targets = String(to).match(NUMBERS) ?? [];
  let place = 0;
  return from.replace(NUMBERS, (number) => String(mix(Number(number), Number(targets[place++]), part)));
}

const SUMS: Record<string, (a: number, b: number) => number> = {
  addition: (a, b) => a + b,
  subtraction: (a, b) => a - b,
  multiplication: (a, b) => a * b,
  division: (a, b) => a / b,
};

export function createAnimation(later: Later) {
  const nodes = new Map<number, Node>();
  const views = new Map<number, number[]>();
  const running = new Map<number, { tag: number; end?: End }>();

  function amountOf(tag: number): number | string {
    const node = nodes.get(tag);
    if (!node) return 0;
    const { config } = node;
    if (config.type === 'value')
      return (node.value ?? config.value ?? 0) + (node.offset ?? config.offset ?? 0);
    if (config.type === 'interpolation') return interpolate(config, numberOf(node.parent));
    const inputs = [config.input ?? []].flat().map(numberOf);
    return config.type in SUMS ? inputs.reduce(SUMS[config.type]) : (inputs[0] ?? 0);
  }
  const numberOf = (tag?: number) => (tag === undefined ? 0 : Number(amountOf(tag)));
  const change = (tag: number, fields: Partial<Node>) => {
    const node = nodes.get(tag);
    if (node) Object.assign(node, fields);
  };
  const transformOf = (steps: Step[] = []): Transform[] =>
    steps.map((step) => ({
      [step.property]: step.type === 'animated' ? amountOf(step.nodeTag) : step.value,
    }));

  function stop(id: number) {
    const animation = running.get(id);
    running.delete(id);
    animation?.end?.({ finished: false, value: numberOf(animation.tag), offset: 0 });
  }

  const module = {
    createAnimatedNode: (tag: number, config: Config) => void nodes.set(tag, { config }),
    updateAnimatedNodeConfig: (tag: number, config: Config) => change(tag, { config }),
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    connectAnimatedNodes: (parent: number, tag: number) => change(tag, { parent }),
    connectAnimatedNodeToView: (tag: number, view: number) =>
      void views.set(view, [...(views.get(view) ?? []), tag]),
    disconnectAnimatedNodeFromView: (tag: number, view: number) =>
      void views.set(
        view,
        (views.get(view) ?? []).filter((one) => one !== tag),
      ),
    setAnimatedNodeValue(tag: number, value: number) {
      for (const [id, animation] of running) if (animation.tag === tag) stop(id);
      change(tag, { value });
    },
    setAnimatedNodeOffset: (tag: number, offset: number) => change(tag, { offset }),
    flattenAnimatedNodeOffset: (tag: number) => change(tag, { value: numberOf(tag), offset: 0 }),
    extractAnimatedNodeOffset: (tag: number) => change(tag, { value: 0, offset: numberOf(tag) }),
    getValue: (tag: number, tell: (value: number | string) => void) => tell(amountOf(tag)),
    startAnimatingNode(id: number, tag: number, { frames, toValue, iterations }: Animation, end?: End) {
      const arrive = () => toValue !== undefined && change(tag, { value: toValue });
      if (iterations === -1) return void arrive();
      running.set(id, { tag, end });
      later(
        () => {
          if (!running.delete(id)) return;
          arrive();
          end?.({ finished: true, value: toValue, offset: 0 });
        },
        frames ? frames.length * FRAME : USUAL_TIME,
      );
    },
    stopAnimation: stop,
  };

  return {
    /** Takes the place of React Native's NativeAnimatedModule. */
    module,
    /** The styles that animations give a view now. */
    stylesOf(view: number): Props {
      const styles: Props = {};
      for (const tag of views.get(view) ?? [])
        for (const props of Object.values(nodes.get(tag)?.config.props ?? {}))
          for (const [name, value] of Object.entries(nodes.get(props)?.config.style ?? {})) {
            const config = nodes.get(value)?.config;
            styles[name] = config?.type === 'transform' ? transformOf(config.transforms) : amountOf(value);
          }
      return styles;
    },
  };
}
