import { direction } from '../../platform/direction';

interface KeyPress {
  key: string;
  preventDefault(): void;
}

const PAGE = 10;
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

function stepsOf(key: string): number | undefined {
  const [forward, backward] = direction.isRightToLeft()
    ? ['ArrowLeft', 'ArrowRight']
    : ['ArrowRight', 'ArrowLeft'];
  const steps: Record<string, number> = {
    [forward]: 1,
    [backward]: -1,
    ArrowUp: 1,
    ArrowDown: -1,
    PageUp: PAGE,
    PageDown: -PAGE,
    Home: Number.NEGATIVE_INFINITY,
    End: Number.POSITIVE_INFINITY,
  };
  return steps[key];
}

/**
 * Properties that let screen readers and keys change a value. `go` gets the number of steps, which is infinite for the
 * keys that lead to an end.
 */
export const adjustable = (go: (steps: number) => void) => ({
  accessible: true,
  // Not `role`: with that, iPhones don't know that the value can be changed.
  accessibilityRole: 'adjustable' as const,
  tabIndex: 0 as const,
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    go(nativeEvent.actionName === 'increment' ? 1 : -1),
  onKeyDown: (event: KeyPress) => {
    const steps = stepsOf(event.key);
    if (steps === undefined) return;
    event.preventDefault();
    go(steps);
  },
});
