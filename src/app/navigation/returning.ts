import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';

type Params = Record<string, unknown>;
type Payload = { name?: string; params?: Params };

/** Parameters that name a page inside a nested navigator. Those of an earlier visit don't count for a new one. */
const INNER = ['screen', 'params', 'initial', 'state', 'path'];

function withoutInner(params: Params): Params {
  return Object.fromEntries(Object.entries(params).filter(([name]) => !INNER.includes(name)));
}

/**
 * Makes `navigate` go back to a route that is already open: the pages above it are closed, and the parameters merged.
 * By default the library would open the page a second time.
 */
export const returning = <State extends NavigationState<ParamListBase>, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const payload = action.payload as Payload;
    const held = state.routes.findLast(({ name }) => name === payload.name)?.params as Params | undefined;
    const visit =
      payload.params && typeof held?.screen === 'string'
        ? { params: { ...withoutInner(held as Params), ...payload.params }, merge: false }
        : { merge: true };
    return original.getStateForAction(
      state,
      { ...action, payload: { ...payload, ...visit, pop: true } },
      options,
    );
  },
});
