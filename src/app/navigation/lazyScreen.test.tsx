import { useLayoutEffect } from 'react';
import { lazyScreen } from './lazyScreen';

const Page = lazyScreen(async () => () => 'here');

/** The code arrives after the page was drawn, and before its effects run. */
function Opener() {
  useLayoutEffect(Page.preload, []);
  return <Page />;
}

it('shows a page whose code a preload has brought in the meantime', async () => {
  const { create } = jest.requireActual('react-test-renderer');
  // `act` would run the effects at once.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const app = create(<Opener />);
  for (let i = 0; i < 10; i++) await new Promise(setImmediate);
  expect(app.toJSON()).toBe('here');
  app.unmount();
});
