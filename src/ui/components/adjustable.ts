import { direction } from '../../platform/direction';

interface KeyPress {
  key: string;
  preventDefault(): void;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** Properties that let screen readers and arrow keys change a value, one step with each call of `go`. */
export const adjustable = (go: (step: 1 | -1) => void) => ({
  accessible: true,
  role: 'slider' as const,
  tabIndex: 0 as const,
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    go(nativeEvent.actionName === 'increment' ? 1 : -1),
  onKeyDown: (event: KeyPress) => {
    if (!event.key.startsWith('Arrow')) return;
    event.preventDefault();
    const forward = direction.isRightToLeft() ? 'ArrowLeft' : 'ArrowRight';
    go(event.key === forward || event.key === 'ArrowUp' ? 1 : -1);
  },
});
