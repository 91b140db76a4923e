import { createContext, type ReactNode, use, useId, useLayoutEffect } from 'react';
import { useCarriedContexts } from './carriedContexts';
import { closeWindow, type Layer, putWindow, type WindowLook } from './openWindows';
import { useIsInFront } from './useIsInFront';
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
 * itself: each way out only calls its callback.
 *
 * Files inside `ui` import it from here, not from the folder's index.
 */
export function Window({ children, ...look }: WindowProps) {
  const id = useId();
  const owner = use(OwnerContext);
  const order = use(WindowOrder);
  const carry = useCarriedContexts();
  const isShown = useIsInFront() && owner?.isOpen !== false;

  // With each drawing of the owner, before anything reaches the display: the content never lags behind.
  useLayoutEffect(() => {
    if (!isShown) return closeWindow(id);
    const layer = look.layer ?? owner?.layer ?? 'screens';
    return putWindow({ ...look, id, layer, order, owner: owner?.id, content: carry(children) });
  });
  useLayoutEffect(() => () => closeWindow(id), [id]);
  return null;
}
