/*
 * Tests the flow through useFlow with a small story of two questions and an end. open renders the
 * hook and returns helpers to take an answer by its id and to read the current state, along with a
 * log of the callbacks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { dirIsAction, FlowEnd, type FlowStage, ReverseDirection } from './flow';
import { useFlow } from './useFlow';

/**
 * Without a second argument the destination key still exists, with the value undefined. The last
 * test relies on this.
 */
const to = (id: string, destination?: string) => ({ id, text: '', destination }) as const;
const choice = (id: string) => ({ id, text: '', type: 'choice' }) as const;

/**
 * "nowhere" is deliberately not a stage, so that answer tests the fallback to FlowEnd.
 */
const STORY: FlowStage[] = [
  { id: 'tools', text: '', directions: [choice('none'), to('dumbell', 'muscle'), to('lost', 'nowhere')] },
  // This answer only looks like `ReverseDirection`, so it doesn't go back.
  { id: 'muscle', text: '', directions: [choice('Legs'), { ...ReverseDirection, destination: 'tools' }] },
  FlowEnd,
];

function open() {
  const heard: string[] = [];
  const { result } = renderHook(() =>
    useFlow(
      STORY,
      ({ id }) => void heard.push(`do ${id}`),
      ({ id }) => void heard.push(`at ${id}`),
    ),
  );
  // An id that the stage doesn't have, such as "back", becomes the real ReverseDirection.
  const take = (id: string) => {
    const direction = result.current[0].directions.find((one) => one.id === id);
    act(() => result.current[1](direction ?? ReverseDirection));
  };
  const now = () => {
    const [stage, , , path, decisions] = result.current;
    return {
      stage: stage.id,
      canGoBack: path.find(({ stageId }) => stageId === stage.id)?.source !== undefined,
      decisions: Object.fromEntries(decisions.map(({ key, value }) => [key, value])),
    };
  };
  return { heard, take, now };
}

test('going back and answering anew keeps the later answers', () => {
  const { heard, take, now } = open();
  // The first stage has no source yet, so this changes nothing.
  take('back');
  expect(now()).toEqual({ stage: 'tools', canGoBack: false, decisions: { tools: undefined } });
  take('dumbell');
  take('Legs');
  expect(now()).toMatchObject({ stage: 'muscle', canGoBack: true });
  take('back');
  expect(now()).toMatchObject({ stage: 'tools', canGoBack: false });
  take('none');
  expect(now().decisions).toEqual({ tools: 'none', muscle: 'Legs' });
  // "dumbell" leads on and so is logged as a stage, not as an action. The first "at tools" comes
  // from opening.
  expect(heard).toEqual(['at tools', 'at muscle', 'do Legs', 'at tools', 'do none']);
});

test('a destination that the story lacks is its end, with a way back', () => {
  const { take, now } = open();
  take('lost');
  expect(now()).toMatchObject({ stage: FlowEnd.id, canGoBack: true });
  take('back');
  expect(now().stage).toBe('tools');
});

test('the step back is that record alone, and an empty destination is one too', () => {
  const { take, now } = open();
  take('dumbell');
  // The copy is an ordinary answer with the destination "tools". It is recorded for "muscle" and
  // gives "tools" a source, so canGoBack is now true even on the first stage.
  take('reverse');
  expect(now()).toMatchObject({ stage: 'tools', canGoBack: true, decisions: { muscle: 'reverse' } });
  // dirIsAction looks for the key and not its value, so to('b') isn't an action.
  expect([choice('a'), to('b')].map(dirIsAction)).toEqual([true, false]);
});
