import { createContext, type ReactNode, use, useId, useLayoutEffect, useRef, useState } from 'react';
import { services } from '../../runtime/services';
import { useCarriedContexts } from './carriedContexts';
import { closeWindow, type Layer, putWindow, type WindowLook } from './openWindows';
import type { Start } from './useEntered';
import { useIsInFront } from './useIsInFront';
import { WindowContent } from './WindowContent';
import { WindowOrder } from './WindowStack';

interface Owner {
  id: string;
  layer: Layer;
  isOpen: boolean;
  /** Called by the window's title: screen readers begin there, or say it. */
  noteTitle: Start['noteTitle'];
}

/** The window that a component is drawn in. */
export const OwnerContext = createContext<Owner | undefined>(undefined);

export interface WindowProps extends WindowLook {
  children?: ReactNode;
}

/**
 * Opens a window over the screens while it is mounted, wherever in the tree: `{isAsking && <Window
 * onBackKey={close}>…</Window>}`. Its content follows the state of the component that contains the `Window`, its owner,
 * and finds the owner's navigation and route. While another screen covers the owner's, the window is closed. It opens
 * again afterwards, but state inside its content is lost. Back key and backdrop don't close it: they only call their
 * callbacks. The content keeps clear of the phone's own bars; only the colour in `style` reaches under them. An error
 * in the content is thrown in the owner. Files inside `ui` import it from here, not from the folder's index.
 */
export function Window({ children, ...look }: WindowProps) {
  const id = useId();
  const owner = use(OwnerContext);
  const order = use(WindowOrder);
  const carry = useCarriedContexts();
  const isShown = useIsInFront() && owner?.isOpen !== false;
  const [failure, setFailure] = useState<{ error: unknown }>();
  const isGone = useRef(false);
  if (failure) throw failure.error;

  const fail = (error: unknown): void => {
    // During its closing animation, the window no longer has an owner that could take the error.
    if (isGone.current) services.SentryManager.logError(error);
    else setFailure({ error });
  };

  // After each render of the owner, and before anything is painted, so that the content is never outdated.
  useLayoutEffect(() => {
    if (!isShown) return closeWindow(id);
    const layer = look.layer ?? owner?.layer ?? 'screens';
    const content = <WindowContent onFail={fail}>{carry(children)}</WindowContent>;
    return putWindow({ ...look, id, layer, order, owner: owner?.id, content });
  });
  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      closeWindow(id);
    };
  }, [id]);
  return null;
}
