/*
 * Checks that `prepare` lets a part appear in its first render, without waiting.
 */
import { render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Text } from 'react-native';
import { laterPart } from './useLater';

const Greeting = ({ name }: { name: string }) => <Text>{`Hello ${name}`}</Text>;

it('draws a part at once whose code was fetched ahead, also after a first attempt that failed', async () => {
  const load = jest.fn(async () => Greeting).mockRejectedValueOnce(new Error('offline'));
  const Part = laterPart(load);
  await act(async () => Part.prepare?.());
  // The rejected first call stored nothing; this one keeps `Greeting`, which `laterPart` then
  // passes on as `loaded`.
  await act(async () => Part.prepare?.());
  render(<Part name="Sara" />);
  screen.getByText('Hello Sara');
  await act(async () => undefined);
  screen.getByText('Hello Sara');
});
