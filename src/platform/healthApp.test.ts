import { openStorePage } from './healthApp';
import { openAddress } from './links';

jest.mock('react-native-health-connect', () => ({}));
jest.mock('./healthConnect', () => ({ healthConnect: {} }));
jest.mock('./links', () => ({ openAddress: jest.fn() }));

it("opens the store's page in a browser where its app is missing", async () => {
  jest.mocked(openAddress).mockRejectedValueOnce(new Error('No Activity found to handle Intent'));
  await openStorePage();
  expect(jest.mocked(openAddress).mock.calls.flat()).toEqual([
    expect.stringMatching(/^market:/),
    expect.stringMatching(/^https:/),
  ]);
});
