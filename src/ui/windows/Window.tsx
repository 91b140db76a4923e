import { createContext, type ReactNode, use, useId, useLayoutEffect, useRef, useState } from 'react';
import { services } from '../../runtime/services';
import { useCarriedContexts } from './carriedContexts';
import { closeWindow, type Layer, putWindow, type WindowLook } from './openWindows';
import { useIsInFront } from './useIsInFront';
import { WindowContent } from './WindowContent';
import { WindowOrder } from './WindowStack';

/** The window that a component is drawn in. */
export const OwnerContext = createContext<{ id: string; layer: Layer; isOpen: boolean } | undefined>(
  undefined,
);

export interface WindowProps extends WindowLook {
  children?: ReactNode;
}

/**
 * Opens a window over the screens while it is mounted, wherever in the tree it stands:
 *
 *     {isAsking && (
 *       <Window motion="slide" backdrop="rgba(0, 0, 0, .5)" onBackKey={close} onBackdropPress={close}>
 *         <Question onAnswer={close} />
 *       </Window>
 *     )}
 *
 * The content keeps clear of the phone's own bars; only the colour in `style` reaches under them.
 *
 * It is the owner's own: it follows the owner's state and finds its navigation and route. While the
 * owner's screen is covered by another one, its windows are away; they come back with it. Nothing closes by
 * itself: each way out only calls its callback. An error in its content is one of the owner.
 *
 * Files inside `ui` import it from here, not from the folder's index.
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
    // On its way out it has no owner any more.
    if (isGone.current) services.SentryManager.logError(error);
    else setFailure({ error });
  };

  // With each drawing of the owner, before anything reaches the display: the content never lags behind.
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
