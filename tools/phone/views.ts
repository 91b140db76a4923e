// The phone's side of React Native's renderer. Each change of a view creates a new object with the same `tag`.
import type { Area, Later, Props, Send, View } from './types';

const NOWHERE: Area = { x: 0, y: 0, width: 0, height: 0 };

type Take = (...place: number[]) => void;
/** React Native's handler for the phone's events. */
type TellApp = (handle: unknown, type: string, data: object) => void;

interface Parts {
  later: Later;
  /** Lays out all views if anything has changed. */
  settle(): void;
  /** Called when React Native has completed a new tree of views. */
  onDrawn(): void;
  /** Called with the app's commands to a view, such as `focus`. */
  onCommand(view: View, command: string, input?: unknown[]): void;
  onTouchClaim(view: View, isJS: boolean, blocksPhone: boolean): void;
}

export function createViews({ later, settle, onDrawn, onCommand, onTouchClaim }: Parts) {
  const latest = new Map<number, View>();
  let top: View[] = [];
  let tellApp: TellApp | undefined;

  const keep = (view: View) => {
    latest.set(view.tag, view);
    return view;
  };
  const boxOf = (view?: View): Area => {
    settle();
    return (view && latest.get(view.tag)?.box) ?? NOWHERE;
  };
  const send: Send = (view, type, data) => tellApp?.(view.handle, type, { target: view.tag, ...data });
  const measuring = {
    measure: (view: View, take: Take) =>
      later(() => {
        const { x, y, width, height } = boxOf(view);
        take(0, 0, width, height, x, y);
      }, 0),
    measureInWindow: (view: View, take: Take) =>
      later(() => {
        const { x, y, width, height } = boxOf(view);
        take(x, y, width, height);
      }, 0),
    measureLayout: (view: View, above: View, _fail: () => void, take: Take) =>
      later(() => {
        const [inner, outer] = [boxOf(view), boxOf(above)];
        take(inner.x - outer.x, inner.y - outer.y, inner.width, inner.height);
      }, 0),
    getBoundingClientRect: (view: View) => {
      const { x, y, width, height } = boxOf(view);
      return [x, y, width, height];
    },
  };

  return {
    boxOf,
    send,
    measuring,
    top: () => top,
    setBox: ({ tag, box }: View) => {
      latest.get(tag)!.box = box;
    },
    /** Takes the place of React Native's nativeFabricUIManager. */
    manager: {
      ...measuring,
      createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) =>
        keep({ tag, name, props: props ?? {}, handle, children: [] }),
      cloneNode: (view: View) => keep({ ...view }),
      cloneNodeWithNewChildren: (view: View) => keep({ ...view, children: [] }),
      cloneNodeWithNewProps: (view: View, props: Props) =>
        keep({ ...view, props: { ...view.props, ...props } }),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
        keep({ ...view, children: [], props: { ...view.props, ...props } }),
      createChildSet: (): View[] => [],
      appendChild: (view: View, child: View) => {
        view.children.push(child);
        return view;
      },
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      completeRoot(_root: number, set: View[]) {
        top = set;
        onDrawn();
      },
      registerEventHandler: (handler: TellApp) => {
        tellApp = handler;
      },
      setIsJSResponder: onTouchClaim,
      // Delayed as on phones, which carry out a command after the code that has sent it.
      dispatchCommand: ({ tag }: View, command: string, input?: unknown[]) =>
        later(() => {
          const view = latest.get(tag);
          if (view) onCommand(view, command, input);
        }, 0),
    },
  };
}
